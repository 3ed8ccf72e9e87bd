/*
 * Shows the shipping and billing address of an order side by side or stacked, and nothing when
 * neither is stored. Two paths start from the same addresses and levels: an effect asks
 * RegionLists to load the lists that are needed, and a computed value looks up the names in those
 * lists and builds the lines. Both must ask for a list with the same row and the same id of the
 * larger region, or the names would be sought in a list that was not loaded.
 */
import { Component, computed, effect, inject, input } from '@angular/core';
import { RegionLists } from '@core/account/region-lists';
import { AddressOrigin } from '@core/client/address-origin';
import { Id } from '@core/data/records';
import { TransactionDetail } from '@core/orders/order';
import { FlatCard } from '@ui/orders/flat-card';
import { addressLines, addressOf, CheckoutAddress, regionName, Side, storedLevels } from './order-address';
import { OrderTexts } from './order-texts';

/** Where the goods and the bill go. The names of the regions follow when they are known. */
@Component({
  selector: 'app-order-addresses',
  imports: [FlatCard],
  providers: [RegionLists],
  template: `
    @if (sides().length) {
      <app-flat-card>
        <div class="sides" [class.beside]="hasAreas()">
          @for (side of sides(); track side.heading) {
            <section>
              <h3 class="zq-subtitle bold">{{ side.heading }}</h3>
              <p class="zq-content bold">{{ side.name }}</p>
              <p class="zq-content">{{ side.recipient }}</p>
              <p class="zq-content contact">{{ side.contact }}</p>
              @for (line of side.lines; track $index) {
                <p class="zq-content line">{{ line }}</p>
              }
            </section>
          }
        </div>
      </app-flat-card>
    }
  `,
  styles: `
    .sides {
      display: grid;
      gap: 16px;
      font-size: 0.875rem;
      overflow-wrap: anywhere;
    }

    .beside {
      grid-template-columns: 1fr 1fr;
    }

    section {
      min-width: 0;
    }

    h3 {
      margin: 0 0 4px;
      font-size: inherit;
    }

    p {
      margin: 0;
    }

    .line,
    .contact {
      font-size: 0.75rem;
    }
  `,
})
export class OrderAddresses {
  readonly order = input.required<TransactionDetail>();
  readonly texts = input.required<OrderTexts>();

  private readonly regions = inject(RegionLists);
  protected readonly hasAreas = inject(AddressOrigin).hasAreas;
  private readonly levels = computed(() => storedLevels(this.hasAreas()));

  /**
   * A side without an address is dropped here, so an empty result hides the whole card.
   */
  private readonly addresses = computed(() =>
    (['shipping', 'billing'] as const).flatMap((side): [Side, CheckoutAddress][] => {
      const address = addressOf(this.order(), side);
      return address ? [[side, address]] : [];
    }),
  );
  protected readonly sides = computed(() =>
    this.addresses().map(([side, address]) => {
      // There is one name for each level, and a region not found gives an empty text. The places
      // must stay filled, because addressLines picks the names by position.
      const names = this.levels().map(({ row, field, within }) =>
        regionName(field, address, this.regions.list(row, idOf(address, within))),
      );
      // The side completes the key: 'shipping' reads text_shipping_address.
      const heading = this.texts()[`text_${side}_address`];
      return { heading, ...addressLines(address, names, this.hasAreas()) };
    }),
  );

  constructor() {
    effect(() => {
      for (const [, address] of this.addresses()) {
        for (const { row, field, within } of this.levels()) {
          // Without an id of its own a region has no name to look up, and without the id of the
          // larger region its list can't be told from others. The largest level has no within and
          // needs only its own id.
          const isKnown = address[field] && (!within || address[within]);
          // Not awaited, so the lists of both sides and all levels are requested without waiting
          // for one another.
          if (isKnown) void this.regions.load(row, idOf(address, within));
        }
      }
    });
  }
}

/**
 * Turns a stored null into undefined, and gives undefined for the largest level, which has no
 * field to read.
 */
function idOf(address: CheckoutAddress, field: keyof CheckoutAddress | undefined): Id | undefined {
  return (field && address[field]) ?? undefined;
}
