import { parseList } from '@core/data/json';

/** What a product can be subscribed to. */
export interface SubscriptionPeriod {
  type: 'monthly' | 'yearly';
  /** "yes" offers it. */
  period_enabled: string;
  min_period: number;
  max_period: number;
}

export function offeredPeriods(data: string | undefined): SubscriptionPeriod[] {
  return parseList<SubscriptionPeriod>(data).filter(({ period_enabled }) => period_enabled === 'yes');
}

/** The bounds that the number breaks, both of which belong to what is allowed; the last period of a type counts. */
export function brokenBounds(
  periods: SubscriptionPeriod[],
  type: string,
  qty: number,
): SubscriptionPeriod | undefined {
  const period = periods.findLast((one) => one.type === type);
  const isBroken = period && (qty < Number(period.min_period) || qty > Number(period.max_period));
  return isBroken && ['monthly', 'yearly'].includes(type) ? period : undefined;
}
