import { toList } from '@core/data/json';
import { Id } from '@core/data/records';

/** By day: who could see the pet, and when. */
export type FreeTimesAnswer = Record<
  string,
  { id_groom: Id; time: string; groom_first_name?: string; groom_last_name?: string }[] | null
> | null;

export interface FreeTime {
  id_groom: Id;
  date: string;
  time: string;
  /** All of it, to choose by */
  detail: string;
}

/** The earliest first. Those at the same moment stay in the order they came in. */
export function freeTimes(answer: FreeTimesAnswer): FreeTime[] {
  const times = Object.entries(answer ?? {}).flatMap(([date, list]) =>
    toList(list).map(({ id_groom, time, groom_first_name, groom_last_name }) => {
      const groomer = [groom_first_name, groom_last_name].filter(Boolean).join(' ');
      return { id_groom, date, time, detail: `${date} ${time} - ${groomer}` };
    }),
  );
  return times.sort((one, other) => momentOf(one) - momentOf(other));
}

/** Browsers don't agree on a date with a blank before its time. What nobody can read comes last. */
function momentOf({ date, time }: FreeTime): number {
  const text = `${date} ${time}`;
  const parts = /^(\d{4})-(\d\d?)-(\d\d?) (\d\d?):(\d\d)(:\d\d)?$/.exec(text)?.slice(1, 6).map(Number);
  const moment = parts ? new Date(parts[0], parts[1] - 1, parts[2], parts[3], parts[4]) : new Date(text);
  return Number.isNaN(moment.getTime()) ? Infinity : moment.getTime();
}
