import type { PostRecord } from '../client/content';

/** Paragraphs of an article; a piece that begins with a tag stands as it is. */
export function prose(...pieces: string[]): string {
  return pieces.map((piece) => (piece.startsWith('<') ? piece : `<p>${piece}</p>`)).join('\n');
}

/** Comments, newest first: who, when, what. */
export function comments(...entries: [string, string, string][]): PostRecord['comment'] {
  return entries.map(([author, date_created, content], index) => ({
    id: 7000 + index,
    author,
    date_created,
    content,
    user_id: 700 + index,
  }));
}

/** Likes or votes of as many people. */
export function people(count: number): { user_id: number }[] {
  return Array.from({ length: count }, (_, index) => ({ user_id: 800 + index }));
}
