/*
 * Pages through a user's notices, eight at a time.
 */
import { Call, Route } from '../wire/call';
import { pageOf } from '../wire/paging';

/** What the client app has told its users so far, newest first. */
export const noticeRoutes: Route[] = [
  { name: 'get_content', at: 'GET /v1/notification/:appId', token: 'bearer', answer: getNotices },
];

function getNotices({ client, query }: Call) {
  // A notice without user_id is for everyone. Otherwise the ids are compared as text, since the
  // query holds text.
  const notices = client.notices.filter(({ user_id }) => !user_id || String(user_id) === query.user_id);
  const { entries, ...paging } = pageOf(notices, query.page, 8);
  return {
    notifications: {
      data: entries.map(({ title, date_created, message }) => ({ title, date_created, message })),
    },
    ...paging,
  };
}
