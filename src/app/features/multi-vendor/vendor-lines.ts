import { Component, computed, inject, input } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { AppIcon } from '@ui/app-icon';
import { VendorListEntry } from './vendor';

/** Where a vendor is, and how far away. */
@Component({
  selector: 'app-vendor-lines',
  imports: [AppIcon],
  template: `
    @for (line of address(); track $index) {
      <p class="zq-subtitle">{{ line }}</p>
    }
    @if (distance()) {
      <p class="zq-subtitle">
        <app-icon code="pin" />
        {{ distance() }}
      </p>
    }
  `,
  styles: `
    p {
      margin: 2px 0;
      font-size: 0.875rem;
    }

    app-icon {
      vertical-align: -2px;
    }
  `,
})
export class VendorLines {
  readonly vendor = input.required<VendorListEntry>();

  private readonly options = inject(DataOption);
  protected readonly address = computed(() => {
    const { street_address_1, street_address_2, location } = this.vendor();
    return [street_address_1, street_address_2 === '-' ? '' : street_address_2, location].filter(Boolean);
  });
  protected readonly distance = computed(() =>
    (this.options.getOption('show_vendor_location') || 'YES') === 'YES' ? this.vendor().distance : undefined,
  );
}
