import { booleanAttribute, Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import type { SwiperOptions } from 'swiper/types';
import { AppIcon } from '@ui/app-icon';
import { Slides } from '@ui/slides';
import { FlightFrame } from './flight-frame';
import { FlightStops } from './flight-stops';
import { foundRoute } from './samples';

/** A flight as the travel service tells it. Its values are shown as they come. */
export interface FlightEntry {
  AirlineName: string;
  Origin: string;
  Destination: string;
  DepartTime: string;
  ArriveTime: string;
  Duration: string;
  TotalTransit: number | string;
  Fare: number | string;
}

/** The flights that were found: each as a slide among the offers, and as a card in the list. */
@Component({
  selector: 'app-flight-results',
  imports: [AppIcon, FlightFrame, FlightStops, IonRouterLink, RouterLink, Slides],
  templateUrl: './flight-results.html',
  styleUrl: './flight-results.scss',
})
export class FlightResults {
  readonly schedules = input.required<FlightEntry[]>();
  readonly sliderConfig = input.required<SwiperOptions>();
  /** Whether they are the flights back, which have cards of their own */
  readonly isReturn = input(false, { transform: booleanAttribute });

  protected readonly route = foundRoute;

  protected lines(flight: FlightEntry): string[] {
    return [
      [flight.DepartTime, flight.Origin].join(' '),
      `${flight.Duration ?? ''}(${flight.TotalTransit ?? ''} transit)`,
      [flight.ArriveTime, flight.Destination].join(' '),
    ];
  }
}
