import { computed, inject, Injectable } from '@angular/core';
import { DataOption } from './data-option';

/** The client's home country, which decides how regions are entered and shown, whatever country they lie in. */
@Injectable({ providedIn: 'root' })
export class AddressOrigin {
  private readonly dataOption = inject(DataOption);

  readonly app_origin = computed(() => this.dataOption.getOption('app_origin'));
  /** Whether there are provinces, suburbs and areas, in place of states. */
  readonly hasAreas = computed(() => this.app_origin() === 'id');
  /** Where there are states, whether there are cities below them. */
  readonly countryHasCity = computed(() =>
    this.dataOption.getList<unknown>('country_has_cities').includes(this.app_origin()),
  );
}
