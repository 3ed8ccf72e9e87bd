import * as branches from './branches';
import * as events from './events';
import * as guests from './guests';
import * as services from './services';

/** What there is to come for, and where. */
export const visitTerms = { ...events.terms, ...services.terms, ...branches.terms, ...guests.terms };
export const visitPosts = { ...events.posts, ...services.posts, ...branches.posts, ...guests.posts };
