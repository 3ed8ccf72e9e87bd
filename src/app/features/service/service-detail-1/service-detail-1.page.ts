import { Component, computed, inject, linkedSignal, signal } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { wayOn } from '@core/actions/way-on';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { today } from '@core/data/days';
import { toList, toNumber } from '@core/data/json';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Alerts } from '@core/overlays/alerts';
import { Absence } from '@core/pages/on-return';
import { PostPage } from '@core/pages/post-page';
import { CartItem } from '@core/shop/cart-item';
import { noGoods } from '@core/shop/cart-line';
import { FuncShoppingCart } from '@core/shop/func-shopping-cart';
import { money, shortMoney } from '@core/shop/prices';
import { picturesOf } from '@core/shop/product';
import {
  choicesOf,
  firstFree,
  isOpen,
  isTooLate,
  momentOf,
  readHours,
  ServiceData,
  ServicePost,
} from '@core/shop/service';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { DateSelect } from '@ui/forms/date-select';
import { FieldFrame } from '@ui/forms/field-frame';
import { PageFrame } from '@ui/page-frame';
import { PictureSlides } from '@ui/picture-slides';
import { RichText } from '@ui/rich-text';
import { BuyBar } from '@ui/shop/buy-bar';
import { ServiceState } from '@ui/shop/service-state';
import { headingBars, Skeleton } from '@ui/skeleton';

/** A service, which the user books for an hour of today. */
@Component({
  selector: 'app-service-detail-1',
  imports: [
    BuyBar,
    DateSelect,
    FieldFrame,
    IonCard,
    IonFooter,
    IonSkeletonText,
    PageFrame,
    PictureSlides,
    RichText,
    ServiceState,
    Skeleton,
  ],
  templateUrl: './service-detail-1.page.html',
  styleUrl: './service-detail-1.page.scss',
})
export default class ServiceDetail1Page extends PostPage {
  private readonly alerts = inject(Alerts);
  private readonly funcShoppingCart = inject(FuncShoppingCart);
  private readonly options = inject(DataOption);
  private readonly shopAlerts = inject(ShopAlerts);

  protected override readonly keepsCopy = false;
  protected override readonly asksOnEntry = true;
  protected override readonly goesByBase = true;

  protected readonly texts = uiTexts({
    button_text_add_to_cart: ['Add to Cart', 'ui_texts_products'],
    ui_text_booking_before: ['Booking before', 'ui_texts_service'],
    ui_text_hours: ['hours', 'ui_texts_service'],
    ui_text_schedule_details: ['Schedule Details', 'ui_texts_service'],
    ui_text_total: ['Total', 'ui_texts_service'],
    alert_button_ok: ['OK', 'ui_texts_service'],
    feedback_service_closed: ['This Service is Closed', 'ui_texts_service'],
    feedback_booking_time_has_passed: ['Booking time has passed', 'ui_texts_service'],
    ui_text_booking_time: ['Booking Time', 'ui_texts_service'],
  });
  protected readonly bars = headingBars;
  protected readonly money = money;
  protected readonly shortMoney = shortMoney;

  protected readonly currency = this.options.currency;
  protected readonly images = computed(() => picturesOf(this.post()!));
  protected readonly service = computed(() => (this.post() as ServicePost | undefined)?.data_service);
  protected readonly schedule = computed(() => toList(this.service()?.service_master));
  private readonly booking = new OneAtATime();
  private readonly visits = signal(0);
  /**
   * The day that is offered, and its hours: a time that was chosen before midnight is one of that day. The same ones
   * in a newer answer leave the chosen time alone.
   */
  private readonly offer = computed(
    () => {
      this.visits();
      return { date: today(), hours: readHours(this.service() ?? {}) };
    },
    { equal: (one, other) => JSON.stringify(one) === JSON.stringify(other) },
  );
  protected readonly choices = computed(() => {
    const { hours } = this.offer();
    return hours && choicesOf(hours);
  });

  /** Whoever comes back chooses anew. */
  protected readonly time = linkedSignal(() => {
    this.visits();
    const { hours } = this.offer();
    return hours ? firstFree(hours, new Date()) : '';
  });
  /** Nobody books what has no time or no price. What is free has the price 0. */
  protected readonly canBook = computed(
    () => this.time() !== '' && toNumber(this.service()?.price) !== undefined,
  );

  override ionViewWillEnter(): void {
    this.visits.update((count) => count + 1);
    super.ionViewWillEnter();
  }

  /** The hours that are offered are those of today. */
  protected override async followReturn(absence: Absence): Promise<void> {
    if (absence.isNewDay) this.ionViewWillEnter();
    else await super.followReturn(absence);
  }

  protected override menuPlace() {
    const post = this.post();
    return post ? { id: post.id } : this.addressed;
  }

  protected book(): Promise<void> {
    return this.booking.run(() => this.addToCart());
  }

  private async addToCart(): Promise<void> {
    const [service, { hours }] = [this.service(), this.offer()];
    if (!service || !hours) return;
    const { feedback_service_closed, feedback_booking_time_has_passed } = this.texts();
    if (!isOpen(service)) return this.refuse(feedback_service_closed);
    if (isTooLate(this.time(), hours, service)) return this.refuse(feedback_booking_time_has_passed);
    try {
      await this.funcShoppingCart.addToCart(this.cartLine(service));
    } catch {
      return this.shopAlerts.tellFailure();
    }
    const next = await this.shopAlerts.askWhereNext();
    if (next) this.execFunction(wayOn(next));
  }

  private async refuse(message: string): Promise<void> {
    const buttons = [{ text: this.texts().alert_button_ok, cancel: true }];
    await this.alerts.show({ header: 'Shopping Cart', message, buttons });
  }

  private cartLine({ price, type }: ServiceData): CartItem {
    return {
      id: this.postId(),
      title: this.title(),
      image: this.images()[0] ?? '',
      ...noGoods,
      qty: 1,
      price: price ?? 0,
      type,
      is_service: 'YES',
      deliverable: 'NO',
      quantityVisible: 'YES',
      bookingTime: momentOf(this.time(), this.offer().date),
    };
  }
}
