/** The language that the pet owners' edition has words of its own for. No other name is French here. */
export function isFrench(language: string | undefined): boolean {
  return language === 'Français';
}
