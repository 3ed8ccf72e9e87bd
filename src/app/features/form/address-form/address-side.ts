import { Component, input } from '@angular/core';
import { FormField } from '@ui/forms/form-field';
import { AddressFormTexts } from './address-texts';
import { RegionPickers } from './region-pickers';
import { SideForm } from './side-form';

/** The fields of one side of an address, with its regions between the street and the postal code. */
@Component({
  selector: 'app-address-side',
  imports: [FormField, RegionPickers],
  template: `
    @for (field of side().form.shownFields(); track field.field_key) {
      @if (field.field_key === 'postal_code') {
        <app-region-pickers [side]="side()" [texts]="texts()" [inOrder]="inOrder()" />
      }
      <app-form-field [form]="side().form" [field]="field" />
    }
  `,
})
export class AddressSide {
  readonly side = input.required<SideForm>();
  readonly texts = input.required<AddressFormTexts>();
  readonly inOrder = input(false);
}
