/*
 * Gathers the terms and the posts of six areas into one collection of each. A new area joins both
 * by being added to `areas`, and so has to export `terms` as well as `posts`.
 */
import type { PostRecord, TermRecord } from '../client/content';
import * as bookings from './bookings';
import * as branches from './branches';
import * as events from './events';
import * as guests from './guests';
import { joined } from './joined';
import * as reservations from './reservations';
import * as services from './services';

/** What there is to come for, and where. */
const areas = [events, reservations, bookings, services, branches, guests];
export const visitTerms = joined<TermRecord>(...areas.map(({ terms }) => terms));
export const visitPosts = joined<PostRecord>(...areas.map(({ posts }) => posts));
