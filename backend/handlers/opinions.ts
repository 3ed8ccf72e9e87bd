/*
 * Reads, adds and changes comments, and takes likes and votes. All of them are kept on the post
 * itself, in lists created on first use. New comments go to the front of their list, so the first
 * page starts with the latest, while the other two lists take a user once. Whatever adds an entry
 * finds its post and user through postAndUser.
 */
import { type ClientApp, newId } from '../client/client-app';
import { words } from '../client/texts';
import { Call, found, Refusal, Route } from '../wire/call';
import { pageOf } from '../wire/paging';
import { findUser } from './accounts';
import { findPost } from './content';

/** Comments, which some pages call testimonials, likes and votes. */
export const opinionRoutes: Route[] = [
  { name: 'get_content', at: 'GET /v1/get-post-comments/:id', token: 'bearer', answer: getComments },
  {
    name: 'get_content',
    at: 'GET /v1/comment/:id',
    token: 'bearer',
    answer: ({ client, params }) => findComment(client, params.id),
  },
  { name: 'post_testimonial', at: 'POST /v1/comments', token: 'bearer', answer: comment },
  { name: 'edit_testimonial', at: 'POST /v1/comment/:id', answer: changeComment },
  { name: 'post_like', at: 'POST /v1/likes', token: 'bearer', answer: like },
  { name: 'post_vote', at: 'POST /v1/votes', token: 'bearer', answer: vote },
];

function getComments({ client, params, query }: Call) {
  const { comment = [], feature_type } = client.posts[findPost(client, params.id)];
  const { entries, ...paging } = pageOf(comment, query.page);
  const title =
    feature_type === 'testimonial-1'
      ? words('Testimonials', 'Testimoni', 'Témoignages')
      : { English: 'Comments', ...words('Comments', 'Komentar', 'Commentaires') };
  return { title, comments: entries, ...paging };
}

/**
 * The request names only the comment, so all posts are searched; this needs comment ids that are
 * unique across posts.
 */
function findComment({ posts }: ClientApp, id: string) {
  const comments = Object.values(posts).flatMap(({ comment = [] }) => comment);
  return found(
    comments.find((one) => String(one.id) === id),
    'comment',
  );
}

/** The request doesn't say whose it is. At least, the writer has to be signed in somewhere. */
function changeComment({ client, params, text }: Call) {
  const comment = findComment(client, params.id);
  const writer = client.users.find(({ id }) => id === comment.user_id);
  // A device_id on the writer counts as being signed in. Blank text is refused too, so a comment
  // can't be emptied this way.
  if (!writer?.device_id || !text.trim()) return { success: false };
  comment.content = text.trim();
  return { success: true };
}

function comment(call: Call) {
  const { post, user } = postAndUser(call);
  const content = String(call.body.content ?? '').trim();
  // Nothing is stored for blank content or for a post whose comment_status is off.
  if (!content || !post.comment_status) return { success: false };
  post.comment ??= [];
  post.comment.unshift({
    id: newId(call.client),
    author: user.username,
    content,
    date_created: new Date().toISOString().slice(0, 10),
    user_id: user.id,
  });
  return { success: true };
}

function like(call: Call) {
  const { post, user } = postAndUser(call);
  // ??= puts a new list on the post before addOnce pushes to it, so the entry isn't lost. A second
  // like changes nothing and answers success false.
  return { success: addOnce((post.like ??= []), user.id) };
}

function vote(call: Call) {
  const { post, user } = postAndUser(call);
  // A post without voting is refused with an error status, unlike a repeated vote, which answers
  // success false.
  if (!post.meta?.is_vote_enabled) throw new Refusal(422, 'This post takes no votes');
  return { success: addOnce((post.vote ??= []), user.id) };
}

function postAndUser({ client, body }: Call) {
  const post = client.posts[findPost(client, String(body.post_id))];
  return { post, user: findUser(client, body.user_id) };
}

function addOnce(list: { user_id: unknown }[], user_id: number): boolean {
  if (list.some((entry) => entry.user_id === user_id)) return false;
  list.push({ user_id });
  return true;
}
