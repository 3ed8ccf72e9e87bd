import { UiTextTable } from '@core/client/ui-texts';
import { formatDecimal } from '@core/data/format-number';
import { getPostMeta, languageMetas } from '@core/data/meta';
import { ContentPost } from '@core/data/records';
import { readAmount } from '@core/orders/order';
import { money, shortMoney, toAmount } from '@core/shop/prices';

type Amount = number | string | null;

/** The post of a campaign, with what the back-end reckons. */
export interface CampaignPost extends ContentPost {
  /** Of a donation campaign; below 0 when it has ended. */
  donation_day_left?: Amount;
  progress_charity?: {
    progress_pct?: Amount;
    remaining_days?: Amount;
    total_donation?: Amount;
    /** How many have given */
    total_donate?: Amount;
  } | null;
  progress_crowdfunding?: {
    progress_pct?: Amount;
    remaining_days?: Amount;
    total_invest?: Amount;
    total_investor?: Amount;
    /** Shares that are left */
    total_stock?: Amount;
  } | null;
}

/** The smallest gift that a campaign takes, unless it says otherwise. */
export const leastGift = 10_000;

/** How a donation campaign stands. What is missing or can't be read is 0. */
export interface DonationProgress {
  collected: number;
  target: number;
  /** Of the target, from 0 to 1 and beyond */
  part: number;
  /** Whether the campaign says both what it has and what it wants */
  isMeasured: boolean;
  daysLeft: number;
  /** How many have given */
  donations: number;
  least: number;
}

export function readDonation(post: CampaignPost): DonationProgress {
  const meta = (key: string) => getPostMeta(languageMetas(post), key);
  const amounts = [meta('donation_current_amount'), meta('donation_total_amount')];
  const [collected, target] = amounts.map(toAmount);
  return {
    collected,
    target,
    part: target > 0 ? collected / target : 0,
    isMeasured: amounts.every(Boolean),
    daysLeft: toAmount(post.donation_day_left),
    donations: toAmount(meta('donation_total_users')),
    least: readAmount(meta('donation_minimum_amount')) ?? leastGift,
  };
}

export const daysTexts = {
  ui_text_days_left: ['days left', 'ui_texts_donation'],
  ui_text_has_ended: ['Has ended', 'ui_texts_donation'],
} satisfies UiTextTable;

/** The days that are left, and their label. */
export function daysFigure(
  { daysLeft }: DonationProgress,
  texts: Record<keyof typeof daysTexts, string>,
): [value: string, label: string] {
  return daysLeft < 0 ? [texts.ui_text_has_ended, ''] : [formatDecimal(daysLeft), texts.ui_text_days_left];
}

/** Nothing when the days have run out before the target was reached. */
export function donationState({ part, daysLeft }: DonationProgress): 'open' | 'completed' | undefined {
  if (part >= 1 || daysLeft === 0) return 'completed';
  return daysLeft > 0 ? 'open' : undefined;
}

/** An amount of a campaign that may not have one: nothing for what can't be read. */
export function moneyIfAny(currency: string, value: Amount | undefined): string {
  return shortMoney(currency, value ?? undefined) && money(currency, value ?? undefined);
}

/** A percentage as the part of a bar that is filled. */
export function partOf(percent: Amount | undefined): number | undefined {
  const amount = readAmount(percent);
  return amount === undefined ? undefined : amount / 100;
}
