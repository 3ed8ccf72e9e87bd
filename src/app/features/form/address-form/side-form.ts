/*
 * Keeps the state of one address side: the typed texts live in a described form, and the chosen
 * regions in a signal beside it. Both begin with `start`, and `values` joins them into what gets
 * saved or summed up. Choosing a region, taking over the other side and restarting are the ways in
 * which this class changes that state.
 */
import { computed, signal } from '@angular/core';
import { AddressRegion, RegionLevel } from '@core/data/records';
import { DescribedForm } from '@core/forms/described-form';
import { Field } from '@core/forms/field';
import { onlyDigits } from '@core/forms/field-values';
import { AddressFormTexts } from './address-texts';
import { Regions, SideTexts, SideValues, withRegion } from './address-values';

/** One side of an address while it is filled in. What the user hasn't touched follows `start`. */
export class SideForm {
  /**
   * Undefined means that nothing was chosen yet, which differs from an empty set of regions: `{}`
   * would hide those of `start`.
   */
  private readonly chosen = signal<Regions | undefined>(undefined);

  /**
   * The settings are functions because `texts` and `start` are constructor parameters, which may
   * not be assigned yet when this field is set up.
   */
  readonly form = new DescribedForm({
    fields: () => fieldsOf(this.texts()),
    start: () => this.start().texts,
    screen: {
      texts: () => this.texts(),
      placeholder: () => this.texts().placeholder_type_here,
      hasClearButtons: true,
      keepsDigitsOnly: true,
    },
  });
  readonly regions = computed(() => this.chosen() ?? this.start().regions);
  readonly values = computed<SideValues>(() => {
    // A field without a value becomes '', so that `values` holds strings throughout.
    const value = (key: keyof SideTexts) => String(this.form.value(key) ?? '');
    return {
      texts: {
        address_name: value('address_name'),
        name: value('name'),
        email: value('email'),
        phone: onlyDigits(value('phone')),
        phone_code: value('phone_code'),
        address: value('address'),
        postal_code: value('postal_code'),
      },
      regions: this.regions(),
    };
  });
  /** Whether something is written in every field, be it right or wrong. */
  readonly isFilled = computed(() => this.form.faults().every(({ fault }) => fault !== 'missing'));

  constructor(
    private readonly texts: () => AddressFormTexts,
    private readonly start: () => SideValues,
  ) {}

  choose(level: RegionLevel, region: AddressRegion): void {
    // Builds on the regions in view, not on `chosen`, so the first choice keeps the larger levels
    // of `start`.
    this.chosen.set(withRegion(this.regions(), level, region));
  }

  /** Holds what the other side does. */
  take(side: SideForm): void {
    // A copy of this moment: later edits on the other side don't come through until it is taken
    // again.
    const { texts, regions } = side.values();
    for (const [key, text] of Object.entries(texts)) this.form.enter(key, text);
    // The form's country is not part of `values`, so it has to be copied by itself.
    this.form.country.set(side.form.country());
    this.chosen.set(regions);
  }

  restart(): void {
    this.form.restart();
    this.chosen.set(undefined);
  }
}

/**
 * The keys have to match those of SideTexts, since `values` looks fields up by them. AddressSide
 * puts the region pickers before 'postal_code', so without that field they would not appear.
 */
function fieldsOf(texts: AddressFormTexts): Field[] {
  const required = { required: 'yes' } as const;
  return [
    { ...required, field_key: 'address_name', field_name: texts.text_address_name, type: 'text' },
    { ...required, field_key: 'name', field_name: texts.text_name, type: 'text' },
    { ...required, field_key: 'email', field_name: texts.text_email, type: 'email' },
    { ...required, field_key: 'phone', field_name: texts.text_phone_number, type: 'phone_number' },
    { field_key: 'phone_code', field_name: texts.ui_text_select_phone_code, type: 'phone_code' },
    { ...required, field_key: 'address', field_name: texts.text_address, type: 'textarea', rows: 3 },
    { ...required, field_key: 'postal_code', field_name: texts.text_postal_code, type: 'text' },
  ];
}
