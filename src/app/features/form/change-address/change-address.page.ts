/*
 * Fills the shared address form with an existing address and sends the changes back. `detailProps`
 * is read into `start`, from which both sides begin; on saving, their values become a request and
 * an updated copy of the record. The `shipping` and `billing` sides, the checks and the sending
 * come from AddressFormPage. Without `detailProps` the window shows an empty state, and the code
 * that reads the address relies on that.
 */
import { Component, computed, input } from '@angular/core';
import { RegionLists } from '@core/account/region-lists';
import { Address } from '@core/data/records';
import { EmptyState } from '@ui/empty-state';
import { WindowFrame } from '@ui/window-frame';
import { AddressForm } from '../address-form/address-form';
import { AddressFormPage } from '../address-form/address-form-page';
import {
  billingOf,
  changedAddress,
  readAddress,
  saveRequest,
  Sides,
  SideValues,
  summary,
} from '../address-form/address-values';

/** Changes an address: an entry of the user's address book, or what a guest has filled in before. */
@Component({
  selector: 'app-change-address',
  imports: [AddressForm, EmptyState, WindowFrame],
  providers: [RegionLists],
  template: `
    @if (detailProps()) {
      <app-address-form [page]="this" />
    } @else {
      <app-window-frame [title]="title()"><app-empty-state /></app-window-frame>
    }
  `,
})
export default class ChangeAddressPage extends AddressFormPage {
  /** With its texts. Absent when the window was opened by its address. */
  readonly detailProps = input<Address>();

  readonly title = computed(() => this.texts().title_change_address);
  readonly buttonText = computed(() => this.texts().text_change_address);
  /**
   * A guest is looked for first; with neither guest nor user the result is falsy.
   */
  readonly sender = computed(() => {
    if (this.guestData.guest()) return 'guest';
    return this.userData.user() && 'user';
  });
  readonly summary = computed(() => summary(this.shipping.values(), 'change', this.origin.scheme()));
  readonly isComplete = computed(() => this.areTextsRight() && this.hasRegions());

  /**
   * The `!` rests on the template, which shows the form just when there is an address.
   */
  protected readonly start = computed<Sides>(() => {
    const { shipping, billing } = readAddress(this.detailProps()!, this.origin.app_origin());
    return { shipping: this.withKnownCode(shipping), billing: this.withKnownCode(billing) };
  });

  constructor() {
    super();
    void this.guestData.getGuestUser();
  }

  protected separate(): void {
    // Puts the billing side back to the address that was opened, dropping what was typed or chosen
    // there.
    this.billing.restart();
  }

  protected async save(): Promise<void> {
    const address = this.detailProps()!;
    // The billing id is undefined when the address has no billing side. Passing the ids makes
    // saveRequest write '' for levels without a choice.
    const ids = { shipping: address.id, billing: billingOf(address)?.id };
    const body = saveRequest(this.sides(), this.isSameWithShipping(), ids);
    // A guest's address has the id null, which becomes undefined here.
    const options = { user_id: this.userData.user()?.id, address_id: address.id ?? undefined };
    await this.send(() => this.services.postWithToken('update_address_list', body, options), {
      changed: true,
      address: changedAddress(address, this.sides()),
    });
  }

  /** A dialling code that isn't in use has to be chosen anew. */
  private withKnownCode({ texts, regions }: SideValues): SideValues {
    // While the list is empty nothing can be judged, so the code stays. With 46 and 62 in the
    // list, a stored 99 becomes '' and 62 is kept.
    const codes = this.phoneCodes.list();
    const isKnown = !codes.length || codes.some(({ value }) => value === texts.phone_code);
    return { texts: { ...texts, phone_code: isKnown ? texts.phone_code : '' }, regions };
  }
}
