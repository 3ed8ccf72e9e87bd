/*
 * Stores what users submit under a post and hands it back as a list or singly, and also answers
 * the barcode and phone code lookups that forms make. Submissions live in client.user_posts: keep
 * appends to that list, and the two reading handlers search it. Posts are resolved through
 * findPost, whose result then serves as the key into client.posts. The values travel from the JSON
 * text in body.meta into the stored record and are later spread flat into the answers.
 */
import { parseList } from '../../src/app/core/data/json';
import type { CustomFormField } from '../../src/app/core/forms/field';
import { type ClientApp, newId } from '../client/client-app';
import { phoneCodes } from '../shop/phone-codes';
import { parseRecord } from '../wire/body';
import { Call, found, Refusal, Route } from '../wire/call';
import { wirePost } from '../wire/content';
import { findUser } from './accounts';
import { findPost } from './content';

/** What users send in answer to a post (filled-in forms, messages, bookings), and what forms look up. */
export const userPostRoutes: Route[] = [
  { name: 'post_contact', at: 'POST /v1/user-post', token: 'bearer', answer: keep },
  { name: 'get_user_posts', at: 'GET /v1/get-user-posts/:post_id/:user_id', answer: getHistory },
  { name: 'get_detail_user_post', at: 'GET /v1/get-detail-user-post/:user_post_id', answer: getOne },
  { name: 'get_barcode_product', at: 'POST /v1/search-barcode-product', answer: getBarcodeProduct },
  {
    name: 'get_phone_code',
    at: 'GET /v1/get-phone-code',
    answer: ({ query }) => ({ success: true, phone_codes: phoneCodes(query.app_origin) }),
  },
];

/**
 * The post, the user and the company are checked before anything is stored, so a refused request
 * leaves user_posts as it was.
 */
function keep({ client, body }: Call) {
  const post_id = findPost(client, String(body.post_id));
  // An empty user_id marks an anonymous submission and skips the lookup.
  const user_id = body.user_id === '' ? undefined : findUser(client, body.user_id).id;
  if (String(body.company_id) !== String(client.app.company_id)) throw new Refusal(422, 'Another client app');

  const isBooking = body.generateBookingNumber === true;
  // A booking needs a known user. This is answered as success: false instead of a thrown Refusal,
  // so the status stays that of a normal answer, and no id is drawn for it.
  if (isBooking && !user_id) return { success: false };

  const id = newId(client);
  const values = parseRecord(String(body.meta ?? '{}'));
  // The number is built from the record's own id, so id 57 gives KLB-57. Other submissions keep
  // booking undefined, which leaves booking_number out of the JSON.
  const booking = isBooking ? { booking_number: `KLB-${id}`, booking_status: 'placed' } : undefined;
  client.user_posts.push({ id, post_id, user_id, content: String(body.content ?? ''), values, booking });
  return { success: true, booking_number: booking?.booking_number };
}

/** The newest first. A row is cut short when the form has more than five fields. */
function getHistory({ client, params }: Call) {
  const post_id = findPost(client, params.post_id);
  // Ids in the address are strings, so the stored user_id is turned into one before comparing,
  // while post_id has already been resolved by findPost.
  const own = client.user_posts.filter(
    (one) => one.post_id === post_id && String(one.user_id) === params.user_id,
  );
  // toReversed copies, so the stored order of arrival stays intact. The values are spread after
  // user_post_id, so a form field of that name would win. Five fields give show_more false, six
  // give true.
  return {
    success: true,
    data: own.toReversed().map(({ id, values }) => ({ user_post_id: id, ...values })),
    show_more: fieldsOf(client, post_id).length > 5,
  };
}

function getOne({ client, params, lang }: Call) {
  const { post_id, values, replies } = found(
    client.user_posts.find(({ id }) => String(id) === params.user_post_id),
    'submission',
  );
  // Here the values come first, so post, custom_form_fields and content_reply_to win over form
  // fields with the same names.
  return {
    success: true,
    data: {
      ...values,
      post: wirePost(client, post_id, lang),
      custom_form_fields: client.posts[post_id].meta?.custom_form_fields,
      content_reply_to: replies ?? [],
    },
  };
}

function getBarcodeProduct({ client, body }: Call) {
  const { barcode_products } = client.posts[findPost(client, String(body.post_id))];
  // Products are grouped by the key of the form field that asks. A post without products, or a key
  // without an entry, gives an empty list and so success: false.
  const products = (barcode_products as BarcodeProducts | undefined)?.[String(body.field_key)] ?? [];
  const data = products.find(({ sku }) => sku === body.sku);
  return data ? { success: true, data } : { success: false };
}

function fieldsOf(client: ClientApp, post_id: number): CustomFormField[] {
  return parseList(client.posts[post_id].meta?.custom_form_fields);
}

type BarcodeProducts = Record<string, { name: string; sku: string }[]>;
