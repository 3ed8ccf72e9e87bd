import { homeCountry, levelsIn, LevelRow } from '@core/account/region-levels';
import { joined } from '@core/data/address';
import { parseJson, toNumber, toText } from '@core/data/json';
import { AddressRegion, Id } from '@core/data/records';
import { readPhone } from '@core/forms/field-values';
import { orderMeta, TransactionDetail } from '@core/orders/order';
import type { AddressLines } from '@ui/address-card';

/** An address as it was stored with the order: its regions are ids. */
export type CheckoutAddress = Partial<Record<AddressField, Id | null>>;
type AddressField =
  | ('address_name' | 'name' | 'email' | 'phone' | 'address' | 'postal')
  | ('country_id' | 'state_id' | 'city_id')
  | `cst_delivery_${'province' | 'city' | 'suburb' | 'area'}_id`;

export type Side = 'shipping' | 'billing';

/** The address of one side; nothing when the order has none. */
export function addressOf(order: TransactionDetail, side: Side): CheckoutAddress | undefined {
  const address = parseJson<CheckoutAddress>(orderMeta(order, `${side}_address`));
  return typeof address === 'object' ? address : undefined;
}

/** A level of regions, with the places in the address where its id stands, and that of the larger region. */
export interface StoredLevel {
  row: LevelRow;
  field: AddressField;
  within?: AddressField;
}

/** The largest comes first. Clients at home in Indonesia know addresses by their areas, the others by their states. */
export function storedLevels(hasAreas: boolean): StoredLevel[] {
  const fieldOf = ({ level }: LevelRow) =>
    (hasAreas ? `cst_delivery_${level}_id` : `${level}_id`) as AddressField;
  const rows = levelsIn({ hasAreas, countryHasCity: true }, homeCountry).slice(hasAreas ? 1 : 0);
  return rows.map((row, index) => ({
    row,
    field: fieldOf(row),
    within: index ? fieldOf(rows[index - 1]) : undefined,
  }));
}

/** Countries and states are known by their number alone; any other id as a text is another id. */
const byNumber: AddressField[] = ['country_id', 'state_id'];

/** The name of the address's region in a list; empty when it isn't there. */
export function regionName(field: AddressField, address: CheckoutAddress, list: AddressRegion[]): string {
  const wanted = address[field];
  const isWanted = ({ id }: AddressRegion) =>
    byNumber.includes(field) ? Math.trunc(toNumber(wanted) ?? NaN) === toNumber(id) : id === wanted;
  return toText(list.find(isWanted)?.name) ?? '';
}

/** An address in lines. `names` are those of its regions, in the order of the levels. */
export function addressLines(address: CheckoutAddress, names: string[], hasAreas: boolean): AddressLines {
  const read = (field: AddressField) => toText(address[field]) ?? '';
  const { phone_code, phone_number } = readPhone(address.phone ?? '');
  const [first, second, third, area] = names;
  const regions = hasAreas ? [third, second, first] : [first, second, third];
  return {
    name: read('address_name'),
    recipient: read('name'),
    contact: `${phone_code} ${phone_number} | ${read('email')}`,
    lines: [
      hasAreas ? joined(' - ', read('address'), area) : read('address'),
      joined(', ', ...regions),
      read('postal'),
    ],
  };
}
