import { Component, input } from '@angular/core';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';

/** A bar's width and height, or a gap between bars. */
export type Bar = [width: string, height: string] | 'gap';

const paragraph: Bar[] = [['100%', '15px'], ['100%', '15px'], ['100%', '15px'], ['75%', '15px'], 'gap'];

/** A title with its date. */
export const headingBars: Bar[] = [['85%', '25px'], ['40%', '15px'], 'gap'];
/** An article: its picture, its title and two paragraphs. */
export const articleBars: Bar[] = [['100%', '50vh'], 'gap', ...headingBars, ...paragraph, ...paragraph];
/** An article without a picture. */
export const textBars: Bar[] = articleBars.slice(2);

/**
 * Grey bars in the place of what is still loading. With the class `beside`, the first one stands beside the
 * others.
 */
@Component({
  selector: 'app-skeleton',
  imports: [IonSkeletonText],
  template: `
    @for (bar of bars(); track $index) {
      @if (bar === 'gap') {
        <br />
      } @else {
        <ion-skeleton-text class="zq-skeleton" animated [style.width]="bar[0]" [style.height]="bar[1]" />
      }
    }
  `,
  host: { class: 'ion-padding', 'aria-hidden': 'true' },
  styles: `
    :host {
      display: block;
    }

    :host(.beside) {
      display: grid;
      grid-template-columns: auto 1fr;
      align-content: center;
      column-gap: 16px;
    }

    :host(.beside) :first-child {
      grid-row: span 9;
    }
  `,
})
export class Skeleton {
  readonly bars = input.required<Bar[]>();
}
