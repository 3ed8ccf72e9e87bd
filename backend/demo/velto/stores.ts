/*
 * Lists the demo's stores, keyed by the same number that each repeats as `id_store` and that
 * groomers and accounts refer to. JavaScript walks through such whole-number keys in ascending
 * order, so a loop meets 7, 12 and 21 however they are written here.
 */
import type { VeltoRecord } from '../../client/velto';

/**
 * Gives Monday to Friday the same hours. A weekday that differs must be set after the spread,
 * since the later field wins.
 */
const weekdays = (hours: string) => ({
  open_monday: hours,
  open_tuesday: hours,
  open_wednesday: hours,
  open_thursday: hours,
  open_friday: hours,
});

/** By their numbers, but not in that order. */
export const stores: VeltoRecord['stores'] = {
  12: {
    id_store: 12,
    name: 'Port-aux-Loutres',
    lat: 46.8139,
    lng: -71.208,
    address: '3 quai des Loutres',
    city: 'Port-aux-Loutres',
    province: 'QC',
    postal_code: 'P0L 0T3',
    email: 'loutres@quatrepattes.example',
    phone: '555 0112',
    website: 'https://quatrepattes.example/loutres',
    ...weekdays('10:00 - 18:00'),
    open_saturday: '10:00 - 16:00',
    open_sunday: '',
  },
  7: {
    id_store: 7,
    name: 'Sainte-Ondine',
    lat: 45.5019,
    lng: -73.5674,
    address: '88 avenue des Saules',
    city: 'Sainte-Ondine',
    province: 'QC',
    postal_code: 'S0N 1D8',
    email: 'ondine@quatrepattes.example',
    phone: '555 0107',
    website: 'https://quatrepattes.example/ondine',
    ...weekdays('09:00 - 20:00'),
    open_saturday: '09:00 - 17:00',
    open_sunday: '11:00 - 16:00',
  },
  /** Opens next month: there is little to say of it yet. */
  21: { id_store: 21, name: 'Val-des-Chats' },
};
