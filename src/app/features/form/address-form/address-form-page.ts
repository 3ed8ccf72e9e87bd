import { computed, Directive, inject, Signal, signal } from '@angular/core';
import { levelsIn } from '@core/account/region-levels';
import { RegionLists } from '@core/account/region-lists';
import { ApiService } from '@core/backend/api-service';
import { isRefused, Outcome } from '@core/backend/refused';
import { AddressOrigin } from '@core/client/address-origin';
import { AppEvents } from '@core/client/app-events';
import { uiTexts } from '@core/client/ui-texts';
import { OneAtATime } from '@core/data/one-at-a-time';
import { PhoneCodes } from '@core/forms/phone-codes';
import { Alerts } from '@core/overlays/alerts';
import { askersHere } from '@core/overlays/asker';
import { windowCloser } from '@core/overlays/window-closer';
import { GuestData } from '@core/user/guest-data';
import { UserData } from '@core/user/user-data';
import type { AddressLines } from '@ui/address-card';
import { addressTexts } from './address-texts';
import { guestAddress, hasAllRegions, Sides, SideValues } from './address-values';
import { SideForm } from './side-form';

/**
 * A window to fill in an address: where the goods go, and where the bill does. A signed-in user's is stored
 * on the back-end, a guest's is handed back to whoever has opened the window.
 */
@Directive()
export abstract class AddressFormPage {
  private readonly alerts = inject(Alerts);
  protected readonly close = windowCloser();
  private readonly events = inject(AppEvents);
  protected readonly guestData = inject(GuestData);
  private readonly newAsker = askersHere();
  protected readonly origin = inject(AddressOrigin);
  protected readonly phoneCodes = inject(PhoneCodes);
  private readonly regionLists = inject(RegionLists);
  protected readonly services = inject(ApiService);
  protected readonly userData = inject(UserData);

  readonly texts = uiTexts(addressTexts);
  abstract readonly title: Signal<string>;
  abstract readonly buttonText: Signal<string>;
  /** Who can hand in the form, if anybody. */
  abstract readonly sender: Signal<'user' | 'guest' | undefined>;
  /** Whether the button is on. */
  abstract readonly isComplete: Signal<boolean>;
  /** Whether regions are chosen one after the other. */
  readonly inOrder: boolean = false;

  /** What the fields hold until the user changes them. */
  protected abstract readonly start: Signal<Sides>;
  abstract readonly summary: Signal<AddressLines>;
  /** Stores the address of a signed-in user. */
  protected abstract save(): Promise<void>;
  /** The billing side has one of its own again. */
  protected abstract separate(): void;

  readonly shipping = new SideForm(this.texts, () => this.start().shipping);
  readonly billing = new SideForm(this.texts, () => this.start().billing);
  readonly isSameWithShipping = signal(false);
  private readonly sending = new OneAtATime();
  readonly isSending = this.sending.isBusy;

  protected readonly countries = computed(() => {
    const [row] = levelsIn(this.origin.scheme(), undefined);
    return this.regionLists.list(row);
  });
  /** Both sides as they would be stored now. */
  protected readonly sides = computed<Sides>(() => {
    const shipping = this.withWholeCountry(this.shipping.values());
    const billing = this.withWholeCountry(this.billing.values());
    return { shipping, billing: this.isSameWithShipping() ? shipping : billing };
  });
  protected readonly areTextsRight = computed(
    () => this.shipping.form.isComplete() && (this.isSameWithShipping() || this.billing.form.isComplete()),
  );
  protected readonly hasRegions = computed(() => {
    const { shipping, billing } = this.sides();
    return [shipping, billing].every(({ regions }) => hasAllRegions(regions, this.origin.scheme()));
  });

  /** The bill goes where the goods go, once it is known where that is. */
  detectChange({ target }: Event): void {
    const box = target as HTMLIonCheckboxElement;
    if (box.checked && !this.isShippingKnown()) {
      box.checked = false;
      void this.presentAlert();
      return;
    }
    if (!box.checked) this.separate();
    this.isSameWithShipping.set(box.checked);
  }

  async submit(): Promise<void> {
    if (!this.isComplete() || this.isSending()) return;
    if (this.sender() === 'guest') await this.close(guestAddress(this.sides(), this.origin.hasAreas()));
    else if (this.sender() === 'user') await this.save();
  }

  /** Sends the address once. What was typed stays until it is stored. */
  protected send(request: () => Promise<Outcome>, result: object): Promise<void> {
    return this.sending.run(async () => {
      const asker = this.newAsker();
      const answer = await request().catch(() => undefined);
      const isStored = answer !== undefined && !isRefused(answer);
      if (isStored && asker.isOnPage && (await this.close(result))) return;
      if (isStored) this.events.publish('address_saved_late');
      const { popup_form_submit_success, popup_form_submit_failed } = this.texts();
      const message = isStored ? popup_form_submit_success : popup_form_submit_failed;
      await asker.tell({ header: this.title(), message });
    });
  }

  protected async presentAlert(): Promise<void> {
    if (this.alerts.isOpen) return; // the second half of a double tap
    await this.alerts.show({ header: this.texts().text_please_complete_shipping_address });
  }

  /** A country that the form began with may be known by its name alone; couriers want more of it. */
  private withWholeCountry({ texts, regions }: SideValues): SideValues {
    const country = this.countries().find(({ id }) => id === regions.country?.id) ?? regions.country;
    return { texts, regions: { ...regions, country } };
  }

  /** States are enough to copy a side; its city can still be chosen. */
  private isShippingKnown(): boolean {
    const scheme = { ...this.origin.scheme(), countryHasCity: false };
    return this.shipping.isFilled() && hasAllRegions(this.shipping.regions(), scheme);
  }
}
