/** The language that the pet owners' edition has words of its own for. No other name is French here. */
export function isFrench(language: string | undefined): boolean {
  return language === 'Français';
}

/** A name in the reader's language. Where that one is empty, the other has to do. */
export function inEither(isFrench: boolean, french?: string | null, english?: string | null): string {
  return (isFrench ? french || english : english || french) ?? '';
}
