/*
 * Turns a points transaction into a titled list of label and value rows, chosen by the
 * transaction's type. The keys of sectionTexts tie it together: their common prefix is cut off to
 * give the short row names used in historySection, and put back when a label is looked up. A
 * caller therefore has to pass in a text for every key of sectionTexts.
 */
import { UiTextTable } from '@core/client/ui-texts';
import { toText } from '@core/data/json';
import { FactRow } from '@ui/orders/fact-rows';
import { MemberItem } from './held-reward';
import { MemberTransaction } from './points-figure';

const own = (text: string): UiTextTable[string] => [text, 'ui_texts_membership_history'];

export const sectionTexts = {
  text_membership_history_detail_subtitle_redeem: own('Redeemed Item'),
  text_membership_history_detail_redeem_item_name: own('Item Name'),
  text_membership_history_detail_redeem_item_status: own('Status'),
  text_membership_history_detail_redeem_item_acquired_date: own('Acquired Date'),
  text_membership_history_detail_subtitle_bonus: own('Points Adjustment'),
  text_membership_history_detail_bonus_added_at: own('Added At'),
  text_membership_history_detail_bonus_description: own('Description'),
  text_membership_history_detail_subtitle_purchase: own('Purchase'),
  text_membership_history_detail_purchase_order_id: own('Order ID'),
  text_membership_history_detail_purchase_price: own('Price'),
  text_membership_history_detail_purchase_date: own('Purchase Date'),
};

/**
 * Cuts the prefix off at type level, so text_membership_history_detail_bonus_added_at gives
 * bonus_added_at and a misspelt row name does not compile. The keys are matched as one union: a
 * single key without the prefix would turn the whole type into never.
 */
type Row = keyof typeof sectionTexts extends `text_membership_history_detail_${infer Name}` ? Name : never;

/** What points were for: the reward, the client's own word, or the order. */
export function historySection(
  trans: MemberTransaction,
  item: MemberItem | undefined,
  texts: Record<keyof typeof sectionTexts, string>,
): { title: string; rows: FactRow[] } | undefined {
  // Rows keep the order in which they are written below. A value that toText has no text for
  // becomes an empty string, so its row stays.
  const section = (title: Row, rows: Partial<Record<Row, unknown>>) => ({
    title: texts[`text_membership_history_detail_${title}`],
    rows: Object.entries(rows).map(([row, value]) => ({
      label: texts[`text_membership_history_detail_${row as Row}`],
      value: toText(value) ?? '',
    })),
  });
  const { type, status, date_created, history_text, membership_transaction_uid, total_price } = trans;
  switch (type) {
    case 'REDEEM':
      return section('subtitle_redeem', {
        redeem_item_name: item?.name,
        redeem_item_status: status,
        redeem_item_acquired_date: item?.acquired_date,
      });
    case 'ADMIN_ADD':
    case 'ADMIN_SUB':
      return section('subtitle_bonus', {
        bonus_added_at: date_created,
        bonus_description: history_text,
      });
    case 'PURCHASE':
      return section('subtitle_purchase', {
        purchase_order_id: membership_transaction_uid,
        purchase_price: total_price,
        purchase_date: date_created,
      });
    // Other types, and a missing one, have no section; callers must cope with undefined.
    default:
      return undefined;
  }
}
