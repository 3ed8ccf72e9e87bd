import { computed, Directive, ElementRef, inject, signal } from '@angular/core';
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
  /** The first page that the shown list has grown from. With another one, a further page on its way comes too late. */
  private root?: Answer;
  /** Whether further pages are shown than the first */
  protected hasReadOn = false;
  protected readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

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
  /** Counts the pulls that have brought something: each leads back to the first entry. */
  readonly pulls = signal(0);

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

  /** Who pulls wants the list from its beginning, however far they have come in it. */
  protected override refresh(): Promise<void> {
    return this.renew((first) => {
      this.pulls.update((count) => count + 1);
      this.take(first);
    });
  }

  /** Leads to the top, and to a new first page there. Without an answer, the list stays as it is. */
  protected beginAgain(): Promise<void> {
    void this.awaitFirstPage();
    return this.renew((first) => this.take(first));
  }

  /** Whoever has read on goes to the top for a new first page. Without a network, none comes. */
  protected async awaitFirstPage(): Promise<void> {
    if (this.hasReadOn && (await this.connectivityProvider.isOnline())) await this.goToTop();
  }

  protected async goToTop(): Promise<void> {
    await this.element.querySelector('ion-content')?.scrollToTop();
  }

  protected override take(first: Answer): void {
    this.root = first;
    this.hasReadOn = false;
    super.take(first);
  }

  /**
   * At its start, a list begins anew, and so does one that has arrived whole, or that doesn't go on from the new
   * first page. Else a reader who has gone further keeps the place.
   */
  protected override update(first: Answer): void {
    const shown = this.answer();
    const start = this.entriesOf(first);
    const before = this.details();
    const rest = shown && !this.isAtStart && first.has_next && restAfter(start, before);
    if (!rest) return this.take(first);
    const entries = [...start, ...rest];
    const pages = Math.floor(entries.length / start.length);
    this.hasReadOn ||= pages > 1;
    let { has_next, next_page } = shown;
    const keys = new Set(entries.map(keyOf));
    if (before.some((entry) => !keys.has(keyOf(entry)))) {
      // What has left the top may stand further down, and has moved what comes next to an earlier page.
      next_page = Math.min((has_next && next_page) || Infinity, pages + 1);
      has_next = true;
      this.root = first;
    }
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
      // A list that has changed in the meantime goes on from where it is now.
      if (!shown || this.root !== root) return await this.loadMore();
      this.keep(this.joined(shown, next));
      this.hasReadOn = true;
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
  protected joined(answer: Answer, next: Answer): Answer {
    const entries = this.entriesOf(answer);
    const known = new Set(entries.map(keyOf));
    const isNew = (key?: string) => key === undefined || !known.has(key);
    return this.withEntries(next, [
      ...entries,
      ...this.entriesOf(next).filter((entry) => isNew(keyOf(entry))),
    ]);
  }
}

/** What stands below the last entry of a new first page. Nothing if that isn't there, or can't be told from others. */
function restAfter<Entry>(start: Entry[], shown: Entry[]): Entry[] | undefined {
  const keys = new Set(start.map(keyOf));
  const last = shown.map(keyOf).indexOf([...keys].at(-1));
  if (last < 0 || keys.has(undefined)) return undefined;
  return shown.slice(last + 1).filter((entry) => !keys.has(keyOf(entry)));
}

/** A language version and a post of its own may have the same id. Some entries have none. */
function keyOf(entry: unknown): string | undefined {
  const { id, post_id } = entry as { id?: Id; post_id?: Id };
  return id === undefined ? undefined : `${id}/${post_id ?? ''}`;
}
