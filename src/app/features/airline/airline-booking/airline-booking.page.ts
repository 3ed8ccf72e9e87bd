/*
 * Supplies the flight search form with its data: sample places and recent searches, slide options,
 * the entries of the selects, and a signal for the return flight. The class has no methods and
 * sends no request; the template reads these fields directly.
 */
import { Component, signal } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { AppIcon } from '@ui/app-icon';
import { DateSelect } from '@ui/forms/date-select';
import { Slides } from '@ui/slides';
import { FlightFrame } from '../flight-frame';
import { FlightStops } from '../flight-stops';
import { recentSearches, searched } from '../samples';
import { strip } from '../strip';

/** What a flight is searched by. */
@Component({
  selector: 'app-airline-booking',
  imports: [
    AppIcon,
    DateSelect,
    FlightFrame,
    FlightStops,
    IonButton,
    IonRouterLink,
    IonSelect,
    IonSelectOption,
    IonToggle,
    RouterLink,
    Slides,
  ],
  templateUrl: './airline-booking.page.html',
  styleUrl: './airline-booking.page.scss',
})
export default class AirlineBookingPage {
  protected readonly searched = searched;
  protected readonly recentSearches = recentSearches;
  /**
   * The very object that strip.ts exports, not a copy: a change made to it here would reach
   * whoever else imports it.
   */
  protected readonly sliderConfig = strip;
  protected readonly dayOrder = 'DDD, DD MMM YYYY';
  /**
   * One item stands for one select, with its label, icon and options. The options are plain texts,
   * so "2 Dewasa" is a label and not a number to reckon with.
   */
  protected readonly choices = [
    { name: 'Penumpang', icon: 'person', entries: ['1 Dewasa', '2 Dewasa', '3 Dewasa'] },
    { name: 'Kelas Kabin', icon: 'bed', entries: ['Ekonomi', 'Bisnis', 'First'] },
  ];
  /** Whether there is a flight back, too */
  protected readonly show = signal(false);
}
