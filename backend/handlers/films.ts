/*
 * Gives the address of a post's private_film, or a failed result when the post has none.
 */
import type { Route } from '../wire/call';
import { findPost } from './content';

export const filmRoutes: Route[] = [
  {
    name: 'get_private_data',
    at: 'GET /v1/get-private-data/:post_id',
    answer({ client, params }) {
      const url = client.posts[findPost(client, params.post_id)].private_film;
      return url ? { result: 'success', url } : { result: 'failed' };
    },
  },
];
