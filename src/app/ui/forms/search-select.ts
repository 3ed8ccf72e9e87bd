import { Component, computed, inject, input, output } from '@angular/core';
import { Choice } from '@core/forms/field';
import { Modals } from '@core/overlays/modals';
import type { ListAction } from './choice-list';
import { Opener } from './opener';

/**
 * Chooses one entry of a list that is too long to look through: it opens with a search field.
 *
 *     <app-search-select title="Country" [choices]="countries()" [(value)]="country" />
 */
@Component({
  selector: 'app-search-select',
  imports: [Opener],
  template: `
    <app-opener
      [label]="title()"
      [text]="shown() ?? text()"
      [placeholder]="placeholder()"
      [disabled]="disabled()"
      (opened)="open()"
    />
  `,
})
export class SearchSelect {
  /** Also heads the open list. */
  readonly title = input.required<string>();
  readonly placeholder = input('');
  readonly choices = input.required<Choice[]>();
  /** Whether the choices are still on their way; the list can be open by then. */
  readonly waiting = input(false);
  readonly disabled = input(false);
  /** A button above the list, for another way to find the value. */
  readonly action = input<ListAction>();
  /** The button that takes a choice back; without its text, there is none. */
  readonly clearText = input<string>();
  /** What stands in the search field while it is empty */
  readonly searchText = input<string>();
  /** It changes with what the page makes of a choice. */
  readonly value = input<string>('');
  readonly valueChange = output<string>();
  /** What the closed field says in the place of a long entry */
  readonly shown = input<string>();

  private readonly modals = inject(Modals);

  /** A value whose entry isn't there stands for itself. */
  protected readonly text = computed(
    () => this.choices().find(({ value }) => value === this.value())?.label ?? this.value(),
  );

  protected async open(): Promise<void> {
    const { title, choices, waiting, value, action, clearText, searchText } = this;
    const text = clearText();
    const clear: ListAction | undefined = text && value() ? { text, run: async () => '' } : undefined;
    const chosen = await this.modals.open<string>('choice-list', {
      title: title(),
      choices,
      waiting,
      chosen: value(),
      action: action() ?? clear,
      searchText: searchText(),
    });
    if (chosen !== undefined && chosen !== value()) this.valueChange.emit(chosen);
  }
}
