/** A name from outside may carry a path along; only its last part counts. Nothing when that names no file. */
export function fileName(text: string): string | undefined {
  const name = text.split(/[/\\]/).at(-1)!.trim();
  return ['', '.', '..'].includes(name) ? undefined : name;
}

/** The name of the file that an address leads to: its value "filename", or else the end of its path. */
export function fileNameIn(address: string): string | undefined {
  const { pathname, search } = new URL(address);
  const named = search.match(/.*[?&]filename=([^&]*)/)?.[1];
  return fileName(decoded(named ?? pathname.split('/').at(-1)!));
}

/** A text out of an address, as people read it. */
export function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text; // with a bare percent sign
  }
}
