/*
 * Lets buyers complain about delivered orders, follow their complaints and discuss them. A
 * complaint is added to `client.complaints` and sets its order to "Complained"; discussion
 * messages are then added to the complaint itself. It stores only the ids of its order and its
 * solution, so the answers look up the buyer, the problem and the solution anew. Changing
 * `client.problems` therefore changes how old complaints read.
 */
import type { LocalizedText } from '../../src/app/core/data/records';
import { type ClientApp, newId } from '../client/client-app';
import type { ComplaintRecord } from '../client/complaints';
import { findOffer } from '../shop/offers';
import { Call, found, Route } from '../wire/call';
import { findUser } from './accounts';
import { findOrder, setStatus } from './payments';
import { inWords } from './transactions';

/** What buyers have to say about what they got. */
export const complaintRoutes: Route[] = [
  {
    name: 'get_complain_problem',
    at: 'GET /v1/get-complain-problem-list/:appId',
    token: 'bearer',
    answer: ({ client }) => ({ result: 'success', problem_list: client.problems.map(wireText) }),
  },
  {
    name: 'get_complain_solution',
    at: 'GET /v1/get-complain-solution-list/:appId/:id',
    token: 'bearer',
    answer: ({ client, params }) => {
      const problem = client.problems.find(({ id }) => String(id) === params.id);
      // Solutions belong to one problem, so the client first picks a problem and asks for its
      // solutions by that id.
      return { result: 'success', solution_list: found(problem, 'problem').solutions.map(wireText) };
    },
  },
  {
    name: 'submit_transaction_complain',
    at: 'POST /v1/submit-complain/:appId',
    token: 'bearer',
    answer: takeComplaint,
  },
  {
    name: 'get_complaint_list',
    at: 'GET /v1/show-complain-list/:appId/:trans_id',
    token: 'bearer',
    answer: ({ client, params }) => {
      // Complaints point to the order's `id`, not its `order_id`, so the order is looked up first
      // to get the right key.
      const { id } = findOrder(client, params.trans_id);
      const own = client.complaints.filter(({ order_id }) => order_id === id).reverse();
      return { result: 'success', complain_list: own.map((complaint) => wireComplaint(client, complaint)) };
    },
  },
  {
    name: 'get_complaint_detail',
    at: 'GET /v1/show-complain-detail/:appId/:complaint_id',
    token: 'bearer',
    answer: ({ client, params }) => ({
      result: 'success',
      complain: wireComplaint(client, findComplaint(client, params.complaint_id)),
    }),
  },
  {
    name: 'get_discussion_list',
    at: 'GET /v1/view-discussion/:appId/:id',
    token: 'bearer',
    answer: ({ client, params }) => ({
      result: 'success',
      complainDiscussion: wireDiscussion(client, findComplaint(client, params.id)),
    }),
  },
  {
    name: 'submit_complaint_discussion',
    at: 'POST /v1/user-submit-discussion/:appId',
    token: 'body',
    answer: ({ client, body }) => {
      const { order_id, discussion } = findComplaint(client, body.complain_id);
      // The complaint doesn't name its buyer; the order does. Ids are compared as text because the
      // body may carry either form.
      const isBuyer = String(findOrder(client, order_id).user_id) === String(body.company_user_id);
      if (!isBuyer || !body.message) return { result: 'error' };
      const date_created = new Date().toISOString();
      // This adds to the complaint's own array, so the message shows up in the next discussion
      // list. The stored time stays in ISO form, and only the answer puts it in words.
      discussion.push({ tag: 'Customer', message: String(body.message), date_created });
      const submittedDiscussion = { message: body.message, date_created: inWords(date_created) };
      return { result: 'success', submittedDiscussion };
    },
  },
];

function findComplaint({ complaints }: ClientApp, id: unknown): ComplaintRecord {
  return found(
    complaints.find((complaint) => String(complaint.id) === String(id)),
    'complaint',
  );
}

const wireText = ({ id, text }: { id: number; text: LocalizedText }) => ({
  id,
  description: text.english,
  lang_desc: text,
});

/** One at a time, by the order's buyer, about something that lies in the order. */
function takeComplaint({ client, body }: Call) {
  // The request names the order by its public `order_id`, while the new complaint below keeps the
  // inner `id`.
  const order = client.orders.find(({ order_id }) => order_id === body.order_id);
  // "Complained" is allowed too, so a buyer can complain again once the earlier complaint is no
  // longer open.
  const isDelivered = order && ['Delivered', 'Complained'].includes(order.status);
  const isBuyer = String(order?.user_id) === String(body.company_user_id);
  // The order lists offers, but a complaint names a post, so the offers are translated to the ids
  // of their posts before the comparison.
  const lies = String(order?.body.product_ids)
    .split(',')
    .map((id) => String(findOffer(client, id)?.post_id));
  // Only the solution's id is sent, so it is searched across the solutions of all problems;
  // `wireComplaint` finds the problem back from it.
  const solution = client.problems
    .flatMap(({ solutions }) => solutions)
    .find(({ id }) => String(id) === String(body.solution_id));
  // The whole group is optional, so an empty text passes as "no picture". Anything else must be a
  // JPEG data address in base64; a missing field turns into the text "undefined" and is refused.
  const isPicture = /^(data:image\/jpeg;base64,[\w+/=]+)?$/.test(String(body.image_evidence));
  if (!isDelivered || !isBuyer || !lies.includes(String(body.product_id)) || !solution || !isPicture) {
    return { result: 'error' };
  }
  if (!body.complain_message) return { result: 'error' };
  // Checked after the other rules, so "not_finished" tells the buyer that the request was fine but
  // an open complaint on this order stands in the way.
  const isOpen = client.complaints.some(({ order_id, status }) => order_id === order.id && status === 'Open');
  if (isOpen) return { result: 'not_finished' };

  client.complaints.push({
    id: newId(client),
    order_id: order.id,
    solution: solution.id,
    created_at: new Date().toISOString(),
    status: 'Open',
    acceptance: 'Waiting',
    message: String(body.complain_message),
    image_evidence: String(body.image_evidence),
    discussion: [],
  });
  // A repeated complaint finds the status already set and leaves it alone.
  if (order.status !== 'Complained') setStatus(order, 'Complained');
  return { result: 'success' };
}

function wireComplaint({ problems }: ClientApp, complaint: ComplaintRecord) {
  const { id, created_at, status, acceptance, rejection_reason, message, image_evidence } = complaint;
  // Relies on the stored solution still being among the client's problems. If it were removed, the
  // lookup would give undefined and reading its solutions below would throw.
  const problem = problems.find(({ solutions }) => solutions.some((one) => one.id === complaint.solution))!;
  return {
    id,
    code: `CMP-${id}`,
    created_at: inWords(created_at),
    status,
    acceptance,
    rejection_reason,
    complain_problem: wireText(problem),
    complain_solution: wireText(problem.solutions.find((one) => one.id === complaint.solution)!),
    complain_message: message,
    image_evidence: image_evidence || '-',
  };
}

function wireDiscussion(client: ClientApp, { order_id, discussion }: ComplaintRecord) {
  // All customer messages come from the order's one buyer, so the name is looked up once.
  const buyer = findUser(client, findOrder(client, order_id).user_id).username;
  return discussion.map(({ tag, message, date_created, vendor_id, author }) => {
    // Messages with another tag carry their own author; without one, `company_user` goes out as
    // null.
    const username = tag === 'Customer' ? buyer : author;
    return {
      tag,
      message,
      date_created: inWords(date_created),
      vendor: vendor_id === undefined ? null : { name: client.vendors[vendor_id].name },
      company_user: username ? { username } : null,
    };
  });
}
