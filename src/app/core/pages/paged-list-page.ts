import { computed, Directive, inject } from '@angular/core';
import type { InfiniteScrollCustomEvent } from '@ionic/angular';
import { OfflineStorage } from '@core/backend/offline-storage';
import { ContentPage } from './content-page';

export interface PagedAnswer {
  has_next?: boolean;
  next_page?: number;
}

/** A content page whose entries arrive one back-end page after another. */
@Directive()
export abstract class PagedListPage<Answer extends PagedAnswer, Entry> extends ContentPage<Answer> {
  private readonly offlineStorage = inject(OfflineStorage);
  /** The request for a further page that is under way. */
  private more?: Promise<void>;
  private longest?: Answer;

  protected abstract entriesOf(answer: Answer): Entry[];
  /** The answer with these entries in place of its own. */
  protected abstract withEntries(answer: Answer, entries: Entry[]): Answer;
  /** Further pages follow by themselves until the screen is full: a short list can't be scrolled for more. */
  readonly fillsScreen: boolean = true;

  readonly details = computed(() => {
    const answer = this.answer();
    return answer ? this.entriesOf(answer) : [];
  });
  readonly has_next = computed(() => this.answer()?.has_next === true);

  /** Adds the next page. Whoever asks while one is under way waits for that one. */
  async loadList(event?: InfiniteScrollCustomEvent): Promise<void> {
    this.more ??= this.loadMore().finally(() => (this.more = undefined));
    await this.more;
    await event?.target.complete();
  }

  /** A reader who has come a long way down keeps the place. */
  protected override followNetwork(isOnline: boolean): void {
    if (this.longest === undefined || this.answer() !== this.longest) super.followNetwork(isOnline);
  }

  private async loadMore(): Promise<void> {
    const shown = this.answer();
    if (!shown?.has_next) return;
    try {
      const next = await this.request({ ...(await this.params()), page: shown.next_page });
      // A list that has been loaded anew in the meantime goes on from its own first page.
      if (this.answer() !== shown) return await this.loadMore();
      this.longest = this.withEntries(next, [...this.entriesOf(shown), ...this.entriesOf(next)]);
      this.answer.set(this.longest);
      void this.saveCopy(this.longest);
    } catch {
      // The request has logged its failure; the next scroll tries again.
    }
  }

  /** The copy holds the whole list that the user has seen. */
  private async saveCopy(answer: Answer): Promise<void> {
    const key = this.copyKey();
    const owner = this.owner(await this.params());
    if (key !== undefined) await this.offlineStorage.saveCurrentState(key, answer, owner);
  }
}
