import { computed, inject, Injectable } from '@angular/core';
import { DataOption } from './data-option';

/** What an address says of its region. */
export interface RegionScheme {
  /** Provinces, cities, suburbs and areas, in place of states. */
  hasAreas: boolean;
  /** Cities below the states. */
  countryHasCity: boolean;
}

/** The client's home country, which decides how regions are entered and shown, whatever country they lie in. */
@Injectable({ providedIn: 'root' })
export class AddressOrigin {
  private readonly dataOption = inject(DataOption);

  readonly app_origin = computed(() => this.dataOption.getOption('app_origin'));
  readonly hasAreas = computed(() => this.app_origin() === 'id');
  readonly countryHasCity = computed(() =>
    this.dataOption.getList<unknown>('country_has_cities').includes(this.app_origin()),
  );
  readonly scheme = computed<RegionScheme>(() => ({
    hasAreas: this.hasAreas(),
    countryHasCity: this.countryHasCity(),
  }));
}
