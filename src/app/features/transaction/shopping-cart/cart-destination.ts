import { computed, inject, Injectable, signal } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { CartAddress } from './cart-address';
import { CartBuyer } from './cart-buyer';
import { courierSources, Place, Step } from './couriers/courier';
import { courierOf, stepTitles } from './couriers/couriers';
import { DeliveryAlerts } from './delivery-alerts';
import { DeliveryChoice } from './delivery-choice';
import { Inquiry } from './inquiry';

/** A list that the buyer can pick from; its places are absent until they are known. */
export interface OpenStep {
  step: Step;
  places: Place[] | undefined;
  picked: Place | undefined;
}

/** Where the goods go, for couriers that ask: each list opens once something is picked in the one above. */
@Injectable()
export class CartDestination {
  private readonly address = inject(CartAddress);
  private readonly alerts = inject(DeliveryAlerts);
  private readonly buyer = inject(CartBuyer);
  private readonly choice = inject(DeliveryChoice);
  private readonly sources = courierSources();
  private readonly titles = uiTexts(stepTitles);

  /** By the steps' keys */
  readonly picked = this.buyer.perPurchase<Record<string, Place | undefined>>({});
  /** What has been fetched serves as long as the page. */
  private readonly lists = signal<Record<string, Place[]>>({});

  private readonly steps = computed<Step[]>(() => {
    const courier = courierOf(this.choice.delivery_service());
    return !courier || (courier.isByAddress && this.address.isInUse()) ? [] : courier.steps;
  });
  /** Those that are answered, and the next one. */
  readonly openSteps = computed(() => {
    const picked = this.steps().map(({ key }) => this.picked()[key]);
    const next = picked.findIndex((place) => !place);
    return this.steps()
      .slice(0, next < 0 ? undefined : next + 1)
      .map((step, index) => {
        const above = picked[index - 1];
        const list = `${step.key} ${above?.id ?? ''}`;
        return { step, above, list, places: this.lists()[list], picked: picked[index] };
      });
  });
  private readonly inquiry = new Inquiry(
    () => {
      if (!this.buyer.user()) return undefined;
      const missing = this.openSteps().find(({ places }) => !places);
      return missing && { index: this.openSteps().indexOf(missing), list: missing.list };
    },
    async ({ index, list }) => {
      const { step, above } = this.openSteps()[index];
      return { list, places: await step.load(this.sources, above) };
    },
    (answer) => {
      if (!answer) return void this.alerts.deliveryServiceNotFound();
      this.lists.update((lists) => ({ ...lists, [answer.list]: answer.places }));
    },
  );
  readonly isAsking = this.inquiry.isOpen;

  titleOf({ key }: Step): string {
    return this.titles()[key];
  }

  /** What lies below belonged to another place. */
  pick({ step, places }: OpenStep, id: string): void {
    const steps = this.steps();
    const below = steps.slice(steps.indexOf(step) + 1).map(({ key }) => [key, undefined]);
    const place = places?.find((place) => String(place.id) === id);
    this.picked.update((picked) => ({ ...picked, ...Object.fromEntries(below), [step.key]: place }));
  }

  retry(): void {
    this.inquiry.retry();
  }
}
