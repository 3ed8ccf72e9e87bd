import { Component, input } from '@angular/core';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';

/** What a number says, and what it counts. */
export type Figure = [value: string, label: string];

/**
 * How far a campaign has come: a bar, and a figure at each end. With the class `stacked`, each number stands
 * below its label. A number that isn't known is left out, and so is the bar.
 */
@Component({
  selector: 'app-campaign-progress',
  imports: [IonProgressBar],
  template: `
    @if (part() !== undefined) {
      <ion-progress-bar aria-label="Progress" [color]="color()" [value]="part()" />
    }
    <div class="figures">
      @for (figure of figures(); track $index) {
        <p>
          @if (figure[0]) {
            <strong class="zq-title">{{ figure[0] }}</strong>
            @if (figure[1]) {
              <span class="zq-subtitle">{{ figure[1] }}</span>
            }
          }
        </p>
      }
    </div>
  `,
  styles: `
    :host {
      display: block;
      font-size: 0.875rem;
    }

    ion-progress-bar {
      height: 8px;
      margin: 8px 0;
      border-radius: 4px;
    }

    .figures {
      display: flex;
      flex-wrap: wrap;
      justify-content: space-between;
      gap: 4px 12px;
    }

    p {
      display: flex;
      flex-wrap: wrap;
      gap: 0 0.3em;
      margin: 0;
    }

    :host(.stacked) {
      font-size: 0.8125rem;

      .figures {
        column-gap: 8px;
      }

      p {
        flex-direction: column-reverse;
        flex-wrap: nowrap;
        justify-content: flex-end;
      }

      span {
        font-size: 0.75rem;
      }
    }

    /* Also where it has a line to itself */
    p:last-child {
      margin-inline-start: auto;
      text-align: end;
    }
  `,
})
export class CampaignProgress {
  /** From 0 to 1 */
  readonly part = input<number>();
  readonly color = input<'secondary' | 'tertiary'>('tertiary');
  readonly figures = input.required<Figure[]>();
}
