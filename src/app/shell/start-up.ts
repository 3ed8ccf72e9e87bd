import { Location } from '@angular/common';
import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { MenuController } from '@ionic/angular/menu-controller';
import { ApiService } from '@core/backend/api-service';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { everybody, OfflineStorage } from '@core/backend/offline-storage';
import { patience, SavedAnswers } from '@core/backend/saved-answers';
import { AppData } from '@core/client/app-data';
import { AppEvents } from '@core/client/app-events';
import { LanguageProvider } from '@core/client/language-provider';
import { Theme } from '@core/client/theme';
import { ThemeColors } from '@core/client/theme-colors';
import { parseJson } from '@core/data/json';
import { later } from '@core/data/later';
import { Latest } from '@core/data/latest';
import { FirstPage } from '@core/navigation/first-page';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { PageRequest, pathOf } from '@core/navigation/page-request';
import { Overlays } from '@core/overlays/overlays';
import { UserData } from '@core/user/user-data';
import { AppBadge } from '@device/app-badge';
import { DevicePlatform } from '@device/device-platform';
import { harmless } from '@device/harmless';
import { KeyValueStorage } from '@device/key-value-storage';
import { SplashScreen } from '@device/splash-screen';
import { StatusBar } from '@device/status-bar';
import { AppDefinition, AppInitData } from './app-definition';
import { fetchPage, hasPage } from './routes';
import { ShellState } from './shell-state';

/** The back-end's first answer: which client app this is. */
interface AppDataResponse {
  /** The text "true" when the client app may start. */
  success?: unknown;
  company_id?: string | number;
  email?: string;
  home_template?: string;
  home_id?: string | number;
  app_name?: string;
  theme?: string;
}

/** Milliseconds that the first page has the network for itself. */
const RESPITE = 2000;

/** Finds out which client app this is, loads its definition, and opens the first page. */
@Injectable({ providedIn: 'root' })
export class StartUp {
  private readonly appBadge = inject(AppBadge);
  private readonly appData = inject(AppData);
  private readonly appDefinition = inject(AppDefinition);
  private readonly browserTab = later(() =>
    import('@device/browser-tab').then((device) => device.BrowserTab),
  );
  private readonly connectivityProvider = inject(ConnectivityProvider);
  private readonly events = inject(AppEvents);
  private readonly firstPage = inject(FirstPage);
  private readonly funcPush = later(() => import('./func-push').then(({ FuncPush }) => FuncPush));
  private readonly inAppBrowser = later(() =>
    import('@device/in-app-browser').then((device) => device.InAppBrowser),
  );
  private readonly languageProvider = inject(LanguageProvider);
  private readonly location = inject(Location);
  private readonly menuController = inject(MenuController);
  private readonly offlineStorage = inject(OfflineStorage);
  private readonly overlays = inject(Overlays);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly platform = inject(DevicePlatform);
  private readonly router = inject(Router);
  private readonly savedAnswers = inject(SavedAnswers);
  private readonly services = inject(ApiService);
  private readonly shell = inject(ShellState);
  private readonly splashScreen = inject(SplashScreen);
  private readonly statusBar = inject(StatusBar);
  private readonly storage = inject(KeyValueStorage);
  private readonly theme = inject(Theme);
  private readonly userData = inject(UserData);
  private readonly versionCheck = later(() =>
    import('./version-check').then(({ VersionCheck }) => VersionCheck),
  );

  private readonly starts = new Latest();
  private readonly loads = new Latest();
  /** What the next definition to arrive has to do: an overtaken load leaves its duties to the newer one. */
  private due = { inFull: false, openRoot: true };

  private isThemed = false;
  private firstLoadDone = () => {};
  /** Settles once a client app has been applied and its first page is open. */
  readonly firstLoad = new Promise<void>((resolve) => (this.firstLoadDone = resolve));
  /** Settles once the first page has had the network for itself. */
  private readonly respite = this.firstLoad.then(() => new Promise((done) => setTimeout(done, RESPITE)));

  initializeApp(): void {
    void this.appBadge.clear();
    const query = new URLSearchParams(location.search);
    this.appData.uuid = query.get('uuid') || this.appData.uuid;
    this.appData.user_env = query.get('user_env') || this.appData.user_env;
    this.firstPage.destination = this.linkedPage();
    this.connectivityProvider.appIsOnline.subscribe(() => void this.start());
    this.events.on('page_expected').subscribe((page) => void this.respite.then(() => fetchPage(page)));
    void this.statusBar.useLightContent('#171514');
    void this.splashScreen.hide();
  }

  /** The page in the address: a shared link has led there, or somebody has loaded the application anew. */
  private linkedPage(): PageRequest | undefined {
    const address = this.location.path();
    // One that is cut, or has a stray "%", can't be read. It may still name its page.
    const readable = [address, address.split('?')[0]].find((one) =>
      this.router.parseUrl(one).root.hasChildren(),
    );
    const page = { url: readable?.slice(1) ?? '' };
    const standsIn = ['home-default', 'maintenance'].includes(page.url);
    return hasPage(page) && !standsIn ? page : undefined;
  }

  /** Runs at the start, and again at each change of connectivity. */
  private async start(): Promise<void> {
    const isNewest = this.starts.begin();
    const answers = this.savedAnswers.follow<AppDataResponse>({
      about: ['success'],
      copyKey: 'get_app_data',
      isForAll: true,
      isLasting: true,
      request: () => this.services.post('get_app_data', { company_uuid: this.appData.uuid }),
      isWanted: isNewest,
    });
    for await (const answer of answers) {
      if (!isNewest()) return;
      this.initializeAppData(answer);
    }
  }

  private initializeAppData(answer: AppDataResponse): void {
    if (answer.success !== 'true') {
      console.warn('The back-end does not know this client app, or it may not start');
      return;
    }
    this.appData.appId = String(answer.company_id ?? '');
    this.appData.username = answer.email ?? '';
    this.appData.homeTemplate = answer.home_template ?? '';
    this.appData.homeId = String(answer.home_id ?? '');
    this.appData.appName = answer.app_name ?? '';
    void fetchPage(this.firstPage.destination ?? { url: this.appData.homeTemplate, id: this.appData.homeId });
    if (this.platform.isPhone) void this.funcPush().then((push) => push.initiateNativePush());
    this.applyTheme(answer.theme);
    void this.refreshMenu();
  }

  /** Without a readable theme the colours stay as they are; at first there are none yet but the defaults. */
  private applyTheme(text: string | undefined): void {
    const setting = parseJson<{ colors?: Partial<ThemeColors> }>(text);
    if (text && !setting) console.warn("The client app's theme can't be read");
    if (setting || !this.isThemed) this.theme.setTheme(setting?.colors);
    this.isThemed = true;
  }

  /** Loads the whole definition. After a change of language, the first page opens again, without waiting for that. */
  refreshMenu({ openRoot = false } = {}): Promise<void> {
    if (openRoot && !this.due.openRoot) void this.pageNavProvider.openFirstPage();
    this.due.inFull = true;
    return this.loadDefinition();
  }

  /** Loads the menu anew for the user who has just signed in or out. */
  async reloadMenu(): Promise<void> {
    // Before the client app is known there is nothing to ask for: the start will load for this user.
    if (this.appData.appId) await this.loadDefinition();
  }

  private async loadDefinition(): Promise<void> {
    const isNewest = this.loads.begin();
    const user = await this.userData.getUser();
    const answers = this.savedAnswers.follow<AppInitData>({
      about: ['options', 'terms'],
      copyKey: 'get_app',
      isLasting: true,
      request: () => this.services.getWithToken('get_app', { appId: this.appData.appId, userId: user?.id }),
      asker: user?.id,
      isForAll: () => user?.id === undefined,
      isWanted: isNewest,
    });
    let isApplied = false;
    for await (const answer of answers) {
      // The current language is decided on what an earlier run has stored.
      await Promise.all([this.languageProvider.getDefaultLanguage(), this.languageProvider.getMenuTitles()]);
      if (!isNewest()) return;
      if (this.due.inFull) await this.applyInFull(answer);
      else this.appDefinition.reloadInitData(answer);
      if (user) void this.keepForGuests(answer);
      isApplied = true;
    }
    if (isApplied && isNewest()) this.due.inFull = false;
  }

  /**
   * Guests have a definition of their own. Where none has been yet, whoever signs out without a network finds
   * the application at least, with an empty menu.
   */
  private async keepForGuests(answer: AppInitData): Promise<void> {
    if (await this.storage.get('get_app')) return;
    const forGuests = { ...answer, terms: [], posts: {} };
    await this.offlineStorage.saveCurrentState('get_app', forGuests, everybody, { isLasting: true });
  }

  private async applyInFull(answer: AppInitData): Promise<void> {
    const before = this.firstPage.barrier();
    this.appDefinition.loadInitData(answer);
    const here = { url: this.router.url.slice(1) };
    const isLetIn = here.url === before?.url && !this.firstPage.barrier();
    const isWaiting = this.due.openRoot || here.url === 'maintenance' || isLetIn;
    this.due.openRoot = false;
    // Nobody is torn out of a page that is still open to them.
    if (isWaiting || this.firstPage.barrier(here)) {
      // The way back would end at an address that leads to another page.
      const replaceUrl = isWaiting && this.location.path().length > 1;
      await this.pageNavProvider.openFirstPage({ replaceUrl });
    }
    this.shell.isStarted.set(true);
    this.appDefinition.loadScripts();
    if (this.platform.isPhone) void this.versionCheck().then((check) => check.checkAppVersion());
    this.firstLoadDone();
    void this.respite.then(() => this.fetchMenuPages());
  }

  /** A page opens faster when its code is there before the tap. */
  private async fetchMenuPages(): Promise<void> {
    // One after the other, so that a page that is opened now doesn't wait for all of them.
    for (const { feature_type: url, id } of this.shell.appMenus()) await fetchPage({ url, id });
  }

  /** Opens the page that a tapped notice names: now, or as soon as nothing stands before it. */
  async openNotice(page: PageRequest): Promise<void> {
    this.firstPage.destination = page;
    const isStarting = this.due.openRoot;
    const destination = isStarting ? undefined : this.firstPage.takeDestination();
    if (!destination) return;
    const isHere = () => this.router.url === pathOf(destination);
    // The page would open underneath. One that is there may have opened the web page on top of it.
    const closeLinks = isHere() ? undefined : this.closeLinks();
    await Promise.all([this.menuController.close(), this.overlays.closeAll(), closeLinks]);
    await this.pageNavProvider.openPage(destination);
    if (isHere()) this.shell.noticePage = this.pageNavProvider.shownPage;
  }

  /**
   * On an iPhone, a web page stays on top of the application; on Android, the tap on the notice has closed it. The
   * page that opens may want to show one of its own, which has to wait for the end of this one.
   */
  private async closeLinks(): Promise<void> {
    if (!this.platform.isIos) return;
    const close = async () => {
      const browsers = await Promise.all([this.browserTab(), this.inAppBrowser()]);
      await Promise.all(browsers.map((browser) => browser.closeLink()));
    };
    await Promise.race([harmless('Closing a web page', close), patience(2000)]);
  }
}
