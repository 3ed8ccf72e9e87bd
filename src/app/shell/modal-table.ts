import { Type } from '@angular/core';

/** The pages that open as modals, by the name of their route or of their own. */
// prettier-ignore
export const modals: Record<string, () => Promise<{ default: Type<unknown> }>> = {
  'image-only': () => import('@features/gallery/image-only/image-only.page'),
};
