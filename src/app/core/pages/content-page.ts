import { computed, DestroyRef, Directive, inject, OnInit, Signal, signal } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import type { RefresherCustomEvent, ViewWillEnter } from '@ionic/angular';
import { filter, skip } from 'rxjs';
import { ActionRequest } from '@core/actions/actions';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { ContentParams, FuncPageLoader, PageType } from '@core/backend/func-page-loader';
import { AnswerSource, patience, SavedAnswers } from '@core/backend/saved-answers';
import { AppEvents } from '@core/client/app-events';
import { LanguageProvider } from '@core/client/language-provider';
import { later } from '@core/data/later';
import { Latest } from '@core/data/latest';
import { Id } from '@core/data/records';
import { FirstPage } from '@core/navigation/first-page';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { pageOf } from '@core/navigation/page-request';
import { askersHere } from '@core/overlays/asker';
import { userKey, UserData } from '@core/user/user-data';
import { Absence, onReturn } from './on-return';

/** Milliseconds after which what was left on screen may be over: an offer, or the time to pay */
const LONG = 60 * 60_000;

/**
 * A page that shows what the back-end answers for the id in its address. It owns the whole road from
 * the request to the signal `answer`; what a page shows is computed from that, so a page says only
 * which answer it wants and how it draws it.
 */
@Directive()
export abstract class ContentPage<Answer> implements OnInit, ViewWillEnter {
  protected readonly connectivityProvider = inject(ConnectivityProvider);
  protected readonly destroyRef = inject(DestroyRef);
  protected readonly funcPageLoader = inject(FuncPageLoader);
  protected readonly languageProvider = inject(LanguageProvider);
  protected readonly pageNavProvider = inject(PageNavProvider);
  protected readonly savedAnswers = inject(SavedAnswers);
  protected readonly userData = inject(UserData);
  protected readonly newAsker = askersHere();
  private readonly address = pageOf(inject(ActivatedRoute).snapshot);
  private readonly actions = later(() =>
    import('@core/actions/func-provider').then((actions) => actions.FuncProvider),
  );
  protected readonly isHome = inject(FirstPage).isHome(this.address);
  private readonly loads = new Latest();
  private loading = Promise.resolve();
  private readonly absences = new Latest();
  /** What is shown may be over since the user was away, and no answer has come since. */
  private isOutdated = false;
  private readonly isReaderHere = this.userData.presence();

  /** The id of the term or post in the address. */
  readonly id = this.address.id;

  // ---- What a page sets for itself

  protected readonly pageType: PageType = 'term';
  /** Without an id in the address, such a page is empty from the start, and asks for nothing. */
  protected readonly needsId: boolean = false;
  /**
   * Whether a copy is kept for the time without a network. When that returns, such a page is brought up to date;
   * the others ask again only if they have nothing to show yet.
   */
  protected readonly keepsCopy: boolean = true;
  /** Whether a page that keeps no copy is brought up to date all the same for whoever comes back after long. */
  protected readonly expires: boolean = false;
  /** Whether another day changes what is shown, however short the absence. */
  protected readonly isOfToday: boolean = false;
  /**
   * Whether others may read the copy, too. Else it belongs to whoever was signed in when it was asked for, and
   * without a user none is kept. What was asked for with a user's id stays that user's all the same. A plain `false`
   * stands for what somebody may have to show, such as a ticket: its copy makes way last.
   */
  protected readonly isForAll: boolean | ((answer: Answer) => boolean) = false;
  /**
   * Whether the page asks anew each time it is entered, and not only when it is created. What a page keeps is
   * brought up to date then; one that keeps nothing begins again.
   */
  protected readonly asksOnEntry: boolean = false;
  /** Whether only signed-in users may see the page, or this answer. Anybody else is sent to the login page. */
  protected needsUser(_answer?: Answer): boolean {
    return false;
  }
  /** Whether there is nothing to ask for, at least not for this user. Such a page is empty from the start. */
  protected asksNothing(): boolean {
    return this.needsId && !this.id;
  }
  /** The members of the answer that hold what the page shows: one of them at least is there. */
  protected abstract readonly about: readonly (keyof Answer)[];
  /** The key of the saved copy; nothing is kept without one. */
  protected copyKey(): string | undefined {
    return `${this.address.url}_${this.id}`;
  }
  /** What goes with the request besides the id. */
  protected params(): ContentParams | Promise<ContentParams> {
    return {};
  }

  // ---- What the page frame and the template read

  /** The newest answer; absent while nothing has been loaded. */
  protected readonly answer = signal<Answer | undefined>(undefined);
  /** Where the shown answer has come from, and so whose it is: by now, somebody else may be signed in. */
  private answerSource?: AnswerSource<Answer>;
  abstract readonly title: Signal<string>;
  protected readonly isWaiting = computed(() => this.answer() === undefined && !this.asksNothing());
  readonly showSkeleton = this.isWaiting;
  /** Pages that are no entry of the side menu were opened from another page, and lead back there. */
  readonly showBackButton = computed(() => {
    const place = this.isHome ? undefined : this.menuPlace();
    return place !== undefined && this.languageProvider.isInMenu(place.id, place.featureType) === false;
  });
  readonly showMenuButton = computed(() => !this.showBackButton());
  /**
   * The term or post to look for in the menu; pages without it keep the menu button. Before the answer is
   * there, and without a network it may never be, the address tells as much.
   */
  protected menuPlace(): { id: Id; featureType?: string } | undefined {
    return undefined;
  }

  constructor() {
    const reader = computed(
      () => `${userKey(this.userData.user())} ${this.languageProvider.default_language()}`,
    );
    // This waits while another page is on top, which may be the last that anybody sees of this one.
    toObservable(reader)
      .pipe(skip(1), takeUntilDestroyed())
      .subscribe(() => this.beginAnew());
    // A tapped notice says that there is something new here.
    inject(AppEvents)
      .on('on_received_notification')
      .pipe(
        filter(({ url, id }) => url === this.address.url && id === this.address.id),
        takeUntilDestroyed(),
      )
      .subscribe(() => void this.load());
    onReturn((absence) => void this.followReturn(absence));
  }

  ngOnInit(): void {
    if (!this.asksOnEntry) void this.begin();
    this.connectivityProvider.appIsOnline
      .pipe(skip(1), takeUntilDestroyed(this.destroyRef))
      .subscribe((isOnline) => void this.followNetwork(isOnline));
  }

  /** What a page does first when it is created, if it loads then. */
  protected begin(): Promise<void> {
    return this.load();
  }

  ionViewWillEnter(): void {
    if (!this.asksOnEntry) return;
    void (this.keepsCopy && !this.isWaiting() ? this.renew() : this.load());
  }

  /** What is on screen stays there without a network; it is brought up to date when the network returns. */
  protected async followNetwork(isOnline: boolean): Promise<void> {
    if (this.showSkeleton() || this.isWaiting()) await this.load();
    else if (isOnline && this.keepsCopy) await this.renew();
  }

  /**
   * Whoever takes up the phone again finds the page as it was left: the phone may have cut off its requests, and
   * reports no return of the network. A page that is still empty is asked for again. What is shown stays after a short
   * while: a call, a photo, a bank's application.
   */
  protected async followReturn({ time, isNewDay }: Absence): Promise<void> {
    const isNewest = this.absences.begin();
    this.isOutdated ||= time > LONG || (isNewDay && this.isOfToday);
    if (this.isWaiting()) await this.lastLoad();
    if (!isNewest() || this.destroyRef.destroyed || !(await this.connectivityProvider.isOnline())) return;
    if (this.isWaiting() || (this.isOutdated && this.keepsCopy)) await this.followNetwork(true);
    else if (this.isOutdated && this.expires) await this.renew();
  }

  /** What is on its way may still come, and another load may have overtaken it. */
  private async lastLoad(): Promise<void> {
    let known: Promise<void> | undefined;
    while (known !== this.loading) await (known = this.loading);
  }

  /** Another user, or another language: what is shown is no longer right. */
  protected beginAnew(): void {
    this.loads.begin();
    this.answer.set(undefined);
    // Whoever signs out is on the way to another page already, and this one goes.
    if (this.userData.user() || this.isReaderHere()) void this.load();
  }

  /**
   * Loads anew, and settles once there is something to show or nothing to expect. The newest load wins: the
   * answer to an older one is dropped.
   */
  protected load(): Promise<void> {
    return (this.loading = this.loadFirst());
  }

  private async loadFirst(): Promise<void> {
    const isNewest = this.loads.begin();
    if ((await this.sendsAway()) || this.asksNothing()) return;
    const source = await this.source(isNewest);
    const answers = this.savedAnswers.follow(source);
    const { value: first } = await answers.next();
    if (!first || !isNewest()) return;
    this.answerSource = source;
    this.isOutdated = false;
    this.take(first);
    void this.updateFrom(answers, isNewest);
  }

  /** What was shown first may have been a copy, which a live answer follows. */
  private async updateFrom(answers: AsyncIterable<Answer>, isNewest: () => boolean): Promise<void> {
    for await (const answer of answers) {
      if (isNewest()) this.update(answer);
    }
  }

  /** Pull-to-refresh. The page is free again after a while; an answer that comes later is shown all the same. */
  async doRefresh(event: RefresherCustomEvent): Promise<void> {
    await Promise.race([this.refresh(), patience()]);
    await event.target.complete();
  }

  /** What the user who pulls wants anew */
  protected refresh(): Promise<void> {
    return this.renew();
  }

  /** Brings up to date what is shown; it stays when the back-end can't be reached. */
  protected async renew(show = (answer: Answer) => this.update(answer)): Promise<void> {
    const isNewest = this.loads.begin();
    if ((await this.sendsAway()) || this.asksNothing()) return;
    try {
      const source = await this.source(isNewest);
      const answer = await this.savedAnswers.getLive(source);
      if (!isNewest()) return;
      this.answerSource = source;
      this.isOutdated = false;
      show(answer);
    } catch {
      // The request has logged its failure; the next pull tries again. A first load that was still under
      // way has been overtaken by this one, though, and begins anew.
      if (isNewest() && this.showSkeleton()) await this.load();
    }
  }

  /** Shows an answer in the place of whatever was there. */
  protected take(answer: Answer): void {
    this.answer.set(answer);
  }

  /** Shows a newer answer to the same question. */
  protected update(answer: Answer): void {
    this.take(answer);
  }

  /** Shows what has been changed here, and keeps it. An answer that is still on its way is older than that. */
  protected replace(answer: Answer): void {
    this.loads.begin();
    this.keep(answer);
  }

  /** Shows what the page has made of its answer, and keeps it in that one's place. */
  protected keep(answer: Answer): void {
    this.answer.set(answer);
    if (this.answerSource) void this.savedAnswers.keep(answer, this.answerSource);
  }

  execFunction(request: ActionRequest): void {
    void this.actions().then((actions) => actions.execFunction(request));
  }

  /** What the next request names: the id in the address, unless an answer has told a better one. */
  protected askedFor(): Id {
    return this.id;
  }

  protected async request(params: ContentParams): Promise<Answer> {
    return this.funcPageLoader.load<Answer>(this.askedFor(), this.pageType, params);
  }

  private async requestFor(params: ContentParams): Promise<Answer> {
    const asker = this.newAsker();
    const answer = await this.request(params);
    if (await this.sendsAway(asker, answer)) throw new Error('Nobody is signed in');
    return answer;
  }

  /** Guests are sent to the login page, but nobody who was signed in when asking, and has signed out since. */
  private async sendsAway(asker = this.newAsker(), answer?: Answer): Promise<boolean> {
    if (!this.needsUser(answer) || (await this.userData.getUser())) return false;
    if (asker.isOnPage) await this.pageNavProvider.openPage({ url: 'login-1' }, { replaceUrl: true });
    return true;
  }

  /** The place in the menu that leads to the page's address. */
  protected get addressed(): { id: Id; featureType?: string } {
    return { id: this.id, featureType: this.address.url };
  }

  /** Where the page's answer comes from, and where it is kept. */
  protected async source(isWanted?: () => boolean): Promise<AnswerSource<Answer>> {
    const copyKey = this.keepsCopy ? this.copyKey() : undefined;
    const user = await this.userData.getUser();
    const params = await this.params();
    const isNamed = (params.user_id ?? params.user_posts_user_id) !== undefined;
    return {
      request: () => this.requestFor(params),
      about: this.about,
      copyKey,
      asker: user?.id,
      // Whoever is named may read what others have left for all. The answer is theirs alone.
      isForAll: isNamed && this.isForAll ? () => false : this.isForAll,
      isWanted,
    };
  }
}
