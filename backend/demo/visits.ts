import * as bookings from './bookings';
import * as branches from './branches';
import * as events from './events';
import * as services from './services';

/** What there is to come for, and where. */
export const visitTerms = { ...events.terms, ...bookings.terms, ...services.terms, ...branches.terms };
export const visitPosts = { ...events.posts, ...bookings.posts, ...services.posts, ...branches.posts };
