/*
 * Tells how the buyer stands with the loyalty programme: the texts that name it, whether the buyer
 * is connected, and the balance. The balance is asked for only while loyalty is the chosen way to
 * pay, and the reward that comes with it goes out as an app event. The inquiry is not among those
 * of CartInquiries, so no order waits for it.
 */
import { computed, inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { AppEvents } from '@core/client/app-events';
import { getPostMeta } from '@core/data/meta';
import { CartBuyer } from './cart-buyer';
import { CartPayment } from './cart-payment';
import { Inquiry } from './inquiry';

interface MembershipAnswer {
  points?: { loyalty_balance?: number | string; loyalty_reward?: number };
}

/** What the buyer has with the loyalty programme that the client takes payments from. */
@Injectable()
export class CartLoyalty {
  private readonly buyer = inject(CartBuyer);
  private readonly events = inject(AppEvents);
  private readonly payment = inject(CartPayment);
  private readonly services = inject(ApiService);

  /** Empty where there is no programme. */
  readonly texts = computed(() => {
    const name = this.payment.loyaltyProgramme();
    // One check blanks all the texts, so none of them can read 'undefined'.
    const about = (text: string) => (name === undefined ? '' : text);
    return {
      balance: about(`Your ${name} Balance`),
      warning: about(`Your ${name} balance is not enough, please change your payment type`),
      connect: about(`Please connect to ${name}`),
    };
  });
  /** "YES" or "NO"; nothing where nobody knows. */
  readonly loyalty_connect = computed(() =>
    getPostMeta(this.buyer.user()?.company_user_meta, 'loyalty_connect'),
  );
  private readonly inquiry = new Inquiry({
    question: () => {
      const user_id = this.buyer.id();
      return this.payment.payment_type() === 'loyalty' && user_id !== undefined ? { user_id } : undefined;
    },
    // Whoever hasn't enough may have topped up since.
    isForgetful: () => true,
    within: this.buyer.purchase,
    ask: (buyer) => this.services.postWithToken<MembershipAnswer>('post_reload_membership_point', buyer),
    take: (answer) => {
      // An answer without points publishes nothing, while points without a reward are published as
      // a reward of 0.
      if (!answer?.points) return;
      const { loyalty_reward: reward = 0 } = answer.points;
      this.events.publish('loyalty_balance_reward_updated', { reward });
    },
  });
  readonly loyalty_balance = computed(() => this.inquiry.last()?.points?.loyalty_balance);
}
