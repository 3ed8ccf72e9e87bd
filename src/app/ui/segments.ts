/*
 * Draws a row of choices and reports which one the user turns to. The selection belongs to the
 * parent: it comes in through `selected` and a change goes out through `selectedChange`, with no
 * copy kept here. A choice's value is both its button's value and its key in the loop, so values
 * have to differ.
 */
import { Component, computed, input, output } from '@angular/core';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { AppIcon } from './app-icon';

/** Choices that lie side by side, in a header's toolbar or above the part of a page that they change. */
@Component({
  selector: 'app-segments',
  imports: [AppIcon, IonLabel, IonSegment, IonSegmentButton],
  template: `
    <ion-segment
      mode="md"
      color="secondary"
      scrollable
      [value]="selected()"
      (ionChange)="selectedChange.emit('' + $event.detail.value)"
    >
      @for (choice of choices(); track choice[0]) {
        <ion-segment-button [value]="choice[0]" [class.tall]="choice[2]">
          <ion-label class="bold" [class]="ink()">{{ choice[1] }}</ion-label>
          @if (choice[2]; as icon) {
            <app-icon [class]="ink()" [code]="icon" />
          }
        </ion-segment-button>
      }
    </ion-segment>
  `,
  styles: `
    :host,
    ion-segment {
      display: grid;
      width: 100%;
    }

    ion-segment-button {
      border: 0;
      font-size: min(0.875rem, 22px);
      letter-spacing: 0;
      text-transform: none;
    }

    .tall {
      min-height: 64px;
    }

    .tall ion-label {
      margin-block: 10px 4px;
    }

    app-icon {
      margin-bottom: 10px;
      font-size: 20px;
    }
  `,
})
export class Segments {
  /** What each stands for, and what it says; perhaps an icon below. */
  readonly choices = input.required<[value: string, text: string, icon?: string][]>();
  /**
   * Affects the colour class of the words and icons, not the layout.
   */
  readonly place = input<'header' | 'page'>('header');
  /**
   * Marks a button only if it equals the first entry of a choice.
   */
  readonly selected = input<string>();
  /**
   * Joined to an empty string before it goes out, so a number would arrive as text: 3 as "3".
   */
  readonly selectedChange = output<string>();

  protected readonly ink = computed(() => (this.place() === 'page' ? 'zq-title' : 'zq-headerTxt'));
}
