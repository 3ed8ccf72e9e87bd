import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { ContentPost, ContentTerm, Id } from '@core/data/records';
import { PagedAnswer } from '@core/pages/paged-list-page';

/** A post as the search finds it, with the term that it belongs to. */
export interface FoundPost extends ContentPost {
  is_post_lang?: boolean | number;
  term_id: Id;
  term?: ContentTerm;
  date_created?: string;
}

export interface SearchAnswer extends PagedAnswer {
  posts: FoundPost[];
  /** How many there are on all pages. */
  post_count: number;
}

/** Searches all content of the client app. */
@Injectable({ providedIn: 'root' })
export class FuncSearchInApp {
  private readonly services = inject(ApiService);

  load(query: string, user_id?: Id, lang = 'english', page?: number): Promise<SearchAnswer> {
    return this.services.getWithToken('search_in_app', { query, user_id, lang, page });
  }
}
