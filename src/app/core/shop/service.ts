import { toNumber, toText } from '@core/data/json';
import { ContentPost } from '@core/data/records';

/** What somebody does for you: where, when, and for how much. */
export interface ServiceData {
  location?: string;
  /** Both as HH:MM */
  open_time?: string;
  closed_time?: string;
  /** The least hours between a booking and the closing time; 0 for any. */
  booking_before?: number | string;
  /** Whether bookings are taken now, which the times alone don't tell. */
  is_open?: unknown;
  price?: number | string | null;
  type?: string;
  /** Minutes from one booking to the next: 15, 30, or else an hour. */
  interval?: number | string;
  service_master?: { day?: string; daily_hour?: string; price?: number | string }[];
}

export type ServicePost = ContentPost & { data_service?: ServiceData };

export function isOpen({ is_open }: ServiceData): boolean {
  return Number(is_open) === 1;
}

const day = 24 * 60;

/**
 * When a service can be booked. Times are minutes since midnight; a service that closes after the next one has a
 * closing time beyond the day.
 */
export interface ServiceHours {
  opens: number;
  closes: number;
  step: number;
}

/** Nothing when the times can't be read. */
export function readHours({ open_time, closed_time, interval }: ServiceData): ServiceHours | undefined {
  const [opens = day, closes] = [readTime(open_time), readTime(closed_time)];
  if (opens === day || closes === undefined) return undefined;
  const isNextDay = closes < opens || closes === 0;
  const step = toNumber(interval);
  return { opens, closes: isNextDay ? closes + day : closes, step: step === 15 || step === 30 ? step : 60 };
}

/** The last time that can be booked: bookings are for one day, and end with it. */
function lastOf({ closes, step }: ServiceHours): number {
  return Math.floor(Math.min(closes, day - 1) / step) * step;
}

/** What can be picked. Each hour has the same minutes, that of the closing time too. */
export function choicesOf(hours: ServiceHours) {
  const { opens, step } = hours;
  const [first, last] = [hourOf(opens), hourOf(lastOf(hours))];
  return {
    hours: Array.from({ length: last - first + 1 }, (_, index) => first + index),
    minutes: Array.from({ length: 60 / step }, (_, index) => index * step),
  };
}

/** The next time from now on that can be picked, as HH:MM, and the last one of the day at the latest. */
export function firstFree(hours: ServiceHours, now: Date): string {
  const { opens, step } = hours;
  const minutes = Math.max(60 * now.getHours() + now.getMinutes(), opens);
  const time = Math.min(Math.ceil(minutes / step) * step, lastOf(hours));
  return `${twoDigits(hourOf(time))}:${twoDigits(time % 60)}`;
}

/** Whether the time, as HH:MM, lies too near to the closing time. */
export function isTooLate(time: string, { closes }: ServiceHours, { booking_before }: ServiceData): boolean {
  const least = toNumber(booking_before) ?? 0;
  return least !== 0 && closes - (readTime(time) ?? closes) < 60 * least;
}

/** A time of a day, with its offset: "2024-05-15T10:15:00+07:00". */
export function momentOf(time: string, date: string): string {
  const offset = -new Date(`${date}T${time}:00`).getTimezoneOffset();
  const size = Math.abs(offset);
  return `${date}T${time}:00${offset < 0 ? '-' : '+'}${twoDigits(hourOf(size))}:${twoDigits(size % 60)}`;
}

function readTime(text: unknown): number | undefined {
  const [, hours, minutes] =
    /^([01]?\d|2[0-3]|24(?=:00)):([0-5]\d)(?::\d\d)?$/.exec(toText(text)?.trim() ?? '') ?? [];
  return hours === undefined ? undefined : 60 * Number(hours) + Number(minutes);
}

const hourOf = (minutes: number) => Math.floor(minutes / 60);
const twoDigits = (value: number) => String(value).padStart(2, '0');
