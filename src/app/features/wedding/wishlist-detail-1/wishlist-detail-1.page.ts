/*
 * Shows one wish and lets a user order a number of units towards it. The post gives the wish, the
 * wish and the chosen quantity decide whether one more can be added, and contribute() takes the
 * order from there. It asks how the gift is to be bought, then for a user, and only then sends the
 * transaction; after success the quantity is set back and the payment step follows. A step that
 * yields nothing ends the chain without an order.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { SignInQuestion } from '@core/account/sign-in-question';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { languageMetas } from '@core/data/meta';
import { OneAtATime } from '@core/data/one-at-a-time';
import { CompanyUser, Id } from '@core/data/records';
import { ActionSheets } from '@core/overlays/action-sheets';
import { Asker } from '@core/overlays/asker';
import { PostPage } from '@core/pages/post-page';
import { FuncShoppingCart } from '@core/shop/func-shopping-cart';
import { onDelivery } from '@core/shop/payment-services';
import { PaymentStep } from '@core/shop/payment-step';
import { picturesOf } from '@core/shop/product';
import { SubmitButton } from '@ui/forms/submit-button';
import { PageFrame } from '@ui/page-frame';
import { PictureSlides } from '@ui/picture-slides';
import { RichText } from '@ui/rich-text';
import { QuantityStepper } from '@ui/shop/quantity-stepper';
import { Bar, Skeleton, textBars } from '@ui/skeleton';
import { moreButton, readWish } from '../wish';
import { WishState } from '../wish-state';

/** A wish, towards which users give as many units as they like: by an order here, or bought elsewhere. */
@Component({
  selector: 'app-wishlist-detail-1',
  imports: [PageFrame, PictureSlides, QuantityStepper, RichText, Skeleton, SubmitButton, WishState],
  templateUrl: './wishlist-detail-1.page.html',
  styleUrl: './wishlist-detail-1.page.scss',
})
export default class Wishlistdetail1Page extends PostPage {
  private readonly actionSheets = inject(ActionSheets);
  private readonly appData = inject(AppData);
  private readonly funcShoppingCart = inject(FuncShoppingCart);
  private readonly options = inject(DataOption);
  private readonly paymentStep = inject(PaymentStep);
  private readonly signInQuestion = inject(SignInQuestion);

  protected override readonly goesByBase = true;
  protected readonly bars: Bar[] = [['100%', '40vh'], 'gap', ...textBars];
  private readonly texts = uiTexts({
    text_success_alert: ['Your Order Submitted Successfully', 'ui_texts_shopping_cart'],
  });

  /**
   * The post is taken for granted here and in the wish below. A computed value runs only when it
   * is read, so both may be read only once the post has arrived.
   */
  protected readonly images = computed(() => picturesOf(this.post()!));
  protected readonly wished = computed(() =>
    readWish(languageMetas(this.post()!), this.options.getOption('price_currency')),
  );
  protected readonly quantity = signal(0);
  /**
   * With 12 wished and 3 given, the button is active up to a quantity of 8 and muted from 9 on. It
   * is undefined when the numbers of the wish aren't known.
   */
  protected readonly plus = computed(() => moreButton(this.wished(), this.quantity()));
  protected readonly isOffered = computed(() => this.options.isOn('login_enabled'));

  /**
   * Covers the whole course from the first question on, while sending covers the request alone.
   * They have to be two, because the run of sending starts inside that of asking.
   */
  private readonly asking = new OneAtATime();
  protected readonly sending = new OneAtATime();

  protected contribute(event: Event): void {
    event.preventDefault();
    void this.asking.run(async () => {
      // The second entry of a choice is what comes back, and it goes into the order as its
      // payment_type.
      const payment_type = await this.actionSheets.choose({
        header: 'Wishlist',
        subHeader: 'Are you sure you want to contribute?',
        choices: [
          ['Buy Here', 'manual'],
          ['I Will Buy It Myself', onDelivery],
        ],
        cancel: 'See More',
      });
      // Whoever chooses no way to buy isn't asked to sign in either, as getUser() is then not
      // called.
      const user = payment_type && (await this.getUser());
      if (user) await this.sending.run(() => this.send(user, payment_type));
    });
  }

  /**
   * Guests get a question first, and the login opens through the function given along with it. If
   * no user comes of it, contribute() stops there.
   */
  private getUser(): Promise<CompanyUser | undefined> {
    const words = {
      header: 'Wishlist',
      message: 'You have to login before continue',
      cancel: this.appData.alert_button_ok(),
      ok: 'Login Now',
    };
    return this.signInQuestion.getUser(words, () => this.pageNavProvider.openPage({ url: 'login-1' }));
  }

  /** What isn't accepted can be sent again. */
  private async send({ username = '', email = '' }: CompanyUser, payment_type: string): Promise<void> {
    // Taken before the request, since its isAtPhone is read after the wait and tells whether to go
    // on.
    const asker = this.newAsker();
    // The order holds the wish as its only product, with the quantity as it stands at this moment.
    // The mark in meta is written as JSON text, and a failed request becomes undefined.
    const answer = await this.funcShoppingCart
      .createTransaction({
        product_ids: this.postId(),
        qtys: this.quantity(),
        name: username,
        email,
        address: '',
        comments: '',
        phone: '',
        payment_type,
        meta: JSON.stringify({ wishlist: true }),
      })
      .catch(() => undefined);
    // After a failure or a refusal the quantity is left as chosen, so the user needn't count the
    // units again.
    if (!answer?.success || !asker.isAtPhone) return;
    // Back to zero, so the units just ordered don't stand ready for a second order.
    this.quantity.set(0);
    // Not waited for, so sending is over before the user has dealt with the message.
    void this.tell(answer.return_trans_id, asker);
  }

  private async tell(id: Id | undefined, { isOnPage }: Asker): Promise<void> {
    const order = { header: 'Checkout', message: this.texts().text_success_alert };
    // Only a yes leads on to the details of the transaction, found by the id that came with the
    // answer; otherwise the user stays with the wish.
    if (!(await this.paymentStep.askToPay(order, isOnPage))) return;
    this.execFunction({ action: 'push_page', data: { url: 'transaction-detail', id } });
  }
}
