/*
 * Turns the record of a store into the same Contact that posts give, so that one screen can show
 * both. What a store doesn't tell becomes an empty text.
 */
import { toText } from '@core/data/json';
import { toPosition } from '@core/data/meta';
import { VeltoStore } from '@core/velto/velto-stores';
import { Contact } from './contact';

const weekdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const;
/**
 * Derived from weekdays, so the keys, such as ui_text_monday, can't drift from the days.
 */
export type DayNames = Record<`ui_text_${(typeof weekdays)[number]}`, string>;

/** A store of the pet owners' edition, as the pages of contacts show it. */
export function readStore(store: Partial<VeltoStore>, days: DayNames): Contact {
  const text = (member: keyof VeltoStore) => toText(store[member]) ?? '';
  // Monday takes its hours from open_monday. Days without hours are dropped below, but the list
  // itself stays, which marks the contact as a store.
  const openingDays = weekdays.map((day) => ({ label: days[`ui_text_${day}`], value: text(`open_${day}`) }));
  return {
    name: text('name'),
    picture: '',
    address: text('address'),
    postalCode: text('postal_code'),
    city: text('city'),
    province: text('province'),
    country: '',
    email: text('email'),
    workingDays: '',
    workingHours: '',
    openingDays: openingDays.filter(({ value }) => value),
    phones: [text('phone')].filter(Boolean),
    links: [{ type: 'website', title: text('website'), url: text('website') }],
    mapTitle: text('name'),
    position: toPosition(store.lat, store.lng),
  };
}
