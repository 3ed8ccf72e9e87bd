import type { Id } from '../../src/app/core/records';
import type { PostRecord, TermRecord } from '../client-record';

export const terms: Record<Id, TermRecord> = {};

export const posts: Record<Id, PostRecord> = {};
