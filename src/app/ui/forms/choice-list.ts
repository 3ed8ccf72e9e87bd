import {
  Component,
  computed,
  effect,
  ElementRef,
  inject,
  input,
  linkedSignal,
  Signal,
  signal,
} from '@angular/core';
import type { InfiniteScrollCustomEvent } from '@ionic/angular';
import { IonButton } from '@ionic/angular/ion-button';
import { IonInfiniteScroll } from '@ionic/angular/ion-infinite-scroll';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { uiTexts } from '@core/client/ui-texts';
import { toText } from '@core/data/json';
import { Choice } from '@core/forms/field';
import { windowCloser } from '@core/overlays/window-closer';
import { AppIcon } from '../app-icon';
import { SearchField } from '../search-field';
import { WindowFrame } from '../window-frame';

export interface ListAction {
  text: string;
  /** Gives the value, or nothing: then the list stays open. */
  run: () => Promise<string | undefined>;
}

/** How many entries are drawn at first, and more each time the end comes near. */
const STEP = 50;

/** The open list of a searchable select. It hands back the chosen value; closed otherwise, nothing. */
@Component({
  selector: 'app-choice-list',
  imports: [
    AppIcon,
    IonButton,
    IonInfiniteScroll,
    IonItem,
    IonLabel,
    IonList,
    IonSpinner,
    IonToolbar,
    SearchField,
    WindowFrame,
  ],
  template: `
    <app-window-frame [title]="title()">
      @if (action(); as action) {
        <ion-toolbar class="zq-headerBg">
          <ion-button class="zq-button" fill="solid" expand="block" (click)="run(action)">
            {{ action.text }}
          </ion-button>
        </ion-toolbar>
      }
      <ion-toolbar class="zq-headerBg">
        <app-search-field [placeholder]="searchText() ?? texts().text_search_here" [(text)]="search" />
      </ion-toolbar>
      <ion-list class="zq-page-list">
        @for (choice of drawn(); track $index) {
          <ion-item
            button
            [detail]="false"
            [attr.aria-current]="choice.value === chosen()"
            (click)="close(choice.value)"
          >
            <ion-label class="ion-text-wrap">{{ choice.label }}</ion-label>
            @if (choice.value === chosen()) {
              <app-icon slot="end" code="checkmark" />
            }
          </ion-item>
        } @empty {
          @if (waiting()()) {
            <ion-spinner color="primary" aria-label="Loading" />
          } @else {
            <p class="zq-subtitle ion-padding">{{ texts().text_no_data_found }}</p>
          }
        }
      </ion-list>
      <ion-infinite-scroll
        threshold="600px"
        [disabled]="drawn().length === found().length"
        (ionInfinite)="drawMore($event)"
      />
    </app-window-frame>
  `,
  styles: `
    ion-button {
      margin-inline: 8px;
    }

    ion-spinner {
      display: block;
      margin: 32px auto;
    }

    /* Without any height, the kit takes it for hidden, and never asks for more. */
    ion-infinite-scroll {
      min-height: 1px;
    }
  `,
})
export default class ChoiceList {
  readonly title = input('');
  readonly choices = input.required<Signal<Choice[]>>();
  readonly waiting = input.required<Signal<boolean>>();
  readonly chosen = input<string>();
  readonly action = input<ListAction>();
  readonly searchText = input<string>();

  protected readonly close = windowCloser();
  protected readonly search = signal<string | undefined>(undefined);
  protected readonly texts = uiTexts({
    text_search_here: ['Search Here', 'ui_texts_search'],
    text_no_data_found: ['No data found.', 'ui_texts_general'],
  });

  /** Keyboards add a blank to a word that they complete. */
  private readonly wanted = computed(() => plain(this.search()).trim());
  protected readonly found = computed(() =>
    this.choices()().filter(({ label }) => plain(label).includes(this.wanted())),
  );
  /** Each search begins with a short list again, at its top. */
  private readonly count = linkedSignal({ source: this.wanted, computation: () => STEP });
  protected readonly drawn = computed(() => this.found().slice(0, this.count()));

  constructor() {
    const { nativeElement } = inject<ElementRef<HTMLElement>>(ElementRef);
    effect(() => {
      this.wanted();
      void nativeElement.querySelector('ion-content')?.scrollToTop();
    });
  }

  protected async drawMore(event: InfiniteScrollCustomEvent): Promise<void> {
    this.count.update((count) => count + STEP);
    await event.target.complete();
  }

  protected async run({ run }: ListAction): Promise<void> {
    const value = await run();
    if (value !== undefined) await this.close(value);
  }
}

/** Without capitals and accents, which nobody types into a search. Names from outside may be none, or numbers. */
function plain(text: unknown): string {
  return (toText(text) ?? '').normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
}
