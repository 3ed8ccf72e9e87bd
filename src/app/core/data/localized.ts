import { toText } from './json';
import { LocalizedText } from './records';

/** A text of the client's, with whatever translations it has. */
export interface Described {
  description?: string | null;
  lang_desc?: LocalizedText | null;
}

/** The text in this language, or else as the client first wrote it. */
export function localized(record: Described | null | undefined, language = 'english'): string {
  return toText(record?.lang_desc?.[language]) || toText(record?.description) || '';
}
