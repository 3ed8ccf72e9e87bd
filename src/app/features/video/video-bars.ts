import { articleBars, Bar } from '@ui/skeleton';

/** A film with its title and text. */
export const videoBars: Bar[] = [['100%', '65vmin'], ...articleBars.slice(1)];
