import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { parseJson, toNumber } from '@core/data/json';
import { Id } from '@core/data/records';

/** What the pages on the way to an account hand on: the phone number, and whose it is to be. */
export interface SpecialQuery {
  phone_number?: number;
  /** Absent while the number has no account yet. */
  user_id?: Id;
}

export function withSpecial(page: string, special: SpecialQuery): string {
  return `${page}?special=${encodeURIComponent(JSON.stringify(special))}`;
}

/** What the page has been handed that is being created. Anybody can write an address: only numbers count as such. */
export function readSpecial(): SpecialQuery {
  const special = inject(ActivatedRoute).snapshot.queryParamMap.get('special');
  const { phone_number, user_id } = parseJson<SpecialQuery>(special) ?? {};
  return { phone_number: toNumber(phone_number), user_id };
}
