import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { AppIcon } from '@ui/app-icon';
import { linesOf, showsLocation, VendorListEntry } from './vendor';

/** Where a vendor is, how far away, and how to reach it. */
@Component({
  selector: 'app-vendor-lines',
  imports: [AppIcon],
  template: `
    @for (line of lines(); track $index) {
      <p class="zq-subtitle">
        @if (line.icon && !plain()) {
          <app-icon [code]="line.icon" />
        }
        {{ line.text }}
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
  /** Without the icons */
  readonly plain = input(false, { transform: booleanAttribute });
  readonly contacts = input(false, { transform: booleanAttribute });

  private readonly options = inject(DataOption);
  protected readonly lines = computed(() =>
    linesOf(this.vendor(), { hasDistance: showsLocation(this.options), hasContacts: this.contacts() }),
  );
}
