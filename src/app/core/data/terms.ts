import { parseJson } from './json';
import { getMetaArray } from './meta';
import { ContentPost, ContentTerm, Id, LocalizedText, MetaEntry, TermResponse } from './records';

/** The title that the meta `lang_title` holds for the language, or else the plain one. */
export function localTitle(meta: MetaEntry[] | null | undefined, title: string, language: string): string {
  const titles = getMetaArray(meta, 'lang_title').map(
    (entry) => parseJson<LocalizedText>(entry.value)?.[language],
  );
  return titles.findLast(Boolean) ?? title;
}

/** The id that a term opens: a term that stands for a single post opens that post. */
export function idToOpen(term: ContentTerm, posts: Record<string, ContentPost> | null | undefined): Id {
  return (term.content_type_id === 3 && posts?.[term.id]?.id) || term.id;
}

/** The title of the term that an answer is about. */
export function titleOfTerm(answer: TermResponse | undefined, language: string | undefined): string {
  return localTitle(answer?.term_meta, answer?.term?.title ?? '', language ?? '');
}
