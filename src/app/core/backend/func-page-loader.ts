import { inject, Injectable } from '@angular/core';
import { LanguageProvider } from '@core/client/language-provider';
import { Id } from '@core/data/records';
import { ApiService } from './api-service';
import type { contentPaths } from './api-urls';

/** The kinds of content that the back-end has. */
export type PageType = keyof typeof contentPaths;

/** What a page may add to its request. Empty values are not sent. */
export interface ContentParams {
  /** Content that depends on the signed-in user. */
  user_id?: Id;
  /** Asks whether this user has sent the post's form before. */
  user_posts_user_id?: Id;
  order_by?: string;
  page?: number;
  category?: string;
  search?: string;
  hotel_room_date?: string;
  night_of_stay?: number;
  room_qty?: number;
  guest_count?: number;
  vendor_id?: Id;
  userLat?: number;
  userLng?: number;
  have_scan_barcode?: boolean;
}

/** Fetches the content of a page in the current language. */
@Injectable({ providedIn: 'root' })
export class FuncPageLoader {
  private readonly services = inject(ApiService);
  private readonly languageProvider = inject(LanguageProvider);

  async load<T>(id: Id, type: PageType, params: ContentParams = {}): Promise<T> {
    const token = await this.services.getToken();
    const lang = await this.languageProvider.getDefaultLanguage();
    return this.services.get<T>('get_content', { ...params, id, type, lang, token });
  }
}
