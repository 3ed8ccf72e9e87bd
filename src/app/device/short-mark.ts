/** A short mark that tells long texts apart: addresses, say, of which many end in the same name. */
export function shortMark(text: string): string {
  let mark = 0;
  for (const sign of text) mark = (Math.imul(mark, 31) + sign.codePointAt(0)!) | 0;
  return (mark >>> 0).toString(36);
}
