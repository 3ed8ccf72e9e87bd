import { footerOf, isGuestOrder, isRefundRequested, OrderFooter, TransactionDetail } from './order';

const order = (
  trans_status: string,
  payment_type: string,
  metas: Record<string, string> = {},
  more: Partial<TransactionDetail['trans_master']> = {},
): TransactionDetail => ({
  trans_master: { id: 7, order_id: 'A-7', trans_status, payment_type, ...more },
  trans_meta: Object.entries(metas).map(([key, value]) => ({ key, value })),
});

describe('An order', () => {
  it.each<[string, string, Record<string, string>, OrderFooter | undefined]>([
    ['Pending', 'manual', {}, 'transfer'],
    ['Expired', 'manual', {}, 'transfer'],
    ['Success', 'manual', {}, undefined],
    ['Pending', 'cod', { wishlist: '1' }, 'contribute'],
    ['Cancelled', 'cod', { wishlist: '1' }, undefined],
    ['Pending', 'cod', { wishlist: '0' }, undefined],
    ['Pending', 'paypal', {}, 'pay'],
    ['Pending', 'loyalty', {}, undefined],
    ['pending', 'vt', {}, undefined],
    ['Declined', 'global_payment', {}, 'pay'],
    ['Declined', 'vt', {}, undefined],
    ['Settlement', 'dana', {}, 'refund'],
    ['Settlement', 'dana', { dana_refund_status: 'requested' }, 'refund requested'],
    ['Settlement', 'vt', {}, undefined],
  ])('that is "%s" and paid by "%s" (%o) offers: %s', (status, type, metas, footer) => {
    const one = order(status, type, metas);
    expect(footerOf(one, isRefundRequested(one, false))).toBe(footer);
  });

  it('knows of its refund better than whoever has asked for it', () => {
    expect(isRefundRequested(order('Settlement', 'dana'), true)).toBe(true);
    expect(isRefundRequested(order('Settlement', 'dana', { dana_refund_status: 'refused' }), true)).toBe(
      false,
    );
  });

  it.each([
    [1, true],
    ['1', true],
    ['YES', true],
    [0, false],
    ['0', false],
    ['', false],
    [null, false],
    [undefined, false],
  ])('with the guest mark %j is a guest’s: %s', (is_guest_checkout, isGuest) => {
    expect(isGuestOrder(order('Pending', 'vt', {}, { is_guest_checkout }))).toBe(isGuest);
  });
});
