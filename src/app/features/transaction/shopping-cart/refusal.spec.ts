/*
 * Checks which reason refusalOf gives when several could apply, and that it gives none when the
 * result holds no reason.
 */
import { TransactionResult } from '@core/shop/cart-item';
import { Refusal, refusalOf, refusalTexts } from './refusal';

/**
 * The default wordings serve as the client's texts, so the expected messages follow a change of
 * those defaults where they are built from this record.
 */
const texts = Object.fromEntries(Object.entries(refusalTexts).map(([key, [text]]) => [key, text])) as Record<
  keyof typeof refusalTexts,
  string
>;
const tea = { id: 5, title: 'Tea' };

it.each<[string, Partial<TransactionResult>, Partial<Refusal> | undefined]>([
  [
    'what is gone and what is limited, before anything else',
    { unavailable_product: [tea], limited_product: [{ id: 6, title: 'Rum' }], time_has_passed: true },
    {
      message: `${texts.alert_unavailable_product_content_info}\nUnavailable items:\n- Tea\nLimited per customer:\n- Rum`,
      remove: [5, 6],
    },
  ],
  [
    'a time that is over, though the lists are there',
    { unavailable_product: [], limited_product: [], time_has_passed: true, product_service: 'Haircut' },
    { message: 'Booking time has passed, please remove "Haircut"' },
  ],
  ['too little to pay online', { vtMinimumTransValue: false }, { header: 'Checkout' }],
  [
    'its own words',
    { exceeds_the_limit: true, message: 'Too many' },
    { header: 'Error Checkout', message: 'Too many' },
  ],
  ['nothing', { vtMinimumTransValue: true, time_has_passed: false }, undefined],
])('a refused order says %s', (_, result, refusal) => {
  // A row names just the fields that matter to it and is joined to a failed result. The row
  // without a refusal needs its own check, as toMatchObject can't compare with undefined.
  const told = refusalOf({ success: false, ...result }, texts);
  if (refusal) expect(told).toMatchObject(refusal);
  else expect(told).toBeUndefined();
});
