import * as branches from './branches';
import * as events from './events';
import * as reservations from './reservations';
import * as services from './services';

/** What there is to come for, and where. */
export const visitTerms = { ...events.terms, ...reservations.terms, ...services.terms, ...branches.terms };
export const visitPosts = { ...events.posts, ...reservations.posts, ...services.posts, ...branches.posts };
