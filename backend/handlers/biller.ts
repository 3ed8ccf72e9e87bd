/*
 * Sells the biller's products and bills, and shows users what they ordered. The catalogue routes
 * filter `client.biller`; an inquiry tells what a bill still costs; an order is checked against
 * the same catalogue and the same dues before it is added to `client.orders`. That list is shared
 * state: settled orders in it are what marks a bill as paid, and the list and detail routes read
 * it back. An order carries the request body along, because later steps take the customer, the
 * code and the payment type from there.
 */
import type { BillerRecord } from '../client/biller';
import { type ClientApp, newId } from '../client/client-app';
import type { OrderRecord } from '../client/orders';
import { Call, Route } from '../wire/call';
import { pageOf } from '../wire/paging';
import { findUser } from './accounts';
import { findOrder, paymentPage } from './payments';

/** Bills, top-ups and phone credit. */
export const billerRoutes: Route[] = [
  {
    name: 'get_types_ppob',
    at: 'GET /v1/rajabiller/get-types',
    token: 'bearer',
    // Query values arrive as text, hence the conversion; a query without a category gets an empty
    // list.
    answer: ({ client, query }) =>
      listed(client.biller.types.filter(({ category }) => String(category) === query.category)),
  },
  {
    name: 'get_product_group_ppob',
    at: 'GET /v1/rajabiller/get-product-group',
    token: 'bearer',
    answer: ({ client, query }) =>
      listed(client.biller.groups.filter(({ type }) => String(type) === query.type)),
  },
  {
    name: 'get_product_ppob',
    at: 'GET /v1/rajabiller/get-product',
    token: 'bearer',
    answer: ({ client, query }) => listed(productsOf(client, query.product_group_id)),
  },
  {
    name: 'get_pulsa_by_operator',
    at: 'GET /v1/rajabiller/get-pulsa-by-operator',
    token: 'bearer',
    // Groups of phone credit are named by a word and the operator, so operator "abc" looks up
    // "pulsa abc" and "data_paket abc".
    answer: ({ client, query: { operator } }) => ({
      pulsa: productsOf(client, `pulsa ${operator}`),
      data_paket: productsOf(client, `data_paket ${operator}`),
    }),
  },
  { name: 'inquiry_ppob', at: 'POST /v1/rajabiller/inquiry', token: 'body', answer: inquire },
  {
    name: 'post_ppob_transaction',
    at: 'POST /v1/rajabiller/create-ppob-transaction',
    token: 'body',
    answer: takeOrder,
  },
  {
    name: 'get_ppob_transaction_list',
    at: 'GET /v1/rajabiller/ppob-transaction-list',
    token: 'bearer',
    answer: ({ client, query }) => {
      const user = findUser(client, query.user_id);
      // `bought` tells biller orders from the others in the shared list. The filter makes a new
      // array, so reversing it for newest first leaves `client.orders` in its order.
      const own = client.orders.filter(({ user_id, bought }) => bought && user_id === user.id).reverse();
      const { entries, ...paging } = pageOf(own, query.page);
      return { transactions: entries.map((order) => wireOrder(client, order)), ...paging };
    },
  },
  {
    name: 'get_ppob_transaction_detail',
    at: 'GET /v1/rajabiller/ppob-transaction-detail/:id',
    token: 'bearer',
    answer: ({ client, params }) => ({ trans_master: wireOrder(client, findOrder(client, params.id)) }),
  },
];

function listed<T>(data: T[]) {
  return { success: true, data };
}

function productsOf({ biller }: ClientApp, group: string): BillerRecord['products'] {
  return biller.products.filter((product) => product.group === group);
}

/** What is still to be paid; nothing for a number that the biller doesn't know. */
function dueOf({ biller, orders }: ClientApp, customer_id: unknown, code: unknown): number | undefined {
  const bill = biller.bills.find((bill) => bill.customer_id === customer_id && bill.code === code);
  // The bill itself is never marked as paid. One settled order for the same customer and code is
  // enough, while a pending one leaves the amount due.
  const isPaid = orders.some(
    ({ status, body }) =>
      status === 'Settlement' && body.customer_id === customer_id && body.client_product_code === code,
  );
  // Three outcomes matter to callers: undefined for an unknown bill, 0 for a paid one, otherwise
  // the amount due.
  return bill && (isPaid ? 0 : bill.due);
}

function inquire({ client, body }: Call) {
  const due = dueOf(client, body.customer_id, body.product_code);
  // Compared with undefined rather than tested for falsiness, because 0 is a valid answer: a bill
  // that is already paid.
  if (due === undefined) return { success: false };
  return {
    success: true,
    response: { SALDO_TERPOTONG: String(due), KET: due ? '' : 'This bill is paid already' },
  };
}

function takeOrder({ client, body }: Call) {
  const user = findUser(client, body.user_id);
  const bought = findPurchase(client, body);
  // Everything is checked before an id is drawn or an order is stored, so a refusal leaves no
  // trace of an order.
  if (!bought || !['manual', 'vt'].includes(String(body.payment_type))) {
    return { success: false, message: 'The biller does not know this, or wants another amount for it.' };
  }
  const id = newId(client);
  const order_id = `PPOB-${id}`;
  // The order keeps its total in a field of its own; the product's type and name stay together in
  // `bought`, which also marks it as a biller order.
  const { total, ...rest } = bought;
  client.orders.push({
    id,
    order_id,
    user_id: user.id,
    date_created: new Date().toISOString(),
    status: 'Pending',
    total,
    body,
    bought: rest,
  });
  return {
    success: true,
    message: 'We have your order, and will pass it on as soon as it is paid.',
    transaction: { id, order_id, payment_type: body.payment_type },
    payment_url: paymentPage(client, id),
  };
}

/** A product at its price, or a bill at what is due. */
function findPurchase(client: ClientApp, body: Call['body']) {
  const { client_product_id, client_product_code, customer_id, nominal } = body;
  const { groups, products } = client.biller;
  // "50,000" becomes 50000. A missing amount stays undefined, so it can be told from a wrong one;
  // text that is no number becomes NaN and equals no price.
  const amount = nominal === undefined ? undefined : Number(String(nominal).replaceAll(',', ''));
  // A product code in the request means a bill; without it, the request is for a product at a
  // fixed price.
  if (client_product_code !== undefined) {
    const total = dueOf(client, customer_id, client_product_code);
    // A bill may be sold under a product or a group, and both id and code must belong to the same
    // entry.
    const sold = [...products, ...groups].find(
      ({ id, code }) => id === client_product_id && code === client_product_code,
    );
    // The amount is required here and must be exactly what is due. A total of 0 is falsy, so a
    // paid bill can't be ordered again.
    return total && sold && amount === total
      ? { total, product_type: 'MONTHLY BILL', product_name: sold.name }
      : undefined;
  }
  const product = products.find(({ id }) => id === client_product_id);
  // The amount is optional for a product, but if given it must equal the price without the fee.
  // With a price of 50000 and a fee of 2500, "50,000" is accepted and the total becomes 52500.
  if (!product?.price || (amount !== undefined && amount !== product.price)) return undefined;
  const kind = groups.find(({ product_group_id }) => String(product_group_id) === product.group);
  return {
    total: product.price + (product.admin_fee ?? 0),
    product_type: (kind?.name ?? (product.group === '1' ? 'Electricity' : 'Phone credit')).toUpperCase(),
    product_name: product.name,
  };
}

function wireOrder(client: ClientApp, order: OrderRecord) {
  // The date is cut to minutes, so 2031-03-05T08:30:12.000Z goes out as "2031-03-05 08:30".
  // `bought` is spread last and adds the product's type and name.
  const { id, order_id, date_created, total, body, later, bought } = order;
  return {
    id,
    order_id,
    amount: total,
    price: total,
    status: order.status.toLowerCase(),
    payment_type: body.payment_type,
    payment_url: paymentPage(client, id),
    transfer_receipt: later?.receipt ?? '',
    customer_id: body.customer_id,
    date_created: date_created.slice(0, 16).replace('T', ' '),
    name: body.name,
    ...bought,
  };
}
