/*
 * Lets the user tick dates from a list and closes the window with the values of the ticked ones.
 * Each checkbox reports to `detectChange`, which keeps the ticked entries in a signal.
 * `selected_date` filters the given list by them, and feeds both the button's disabled state and
 * the result.
 */
import { Component, computed, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { uiTexts } from '@core/client/ui-texts';
import { Id } from '@core/data/records';
import { windowCloser } from '@core/overlays/window-closer';
import { WindowFrame } from '@ui/window-frame';

/** A day on which something comes, and the subscription that it stands for. */
export interface SubscribedDate {
  name: string;
  /**
   * This is what the window hands back; the name is just shown.
   */
  value: Id;
}

/** Which days of a subscription end. It hands back the ticked ones, in the order of the list. */
@Component({
  selector: 'app-choose-unsubscribe-date',
  imports: [IonButton, IonCheckbox, IonItem, IonList, WindowFrame],
  template: `
    <app-window-frame [title]="texts().ui_text_choose_date">
      <ion-list class="zq-page-list">
        @for (date of detailProps(); track $index) {
          <ion-item class="zq-page-item">
            <ion-checkbox
              justify="start"
              labelPlacement="end"
              (ionChange)="detectChange(date, $event.detail.checked)"
            >
              {{ date.name }}
            </ion-checkbox>
          </ion-item>
        }
      </ion-list>
      <ion-button
        class="zq-button"
        expand="block"
        [disabled]="!selected_date().length"
        (click)="close(selected_date())"
      >
        {{ texts().ui_text_unsubscribe }}
      </ion-button>
    </app-window-frame>
  `,
  styles: `
    ion-button {
      margin: 16px;
    }
  `,
})
export default class ChooseUnsubscribeDatePage {
  readonly detailProps = input<SubscribedDate[]>([]);

  protected readonly close = windowCloser();
  protected readonly texts = uiTexts({
    ui_text_choose_date: ['Choose Date', 'ui_texts_subscription'],
    ui_text_unsubscribe: ['Unsubscribe', 'ui_texts_subscription'],
  });
  /**
   * Holds the entries themselves in the order of ticking, not their values.
   */
  private readonly ticked = signal<SubscribedDate[]>([]);
  /**
   * Ticking the third date and then the first still gives first, third. Entries are compared as
   * objects, so two with the same value stay separate, and a tick doesn't carry over to a new
   * object put in place of the old one.
   */
  protected readonly selected_date = computed(() =>
    this.detailProps()
      .filter((date) => this.ticked().includes(date))
      .map(({ value }) => value),
  );

  protected detectChange(date: SubscribedDate, isTicked: boolean): void {
    // The entry is taken out before it is added, so a repeated tick can't list it twice.
    this.ticked.update((dates) => [...dates.filter((one) => one !== date), ...(isTicked ? [date] : [])]);
  }
}
