import { Component, computed, inject } from '@angular/core';
import { SignInQuestion } from '@core/account/sign-in-question';
import { wayOn } from '@core/actions/way-on';
import { ContentParams } from '@core/backend/func-page-loader';
import { isRefused } from '@core/backend/refused';
import { uiTexts } from '@core/client/ui-texts';
import { getPostMeta } from '@core/data/meta';
import { DescribedForm } from '@core/forms/described-form';
import { asDialledNumber, Converter } from '@core/forms/field-values';
import { formTexts, wrongFormatText } from '@core/forms/form-texts';
import { UserPosts } from '@core/forms/user-posts';
import { readAmount } from '@core/orders/order';
import { Alerts } from '@core/overlays/alerts';
import { PostPage } from '@core/pages/post-page';
import { CartItem } from '@core/shop/cart-item';
import { OneKindCart } from '@core/shop/one-kind-cart';
import { Article } from '@ui/articles/article';
import { FormView } from '@ui/forms/form-view';
import { SubmitButton } from '@ui/forms/submit-button';
import { PageFrame } from '@ui/page-frame';
import { articleBars, Bar, Skeleton } from '@ui/skeleton';
import { ViewerSlides } from '@ui/viewer-slides';
import { bookingFields } from './booking-fields';

/** The booking's own day is the one that the back-end wants with slashes. */
const asBookedDay: Converter = (held, key) =>
  key === 'booking_date' && held ? String(held).replaceAll('-', '/') : held;

/** Something to book: at once, or with a payment, by way of the cart. */
@Component({
  selector: 'app-booking-detail-1',
  imports: [Article, FormView, PageFrame, Skeleton, SubmitButton, ViewerSlides],
  templateUrl: './booking-detail-1.page.html',
  styles: `
    app-viewer-slides {
      --picture-height: min(75vw, 60vh);
    }
  `,
})
export default class BookingDetail1Page extends PostPage {
  private readonly alerts = inject(Alerts);
  private readonly oneKindCart = inject(OneKindCart);
  private readonly signInQuestion = inject(SignInQuestion);
  private readonly userPosts = inject(UserPosts);

  protected override readonly hasOwnReaders = true;
  protected readonly bars: Bar[] = [['100%', '75vw'], ...articleBars.slice(1)];
  protected readonly texts = uiTexts({
    ...formTexts,
    ...wrongFormatText,
    alert_text_booking_number: ['Booking Number', 'ui_texts_bookings'],
    alert_text_submitted: ['Submitted', 'ui_texts_bookings'],
    button_text_book_now: ['Book Now', 'ui_texts_bookings'],
    button_text_please_login: ['Please login to place a booking', 'ui_texts_bookings'],
    button_text_login_now: ['Login Now', 'ui_texts_bookings'],
    title_text_booking: ['Booking', 'ui_texts_bookings'],
    title_text_login: ['Login', 'ui_texts_bookings'],
    ui_text_booking_success: ['Booking Submitted', 'ui_texts_bookings'],
    ui_text_booking_failed: ['Booking Failed', 'ui_texts_bookings'],
    text_get_location: ['Get Location', 'ui_texts_bookings'],
    ui_text_select_phone_code: ['Phone Code', 'ui_texts_bookings'],
    input_text_required: ['This field is required', 'ui_texts_general', 'input_text_field_required'],
    input_text_email_wrong_format: ['Please input correct email format', 'ui_texts_general'],
    ui_list_header_fill_form: ['Please Fill this Form', 'ui_texts_general'],
  });

  protected readonly form = new DescribedForm({
    fields: () => bookingFields(this.post()?.post_meta),
    screen: {
      texts: this.texts,
      presentAlert: (message) => this.presentAlert(this.texts().title_text_booking, message),
    },
    without: [
      'radio',
      'dropdown',
      'checkbox',
      'search_selectable',
      'scan_barcode',
      'rating',
      'image',
      'user_group_referral_code',
      'checkbox_rules',
      'wa_button',
    ],
    sent: {
      date: asBookedDay,
      phone_number: asDialledNumber,
    },
  });
  protected readonly isPaid = computed(() => this.meta('booking_with_payment') === 'YES');
  /** Nothing is sold without a price. */
  protected readonly canBook = computed(
    () => !this.isPaid() || readAmount(this.meta('booking_price')) !== undefined,
  );

  private meta(key: string): string | undefined {
    return getPostMeta(this.post()?.post_meta, key);
  }

  protected override async params(): Promise<ContentParams> {
    return { user_posts_user_id: (await this.userData.getUser())?.id };
  }

  /** Whoever pulls begins anew, but not under a booking that is on its way. */
  protected override async refresh(): Promise<void> {
    const shown = this.answer();
    const entered = this.form.entered();
    await super.refresh();
    if (this.answer() !== shown && !this.form.submitProgress()) this.form.restart(entered);
  }

  protected async submitForm(): Promise<void> {
    if (!this.canBook()) return;
    await (this.isPaid() ? this.addToCart() : this.form.submit(() => this.book()));
  }

  private async book(): Promise<void> {
    const texts = this.texts();
    const user = await this.signInQuestion.getUser({
      header: texts.title_text_login,
      message: texts.button_text_please_login,
      cancel: 'Ok',
      ok: texts.button_text_login_now,
    });
    if (!user) return;
    const meta = JSON.stringify(this.form.toSend());
    const asker = this.newAsker();
    const answer = await this.userPosts
      .send((sender) => ({
        ...sender,
        post_id: this.id,
        content: 'place a booking',
        generateBookingNumber: true,
        meta,
      }))
      .catch(() => undefined);
    if (!asker.isAtPhone) return;
    if (!answer || isRefused(answer)) {
      return this.presentAlert(texts.title_text_booking, texts.ui_text_booking_failed);
    }
    this.form.reset();
    const { booking_number } = answer;
    const number = booking_number ? `${texts.alert_text_booking_number}: ${booking_number}\n` : '';
    this.presentAlert(texts.ui_text_booking_success, number + texts.alert_text_submitted);
  }

  private presentAlert(header: string, message: string): void {
    void this.alerts.show({ header, message, buttons: [{ text: 'Ok', cancel: true }] });
  }

  private async addToCart(): Promise<void> {
    const next = await this.oneKindCart.add(this.cartLine(), 'booking');
    if (!next) return;
    this.form.reset();
    this.execFunction(wayOn(next));
  }

  private cartLine(): CartItem {
    const { id } = this;
    const image = this.img();
    const entered = (key: string) => String(this.form.value(key) ?? '') || undefined;
    return {
      id,
      title: this.title(),
      image,
      qty: 1,
      price: this.meta('booking_price'),
      sku: '',
      stock: 1,
      width: 1,
      height: 1,
      length: 1,
      weight: 1,
      volume: 1,
      origin_country: '',
      product_currency: '',
      vendor: { vendor_list_id: '', name: '', image },
      quantityVisible: 'NO',
      visible_vendor: 'NO',
      free_delivery: 'NO',
      deliverable: 'NO',
      is_booking_product: 'YES',
      booking_product_id: id,
      data_booking: {
        booking_product_id: id,
        name: entered('name'),
        booking_date: entered('booking_date'),
        booking_time: entered('booking_time'),
      },
    };
  }
}
