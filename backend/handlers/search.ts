/*
 * Searches the posts for a text, in the language of the request. It first pairs each post that a
 * term lists with one term, then ranks matches in the title before those in summary or content,
 * and cuts a page from the joined list. Posts in no term are not found.
 */
import type { Id } from '../../src/app/core/data/records';
import type { ClientApp } from '../client/client-app';
import type { PostRecord } from '../client/content';
import { inLanguage } from '../client/texts';
import { Call, Route } from '../wire/call';
import { wirePost, wireTerm } from '../wire/content';
import { pageOf } from '../wire/paging';

export const searchRoutes: Route[] = [
  { name: 'search_in_app', at: 'GET /v1/app/search', token: 'bearer', answer: search },
];

/** Every post that its term leads to and that holds the text; those that name it in their title come first. */
function search({ client, query, lang }: Call) {
  const text = (query.q ?? '').toLowerCase();
  const all = postsWithTerms(client);
  const inTitle = all.filter(([id]) => titleOf(client.posts[id], lang).includes(text));
  // Includes compares the rows by identity, which works because both filters draw on the same
  // array; a post found by its title is thus not listed twice.
  const inText = all.filter(
    (row) => !inTitle.includes(row) && wordsOf(client.posts[row[0]], lang).includes(text),
  );
  const hits = [...inTitle, ...inText];
  const { entries, ...paging } = pageOf(hits, query.page);
  return {
    posts: entries.map(([id, term]) => wireHit(client, id, term, lang)),
    post_count: hits.length,
    ...paging,
  };
}

/** A post that stands in several lists is found in the first. */
function postsWithTerms(client: ClientApp): [post: Id, term: Id][] {
  const terms = new Map<Id, Id>();
  for (const [term, { posts = [], single_post }] of Object.entries(client.terms)) {
    for (const id of single_post === undefined ? posts : [...posts, single_post]) {
      // The first term to claim a post keeps it; a term's single_post is tried after its posts.
      if (!terms.has(id)) terms.set(id, term);
    }
  }
  return [...terms];
}

const titleOf = ({ title }: PostRecord, lang: string) => inLanguage(title, lang).toLowerCase();

function wordsOf({ summary, content }: PostRecord, lang: string): string {
  const markup = `${inLanguage(summary, lang)} ${inLanguage(content, lang)}`;
  // A space in place of each tag keeps neighbouring words apart, and tag names are not searched.
  return markup.replace(/<[^>]*>/g, ' ').toLowerCase();
}

function wireHit(client: ClientApp, id: Id, term: Id, lang: string) {
  // Without a post_id the post's own id fills both fields and is_post_lang is 0.
  const { post_id, ...post } = wirePost(client, id, lang);
  return {
    id: post.id,
    post_id: post_id ?? post.id,
    is_post_lang: post_id === undefined ? 0 : 1,
    title: post.title,
    summary: post.summary,
    date_created: post.published_date ?? '',
    post_template: post.post_template,
    term_id: Number(term),
    term: { ...wireTerm(client, term), title: inLanguage(client.terms[term].title, lang) },
  };
}
