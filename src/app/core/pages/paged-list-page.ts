import { computed, Directive } from '@angular/core';
import type { InfiniteScrollCustomEvent } from '@ionic/angular';
import { toList } from '@core/data/json';
import { Id } from '@core/data/records';
import { ContentPage } from './content-page';

export interface PagedAnswer {
  has_next?: boolean;
  next_page?: number;
}

/** Entries of a list that are kept for the time without a network */
const LONGEST_COPY = 100;

/** A content page whose entries arrive one back-end page after another. */
@Directive()
export abstract class PagedListPage<Answer extends PagedAnswer, Entry> extends ContentPage<Answer> {
  /** The request for a further page that is under way. */
  private more?: Promise<void>;
  private isMoreMissing = false;
  /** The first page that the shown list has grown from. Without it, the next answer takes the whole list's place. */
  protected root?: Answer;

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
   * At its start, a list begins anew, and so does one that has arrived whole, or whose entries can't be told apart.
   * Else a reader who has gone further keeps the place, among renewed entries.
   */
  protected override update(first: Answer): void {
    const shown = this.root && this.answer();
    const renewed = new Map(this.entriesOf(first).map((entry) => [keyOf(entry), entry]));
    if (!shown || this.isAtStart || !first.has_next || renewed.has(undefined)) return this.take(first);
    const entries = this.entriesOf(shown).map((entry) => renewed.get(keyOf(entry)) ?? entry);
    const { has_next, next_page } = shown;
    this.keep(this.withEntries({ ...first, has_next, next_page }, entries));
  }

  /** The copy of a list that has grown longer stays as it was: cut short, it would not go on where it ends. */
  protected override keep(answer: Answer): void {
    if (this.entriesOf(answer).length > LONGEST_COPY) this.answer.set(answer);
    else super.keep(answer);
  }

  private async loadMore(): Promise<void> {
    const { root } = this;
    const answer = this.answer();
    if (!answer?.has_next) return;
    try {
      const next = await this.pageAfter(answer);
      const shown = this.answer();
      // A list that has begun anew in the meantime goes on from its own first page.
      if (!shown || this.root !== root) return await this.loadMore();
      this.keep(this.joined(shown, next));
      this.isMoreMissing = false;
    } catch {
      // The request has logged its failure.
      this.isMoreMissing = true;
    }
  }

  private async pageAfter({ next_page }: Answer): Promise<Answer> {
    const params = { ...(await this.params()), page: next_page };
    return this.savedAnswers.getLive({ request: () => this.request(params), about: this.about });
  }

  /** What was added on top since has pushed entries on to the next page that are there already. */
  private joined(answer: Answer, next: Answer): Answer {
    const entries = this.entriesOf(answer);
    const known = new Set(entries.map(keyOf));
    const isNew = (key?: string) => key === undefined || !known.has(key);
    return this.withEntries(next, [
      ...entries,
      ...this.entriesOf(next).filter((entry) => isNew(keyOf(entry))),
    ]);
  }
}

/** A language version and a post of its own may have the same id. Some entries have none. */
function keyOf(entry: unknown): string | undefined {
  const { id, post_id } = entry as { id?: Id; post_id?: Id };
  return id === undefined ? undefined : `${id}/${post_id ?? ''}`;
}
