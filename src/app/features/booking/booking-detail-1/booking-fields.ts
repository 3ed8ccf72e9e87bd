import { parseJson } from '@core/data/json';
import { getPostMeta } from '@core/data/meta';
import { MetaEntry } from '@core/data/records';
import { Field, readFields } from '@core/forms/field';

const usualFields: Field[] = [
  { field_key: 'name', field_name: 'Name', type: 'text', required: 'yes' },
  { field_key: 'booking_date', field_name: 'Booking Date', type: 'date', required: 'yes' },
  { field_key: 'booking_time', field_name: 'Booking Time', type: 'time', required: 'yes' },
];

/** What a booking has to say: the usual, unless the post describes that itself, and what the client asks besides. */
export function bookingFields(metas: MetaEntry[] | null | undefined): Field[] {
  const described = getPostMeta(metas, 'default_booking_fields');
  return [
    ...(Array.isArray(parseJson(described)) ? readFields(described) : usualFields),
    ...readFields(getPostMeta(metas, 'custom_booking_fields')),
  ];
}
