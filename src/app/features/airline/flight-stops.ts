import { Component, input } from '@angular/core';

export interface FlightStop {
  text: string;
  /** Before the mark */
  time?: string;
}

/** From one place to the next, with a dot for each and a dashed line between them. */
@Component({
  selector: 'app-flight-stops',
  template: `
    <ol>
      @for (stop of stops(); track $index) {
        <li [class.timed]="stop.time">
          @if (stop.time) {
            <time class="zq-title">{{ stop.time }}</time>
          }
          <span class="stop">{{ stop.text }}</span>
          @if ($first) {
            <span class="between zq-subtitle"><ng-content /></span>
          }
        </li>
      }
    </ol>
  `,
  styleUrl: './flight-stops.scss',
})
export class FlightStops {
  readonly stops = input.required<FlightStop[]>();
}
