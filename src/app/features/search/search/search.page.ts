import { Component, computed, inject, signal } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import { IonList } from '@ionic/angular/ion-list';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { ContentParams } from '@core/backend/func-page-loader';
import { uiTexts } from '@core/client/ui-texts';
import { Latest } from '@core/data/latest';
import { plainText } from '@core/data/plain-text';
import { Id } from '@core/data/records';
import { HandOver } from '@core/navigation/hand-over';
import { PagedListPage } from '@core/pages/paged-list-page';
import { PageFrame } from '@ui/page-frame';
import { SearchField } from '@ui/search-field';
import { FoundPost, FuncSearchInApp, SearchAnswer } from './func-search-in-app';

/** Searches everything that the client app holds. The bar stands at the bottom, near the thumb. */
@Component({
  selector: 'app-search',
  imports: [IonFooter, IonItem, IonItemDivider, IonList, IonSpinner, IonToolbar, PageFrame, SearchField],
  templateUrl: './search.page.html',
  styleUrl: './search.page.scss',
})
export default class SearchPage extends PagedListPage<SearchAnswer, FoundPost> {
  private readonly funcSearchInApp = inject(FuncSearchInApp);
  private readonly handOver = inject(HandOver);
  private readonly searches = new Latest();

  protected override readonly keepsCopy = false;
  protected override readonly asksOnEntry = true;
  protected override readonly about = ['posts'] as const;

  protected readonly texts = uiTexts({
    title_search: ['Search', 'ui_texts_search'],
    text_search_label: ['Search something and it will search any page from this app', 'ui_texts_search'],
    text_searching: ['Searching', 'ui_texts_search'],
    text_search_here: ['Search Here . . .', 'ui_texts_search'],
    text_result: ['result found for keyword', 'ui_texts_search'],
    text_search_failed: ['Please check your internet connection and try again.', 'ui_texts_search'],
  });
  readonly title = computed(() => this.texts().title_search);
  override readonly showSkeleton = signal(false);

  /** What stands in the bar. The results belong to what stood there when the search began. */
  protected readonly query = signal('');
  private readonly searched = signal<string | undefined>(undefined);
  protected readonly onSearch = signal(false);
  protected readonly terms = computed(() => groupByTerm(this.details()));
  protected readonly resultString = computed(() => {
    const answer = this.answer();
    return answer && `${answer.post_count} ${this.texts().text_result} '${this.searched()}'`;
  });
  protected readonly prompt = computed(() =>
    this.searched() === undefined ? this.texts().text_search_label : this.texts().text_search_failed,
  );

  /** A home page may have handed a search over. */
  override ionViewWillEnter(): void {
    const query = this.handOver.global_search_query();
    if (!query) return;
    this.handOver.global_search_query.set('');
    this.query.set(query);
    void this.search();
  }

  protected async search(): Promise<void> {
    const isNewest = this.searches.begin();
    this.searched.set(this.query());
    this.answer.set(undefined);
    this.onSearch.set(true);
    await this.load();
    if (isNewest()) this.onSearch.set(false);
  }

  protected override async load(): Promise<void> {
    if (this.searched() !== undefined) await super.load();
  }

  protected open(post: FoundPost): void {
    const url = post.post_template?.name ?? post.feature_type ?? '';
    const id = post.is_post_lang ? post.post_id : post.id;
    this.execFunction({ action: 'push_page', data: { url, id } });
  }

  protected override async params(): Promise<ContentParams> {
    return { search: this.searched(), user_id: (await this.userData.getUser())?.id };
  }

  protected override async request({ search = '', user_id, page }: ContentParams): Promise<SearchAnswer> {
    const lang = (await this.languageProvider.getDefaultLanguage()) || undefined;
    return this.funcSearchInApp.load(search, user_id, lang, page);
  }
}

interface TermGroup {
  id: Id;
  title: string;
  posts: FoundPost[];
}

/** The terms in the order in which the results first name them, each with its own. */
function groupByTerm(posts: FoundPost[]): TermGroup[] {
  const groups = new Map<string, TermGroup>();
  for (const post of posts) {
    const key = String(post.term_id);
    if (!groups.has(key)) groups.set(key, { id: post.term_id, title: post.term?.title ?? '', posts: [] });
    groups.get(key)?.posts.push({ ...post, summary: plainText(post.summary ?? '') });
  }
  return [...groups.values()];
}
