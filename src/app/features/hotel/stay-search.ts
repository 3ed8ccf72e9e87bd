/*
 * Draws the form for a stay search and keeps no state of its own: the values shown are read from
 * the StayWindow passed in, and choices are written back through its signals and methods. The
 * choice fields work with strings, so a number becomes text on the way in and is turned back by a
 * unary plus on the way out, "3" becoming 3. Rooms go through changeRoomGuest instead of straight
 * into their signal, because the guest count and the guest choices have to change with them.
 */
import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { ChoiceField } from '@ui/forms/choice-field';
import { FieldFrame } from '@ui/forms/field-frame';
import { Opener } from '@ui/forms/opener';
import { WindowFrame } from '@ui/window-frame';
import { StayWindow } from './stay-window';

/** The window of a search for a stay, whatever kind it is for. */
@Component({
  selector: 'app-stay-search',
  imports: [ChoiceField, FieldFrame, IonButton, IonCard, Opener, WindowFrame],
  template: `
    @let texts = window().texts();
    <app-window-frame [title]="texts.title_hotel_input">
      <ion-card class="zq-card ion-padding">
        <div class="row">
          <app-field-frame [name]="texts.text_checkin_date">
            <app-opener
              icon="calendar"
              [label]="texts.text_checkin_date"
              [text]="window().selectedDate()"
              (opened)="window().openCalendar()"
            />
          </app-field-frame>
          <app-choice-field
            compact
            [name]="texts.label_night"
            [choices]="window().arrNights"
            [value]="'' + window().night()"
            (chosen)="window().night.set(+$event)"
          />
        </div>
        @if (window().kind.hasCheckOut) {
          <p class="zq-subtitle">{{ texts.text_checkout_date }} : {{ window().viewCheckoutDate() }}</p>
        }
        <app-choice-field
          compact
          icon="bed"
          [name]="texts.label_room"
          [choices]="window().arrRooms"
          [value]="'' + window().room()"
          (chosen)="window().changeRoomGuest(+$event)"
        />
        <app-choice-field
          compact
          icon="person"
          [name]="texts.label_guest"
          [choices]="window().arrGuests()"
          [value]="'' + window().guest()"
          (chosen)="window().guest.set(+$event)"
        />
        <ion-button class="zq-button" expand="block" (click)="window().findRoom()">
          {{ texts.button_text_find_room }}
        </ion-button>
      </ion-card>
    </app-window-frame>
  `,
  styles: `
    .row {
      display: grid;
      grid-template-columns: 3fr 2fr;
      gap: 12px;
      align-items: end;
    }

    app-choice-field {
      margin-inline: 0;
    }

    p {
      margin: 0 0 20px;
    }
  `,
})
export class StaySearch {
  /**
   * StayWindow is abstract, so what arrives is an instance of a subclass, and this form serves
   * whichever one it is. The input is required and has no fallback; reading it before it is bound
   * throws, so keep it out of field initialisers.
   */
  readonly window = input.required<StayWindow>();
}
