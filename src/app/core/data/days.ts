/*
 * Days are texts, "YYYY-MM-DD", and months "YYYY-MM". They are counted on the calendar: a day on which the clocks
 * change hasn't 24 hours.
 */

/** The day that it is where the user is. */
export function today(now = new Date()): string {
  return written(now.getFullYear(), now.getMonth(), now.getDate());
}

export function daysAfter(date: string, count: number): string {
  const [year, month, day] = date.split('-').map(Number);
  return written(year, month - 1, day + count);
}

export function monthsAfter(date: string, count: number): string {
  const [year, month] = date.split('-').map(Number);
  return written(year, month - 1 + count, 1).slice(0, 7);
}

/** From 0, a Sunday, to 6. */
export function weekdayOf(date: string): number {
  return new Date(date).getUTCDay();
}

/** The days of a month in six weeks from Sunday to Saturday, with gaps where other months are. */
export function weeksOf(month: string): (string | undefined)[][] {
  const first = `${month}-01`;
  return Array.from({ length: 6 }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const date = daysAfter(first, 7 * week + weekday - weekdayOf(first));
      return date.startsWith(month) ? date : undefined;
    }),
  );
}

/** Days and months beyond the end run on into what follows. */
function written(year: number, month: number, day: number): string {
  return new Date(Date.UTC(year, month, day)).toISOString().slice(0, 10);
}
