import { computed, Directive } from '@angular/core';
import type { InfiniteScrollCustomEvent } from '@ionic/angular';
import { toList } from '@core/data/json';
import { Id } from '@core/data/records';
import { ContentPage } from './content-page';

export interface PagedAnswer {
  has_next?: boolean;
  next_page?: number;
}

/** A content page whose entries arrive one back-end page after another. */
@Directive()
export abstract class PagedListPage<Answer extends PagedAnswer, Entry> extends ContentPage<Answer> {
  /** The request for a further page that is under way. */
  private more?: Promise<void>;
  private isMoreMissing = false;
  /** The first page that the shown list has grown from. */
  private root?: Answer;

  /** The entries stand in the last of the members that the answer is about. */
  protected entriesOf(answer: Answer): Entry[] {
    return toList(answer[this.about[this.about.length - 1]] as Entry[]);
  }

  /** The answer with these entries in place of its own. */
  protected withEntries(answer: Answer, entries: Entry[]): Answer {
    return { ...answer, [this.about[this.about.length - 1]]: entries };
  }

  /** Further pages follow by themselves until the screen is full: a short list can't be scrolled for more. */
  readonly fillsScreen: boolean = true;

  /** An empty page changes nothing here, so that a list doesn't go on asking for the next one by itself. */
  readonly details = computed(
    () => {
      const answer = this.answer();
      return answer ? this.entriesOf(answer) : [];
    },
    {
      equal: (before, after) =>
        before.length === after.length && before.every((one, at) => one === after[at]),
    },
  );
  readonly has_next = computed(() => this.answer()?.has_next === true);

  /** Whether the reader sees the beginning of the list. Whoever draws it tells. */
  isAtStart = true;

  /** Adds the next page. Whoever asks while one is under way waits for that one. */
  async loadList(event?: InfiniteScrollCustomEvent): Promise<void> {
    this.more ??= this.loadMore().finally(() => (this.more = undefined));
    await this.more;
    await event?.target.complete();
  }

  protected override async followNetwork(isOnline: boolean): Promise<void> {
    await super.followNetwork(isOnline);
    if (isOnline && this.isMoreMissing) await this.loadList();
  }

  protected override take(first: Answer): void {
    this.root = first;
    super.take(first);
  }

  /**
   * At its start, a list begins anew, and so does one that has arrived whole. Else a reader who has gone further
   * keeps the place, among renewed entries.
   */
  protected override update(first: Answer): void {
    const shown = this.answer();
    if (!shown || this.isAtStart || !first.has_next) return this.take(first);
    const renewed = new Map(this.entriesOf(first).map((entry) => [keyOf(entry), entry]));
    const entries = this.entriesOf(shown).map((entry) => renewed.get(keyOf(entry)) ?? entry);
    const { has_next, next_page } = shown;
    this.keep(this.withEntries({ ...first, has_next, next_page }, entries));
  }

  private async loadMore(): Promise<void> {
    const { root } = this;
    const { has_next, next_page } = this.answer() ?? {};
    if (!has_next) return;
    try {
      const params = { ...(await this.params()), page: next_page };
      const next = await this.savedAnswers.getLive({
        request: () => this.request(params),
        about: this.about,
      });
      const shown = this.answer();
      // A list that has begun anew in the meantime goes on from its own first page.
      if (!shown || this.root !== root) return await this.loadMore();
      // What was added on top since has pushed entries on to this page that are shown already.
      const known = new Set(this.entriesOf(shown).map(keyOf));
      const added = this.entriesOf(next).filter((entry) => !known.has(keyOf(entry)));
      this.keep(this.withEntries(next, [...this.entriesOf(shown), ...added]));
      this.isMoreMissing = false;
    } catch {
      // The request has logged its failure.
      this.isMoreMissing = true;
    }
  }

  /** Shows a list that has grown, and keeps all of it for the time without a network. */
  protected keep(answer: Answer): void {
    this.answer.set(answer);
    void this.source().then((source) => this.savedAnswers.keep(answer, source));
  }
}

/** A language version and a post of its own may have the same id. What has none is like nothing else. */
function keyOf(entry: unknown): unknown {
  const { id, post_id } = entry as { id?: Id; post_id?: Id };
  return id === undefined ? entry : `${id}/${post_id ?? ''}`;
}
