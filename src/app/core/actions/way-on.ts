import { ActionRequest } from './actions';

/** Where the user goes on from the page of something that now lies in the cart. */
export function wayOn(next: 'more' | 'checkout'): ActionRequest {
  return next === 'more'
    ? { action: 'pop_page', data: undefined }
    : { action: 'push_page', data: { url: 'shopping-cart' } };
}
