import { Component, computed, inject, input, model } from '@angular/core';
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
  /** May still be on their way while the list is open. */
  readonly choices = input.required<Choice[]>();
  readonly disabled = input(false);
  /** A button above the list, for another way to find the value. */
  readonly action = input<ListAction>();
  readonly value = model<string>('');
  /** What the closed field says in the place of a long entry */
  readonly shown = input<string>();

  private readonly modals = inject(Modals);

  /** A value whose entry isn't there stands for itself. */
  protected readonly text = computed(
    () => this.choices().find(({ value }) => value === this.value())?.label ?? this.value(),
  );

  protected async open(): Promise<void> {
    const { title, choices, value, action } = this;
    const chosen = await this.modals.open<string>('choice-list', {
      title: title(),
      choices,
      chosen: value(),
      action: action(),
    });
    if (chosen !== undefined) this.value.set(chosen);
  }
}
