import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { toList, toText } from '@core/data/json';
import { Id } from '@core/data/records';
import { VeltoCategory } from '@core/navigation/hand-over';

/** Something that the shops of the pet owners' edition have. */
export interface VeltoItem {
  id_item: Id;
  name_fr?: string;
  name_en?: string;
  brand?: string | null;
  images?: string[];
  prices?: { prix?: number | string }[];
  categories?: Pick<VeltoCategory, 'label_fr' | 'label_en'>[];
  /** Markup */
  desc_fr?: string;
  desc_en?: string;
  /** How many there are, by place */
  stocks?: { name?: string; qty?: number | string }[];
}

/** The price as it is written, in dollars; nobody has worked one out for everything. */
export function priceOf({ prices }: Pick<VeltoItem, 'prices'>): string | undefined {
  return toText(toList(prices)[0]?.prix);
}

/** The category of this number, however deep it lies. */
export function findCategory(categories: VeltoCategory[], id: Id): VeltoCategory | undefined {
  for (const category of categories) {
    const isIt = String(category.id_category) === String(id);
    const found = isIt ? category : findCategory(toList(category.childs), id);
    if (found) return found;
  }
  return undefined;
}

@Injectable({ providedIn: 'root' })
export class VeltoCatalogue {
  private readonly services = inject(ApiService);

  /** Nothing when the server has said nothing of them. */
  async getCategories(): Promise<VeltoCategory[] | undefined> {
    const answer = await this.services.get<VeltoCategory[] | VeltoCategory | null>('get_category_list_velto');
    return answer ? toList([answer].flat()) : undefined;
  }
}
