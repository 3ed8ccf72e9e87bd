import { DataOption } from '@core/client/data-option';
import { parseJson, toText } from '@core/data/json';
import { Id } from '@core/data/records';

/** A seller in a marketplace. Distances and addresses are texts to show as they are. */
export interface VendorListEntry {
  id: Id;
  name?: string;
  image_path?: string;
  street_address_1?: string;
  /** "-" stands for none, here as in `phone` and `email`. */
  street_address_2?: string;
  location?: string;
  distance?: string;
  /** JSON text of a record with `phone_code` and `phone_number` */
  phone?: string;
  email?: string;
  /** The client's own markup */
  description?: string;
  industries?: string;
  product_categories?: string;
}

export interface VendorLine {
  text?: string;
  icon?: 'location' | 'call' | 'mail';
}

/** Where a vendor is, and if wanted how far away and how to reach it. */
export function linesOf(
  { street_address_1, street_address_2, location, distance, phone, email }: VendorListEntry,
  { hasDistance, hasContacts }: { hasDistance: boolean; hasContacts: boolean },
): VendorLine[] {
  const lines: VendorLine[] = [
    { text: street_address_1 },
    { text: street_address_2 },
    { text: location },
    { icon: 'location', text: hasDistance ? distance : undefined },
    { icon: 'call', text: hasContacts ? phoneNumber(phone) : undefined },
    { icon: 'mail', text: hasContacts ? email : undefined },
  ];
  return lines.filter(({ text }) => text && text !== '-');
}

function phoneNumber(phone: string | undefined): string {
  const { phone_code, phone_number } = parseJson<Record<string, unknown>>(phone) ?? {};
  const code = toText(phone_code);
  return (code ? `+${code}` : '') + (toText(phone_number) ?? '');
}

/** Whether the client wants shoppers to see where they are, and how far away the vendors. */
export function showsLocation(options: DataOption): boolean {
  return (options.getOption('show_vendor_location') || 'YES') === 'YES';
}
