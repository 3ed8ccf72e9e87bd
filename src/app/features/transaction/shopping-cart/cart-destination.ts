/*
 * Finds out where the goods go when the chosen courier asks for it step by step. The delivery
 * service and the use of an address decide which steps there are, and the picks so far decide
 * which of them are open. The inquiry loads the places of an open step that has none yet, and its
 * answer lands in a store of lists that the open steps read again. Picking a place, from a list or
 * on the map, clears what was picked below it and so opens the next step.
 */
import { computed, inject, Injectable, linkedSignal, signal } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { Alerts } from '@core/overlays/alerts';
import { Modals } from '@core/overlays/modals';
import { CartAddress } from './cart-address';
import { CartBuyer } from './cart-buyer';
import { courierSources, Place, Point, Step } from './couriers/courier';
import { DeliveryAlerts } from './delivery-alerts';
import { DeliveryChoice } from './delivery-choice';
import { courierOf, isByAddress, stepTitles } from './delivery-services';
import { Inquiry } from './inquiry';

type Picked = Record<string, Place | undefined>;

/** A question that the buyer can answer; its places are absent until they are known. */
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
  private readonly modals = inject(Modals);
  private readonly notices = inject(Alerts);
  private readonly options = inject(DataOption);
  private readonly sources = courierSources();
  private readonly titles = uiTexts(stepTitles);

  readonly courier = computed(() => {
    const service = this.choice.delivery_service();
    return isByAddress(service) && !this.address.isInUse() ? undefined : courierOf(service);
  });
  /** By the steps' keys */
  readonly picked = linkedSignal<{ purchase: string; service: string }, Picked>({
    source: () => ({ purchase: this.buyer.purchase(), service: this.choice.delivery_service() }),
    computation: ({ purchase, service }, previous) => {
      // A new purchase starts with nothing picked, and so does the first run, when there is no
      // previous value. A mere change of service keeps the picks, so steps with the same key in
      // two couriers share an answer, unless the new courier is forgetful: then its own steps are
      // emptied.
      if (previous?.source.purchase !== purchase) return {};
      const courier = courierOf(service);
      return courier?.isForgetful ? { ...previous.value, ...nothingIn(courier.steps) } : previous.value;
    },
  });
  /** What has been fetched serves as long as the page. */
  private readonly lists = signal<Record<string, Place[]>>({});

  private readonly steps = computed<Step[]>(() => {
    const courier = this.courier();
    return !courier || (courier.isByAddress && this.address.isInUse()) ? [] : courier.steps;
  });
  /** The steps that are answered, and the next one. */
  readonly openSteps = computed(() => {
    const picked = this.steps().map(({ key }) => this.picked()[key]);
    // With three steps and only the first answered, next is 1 and two steps are open. Once all are
    // answered it is -1, and the slice keeps them all.
    const next = picked.findIndex((place) => !place);
    return this.steps()
      .slice(0, next < 0 ? undefined : next + 1)
      .map((step, index) => {
        const above = picked[index - 1];
        // The key joins the step and the place above it, so another pick above gets a list of its
        // own, and going back finds the earlier one.
        const list = `${step.key} ${above?.id ?? ''}`;
        // A step without a loader gets an empty list rather than an absent one, which would count
        // as still to be fetched.
        return { step, above, list, places: step.load ? this.lists()[list] : [], picked: picked[index] };
      });
  });
  readonly inquiry = new Inquiry({
    question: () => {
      if (!this.buyer.user()) return undefined;
      const missing = this.openSteps().find(({ places }) => !places);
      return missing && { index: this.openSteps().indexOf(missing), list: missing.list };
    },
    ask: async ({ index, list }) => {
      const { step, above } = this.openSteps()[index];
      return { list, places: (await step.load?.(this.sources, above)) ?? [] };
    },
    isForgetful: ({ places }) => !places.length,
    take: (answer) => {
      if (!answer) return void this.alerts.deliveryServiceNotFound();
      // An empty list isn't kept, so the step's places stay absent.
      if (!answer.places.length) return;
      this.lists.update((lists) => ({ ...lists, [answer.list]: answer.places }));
    },
  });

  titleOf({ key, title }: Step): string {
    return typeof title === 'string' ? title : this.titles()[key];
  }

  pick({ step, places }: OpenStep, id: string): void {
    this.take(
      step,
      places?.find((place) => String(place.id) === id),
    );
  }

  /** The map opens at the last point. True when one has been chosen. */
  async pickOnMap({ step, picked }: OpenStep): Promise<boolean> {
    if (!this.options.getOption('key_google_maps')) {
      await this.notices.show(step.withoutMap!);
      return false;
    }
    const { lat: init_lat, lng: init_lng } = picked?.point ?? {};
    const point = await this.modals.open<Point>('go-send-map', { init_lat, init_lng });
    if (point) this.take(step, { id: `${point.lat} ${point.lng}`, name: '', point });
    return point !== undefined;
  }

  /** What lies below belonged to another place. */
  private take(step: Step, place: Place | undefined): void {
    // The step is found by identity, so it has to be one of the current steps, as openSteps hands
    // them out.
    const below = this.steps().slice(this.steps().indexOf(step) + 1);
    this.picked.update((picked) => ({ ...picked, ...nothingIn(below), [step.key]: place }));
  }
}

function nothingIn(steps: Step[]): Picked {
  // The keys are there with undefined as their value, so that spreading them over earlier picks
  // wipes those.
  return Object.fromEntries(steps.map(({ key }) => [key, undefined]));
}
