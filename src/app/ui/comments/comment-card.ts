/*
 * Shows one comment: a round mark with the author's initial, the name, the text and whatever the
 * parent puts inside. The initial reaches the style through the data-initial attribute and is
 * drawn by a pseudo-element, so the attribute name has to match in template and style.
 */
import { Component, computed, input } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { toText } from '@core/data/json';
import { CommentEntry } from '@core/data/records';

/** Who said what. What can be done about it may be put inside. */
@Component({
  selector: 'app-comment-card',
  imports: [IonCard],
  template: `
    <ion-card class="zq-card card-noShadow">
      <span class="initial" [attr.data-initial]="initial()"></span>
      <div>
        <h2 class="title">{{ comment().author }}</h2>
        <p class="zq-content">{{ comment().content }}</p>
        <ng-content />
      </div>
    </ion-card>
  `,
  styles: `
    ion-card {
      display: flex;
      gap: 12px;
      padding: 16px;
    }
    /* Drawn by the style alone: a reader's screen reader has the whole name beside it. */
    .initial::before {
      content: attr(data-initial);
      display: grid;
      place-items: center;
      width: 40px;
      height: 40px;
      border-radius: 50%;
      background: color-mix(in srgb, var(--zq-primary) 14%, transparent);
      color: var(--zq-primary);
      font-size: 1.0625rem;
      font-weight: 800;
    }
    div {
      flex: 1;
      min-width: 0;
      overflow-wrap: anywhere;
    }
    h2 {
      margin: 0 0 2px;
      color: var(--zq-primary);
    }
    p {
      margin: 0;
      white-space: pre-line;
    }
  `,
})
export class CommentCard {
  readonly comment = input.required<CommentEntry>();

  /**
   * Spreading the name splits it by code points, so a first character made of two UTF-16 units
   * stays whole, which [0] on the string would cut in half. "maria" gives "M". A missing or empty
   * name has no first element and gives an empty string; the circle is then drawn without a
   * letter. Upper case can be longer than one letter: "ß" becomes "SS".
   */
  protected readonly initial = computed(
    () => [...(toText(this.comment().author) ?? '')][0]?.toUpperCase() ?? '',
  );
}
