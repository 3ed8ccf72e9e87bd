/*
 * Shows a booking form filled with sample texts while a post is fetched in the background. The
 * loaded post is the link between the two halves of the class: the loader stores it in a signal,
 * and the payment button later turns it into the line for the cart. Loading starts in the
 * constructor and again when the frame is pulled down. After the add, a dialog decides whether the
 * user moves on to the transaction list.
 */
import { Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { FuncPageLoader } from '@core/backend/func-page-loader';
import { OneAtATime } from '@core/data/one-at-a-time';
import { ContentPost, PostResponse } from '@core/data/records';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { flightLine } from '@core/shop/flight';
import { FuncShoppingCart } from '@core/shop/func-shopping-cart';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { AppIcon } from '@ui/app-icon';
import { FlatCard } from '@ui/orders/flat-card';
import { FlightFrame } from '../flight-frame';
import { flight, invitation, summary } from '../samples';

/** The form of a booking. Its flight goes into the cart before the user confirms the details. */
@Component({
  selector: 'app-airline-booking-summary',
  imports: [AppIcon, FlatCard, FlightFrame, IonButton, IonToggle],
  template: `
    <app-flight-frame title="Form Pemesanan" refresh [load]="loadPage">
      <app-flat-card title="Detail Penerbangan">
        <div class="box lines">
          <strong>{{ summary.route }}</strong>
          <small class="zq-subtitle">{{ summary.departure }}</small>
        </div>
        <p class="icon hint zq-subtitle">
          <app-icon class="zq-icon" code="lock-closed" />
          {{ invitation }}
        </p>
      </app-flat-card>
      <app-flat-card title="Detail Pemesan">
        <div class="box">
          Masukan detail pemesan
          <app-icon class="zq-icon" code="pencil" />
        </div>
      </app-flat-card>
      <app-flat-card title="Detail Penumpang">
        <ion-toggle class="zq-toggle" justify="space-between">Sama dengan pemesan</ion-toggle>
        <div class="box">
          Penumpang 1: Dewasa
          <app-icon class="zq-icon" code="pencil" />
        </div>
      </app-flat-card>
      <app-flat-card>
        <p class="between">
          <strong class="zq-title">Total</strong>
          <span class="zq-price">{{ flight.fare }}</span>
        </p>
        <p class="hint zq-subtitle ion-text-end">{{ flight.earned }}</p>
        <ion-button class="zq-button" expand="block" shape="round" size="large" (click)="showModal()">
          LANJUTKAN KE PEMBAYARAN
        </ion-button>
      </app-flat-card>
    </app-flight-frame>
  `,
  styleUrls: ['../flight-rows.scss', './airline-booking-summary.page.scss'],
})
export default class AirlineBookingSummaryPage {
  private readonly alerts = inject(Alerts);
  private readonly funcPageLoader = inject(FuncPageLoader);
  private readonly funcShoppingCart = inject(FuncShoppingCart);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly shopAlerts = inject(ShopAlerts);
  /**
   * One guard for the life of the page. Taps on the button have to meet in the same object, so it
   * is a field and not made inside showModal.
   */
  private readonly asking = new OneAtATime();

  protected readonly flight = flight;
  protected readonly summary = summary;
  protected readonly invitation = invitation;
  /** What the cart shows of the flight */
  private readonly post = signal<ContentPost | undefined>(undefined);

  constructor() {
    // Not awaited, as a constructor can't wait: the form is drawn from the samples at once. A
    // failed load is caught inside loadPage, so no rejection is left unhandled here.
    void this.loadPage();
  }

  /**
   * An arrow function in a field, since the template hands it to the frame as a value and the
   * frame calls it without this page in front; a plain method would lose its "this".
   */
  protected readonly loadPage = async (): Promise<void> => {
    // A request that fails has logged it, and changes nothing.
    const answer = await this.funcPageLoader.load<PostResponse>('', 'post').catch(() => undefined);
    // An answer without a post keeps the one from an earlier load, so a pull that brings nothing
    // doesn't empty the signal.
    if (answer?.post) this.post.set(answer.post);
  };

  protected showModal(): Promise<void> {
    return this.asking.run(() => this.addAndAsk());
  }

  /**
   * Runs inside the guard until the dialog is answered and any navigation is done, because run
   * gets the promise of the whole sequence.
   */
  private async addAndAsk(): Promise<void> {
    // The signal is read at the tap, so flightLine gets undefined as long as no post has arrived.
    // A rejected add ends in tellFailure, and the sequence then carries on to the question.
    await this.funcShoppingCart.addToCart(flightLine(this.post())).catch(() => this.shopAlerts.tellFailure());
    const goesOn = await this.alerts.show({
      header: 'Are your booking details correct?',
      message:
        'You will not be able to change your booking details once you proceed to payment. Do you want to proceed?',
      buttons: [
        { text: 'Check Again', cancel: true, onTap: () => void this.pageNavProvider.popPage() },
        { text: 'Yes, Countinue' },
      ],
      canDismiss: true,
    });
    // Only a truthy answer leads on. "Check Again" brings its own way out, as its onTap pops the
    // page.
    if (goesOn) await this.pageNavProvider.pushPage({ url: 'airline-transaction-list' });
  }
}
