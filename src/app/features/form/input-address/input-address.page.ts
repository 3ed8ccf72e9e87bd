/*
 * Supplies the shared address form with what is special about a new address: its title and button,
 * its starting values and the way it is saved. The form component receives this page as a whole
 * and works from its members. Shipping and billing start out alike, and saving puts both sides
 * into one request.
 */
import { Component, computed, inject } from '@angular/core';
import { homeCountry } from '@core/account/region-levels';
import { RegionLists } from '@core/account/region-lists';
import { DataOption } from '@core/client/data-option';
import { AddressForm } from '../address-form/address-form';
import { AddressFormPage } from '../address-form/address-form-page';
import { saveRequest, Sides, summary } from '../address-form/address-values';

/** Fills in a new address. */
@Component({
  selector: 'app-input-address',
  imports: [AddressForm],
  providers: [RegionLists],
  template: `
    <app-address-form [page]="this" />
  `,
})
export default class InputAddressPage extends AddressFormPage {
  private readonly options = inject(DataOption);

  override readonly inOrder = true;
  readonly title = computed(() => this.texts().title_add_address);
  readonly buttonText = computed(() => this.texts().button_add_address);
  /**
   * A signed-in user comes first. Without one, "guest" applies only while guest checkout is
   * switched on, and otherwise there is no sender.
   */
  readonly sender = computed(() => {
    if (this.userData.user()) return 'user';
    return this.options.isOn('guest_checkout_enabled') ? 'guest' : undefined;
  });
  readonly summary = computed(() => summary(this.shipping.values(), 'add', this.origin.scheme()));
  /** The regions of the home country are asked for when the button is pressed, and not of guests. */
  readonly isComplete = computed(() => this.areTextsRight() && (this.origin.hasAreas() || this.hasRegions()));

  protected readonly start = computed<Sides>(() => {
    // Without a user the name and the e-mail address start out empty.
    const { username = '', email = '' } = this.userData.user() ?? {};
    // The first listed country wins, then the home country where the origin has areas, and
    // otherwise none is chosen. The phone code below is found in the same three steps, ending in
    // an empty text.
    const country = this.countries()[0] ?? (this.origin.hasAreas() ? homeCountry : undefined);
    const side = {
      texts: {
        address_name: this.texts().ui_text_home,
        name: username,
        email,
        phone: '',
        phone_code: this.phoneCodes.list()[0]?.value ?? (this.origin.hasAreas() ? '62' : ''),
        address: '',
        postal_code: '',
      },
      regions: { country },
    };
    // Both sides get the very same object, so a change made to it in place would show up in both.
    return { shipping: side, billing: side };
  });

  protected separate(): void {
    this.billing.take(this.shipping);
  }

  protected async save(): Promise<void> {
    // Needed although the button has its own condition: where the origin has areas, isComplete
    // lets the user press it with regions still missing.
    if (!this.hasRegions()) return this.presentAlert();
    const body = saveRequest(this.sides(), this.isSameWithShipping());
    const user_id = this.userData.user()?.id;
    await this.send(() => this.services.postWithToken('add_address_list', body, { user_id }), {
      added: true,
    });
  }
}
