/*
 * Turns a named action and its data into a call on the service that carries it out. Two ways lead
 * in: execFunction looks the handler up in a table, while changeAppPage first lets contentAction
 * read a tapped element into a request, deals with pictures and with calls from a preview itself,
 * and passes the rest to execFunction. Neither reports a result to its caller; a failing handler
 * ends as a warning in the console. Code for the cart, files, sharing and the in-app browser is
 * imported when an action needs it.
 */
import { inject, Injectable } from '@angular/core';
import { FuncPageLoader } from '@core/backend/func-page-loader';
import { AppData } from '@core/client/app-data';
import { buildSettings } from '@core/client/build-settings';
import { DataOption } from '@core/client/data-option';
import { later } from '@core/data/later';
import { PostResponse } from '@core/data/records';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { FuncGeneral } from '@core/overlays/func-general';
import { UserData } from '@core/user/user-data';
import { BrowserTab } from '@device/browser-tab';
import { CallNumber } from '@device/call-number';
import { DevicePlatform } from '@device/device-platform';
import { LaunchNavigator } from '@device/launch-navigator';
import { OutsideApps } from '@device/outside-apps';
import { embeddedFilm, sharedFilm, watchPage, YoutubePlayer } from '@device/youtube-player';
import { ActionName, ActionRequest, Actions } from './actions';
import { contentAction, ContentElement } from './content-actions';

/**
 * Asks for a handler for each action name and gives it the data type of that very action. A name
 * added to ActionName does not compile until mapFunctions has an entry for it.
 */
type Handlers = { [N in ActionName]: (data: Actions[N]) => unknown };

/**
 * Runs actions by name, for pages, the menu and the client's content alike. What an area does for its actions
 * comes with the first of them.
 */
@Injectable({ providedIn: 'root' })
export class FuncProvider {
  private readonly appData = inject(AppData);
  private readonly browserTab = inject(BrowserTab);
  private readonly callNumber = inject(CallNumber);
  private readonly dataOption = inject(DataOption);
  private readonly funcGeneral = inject(FuncGeneral);
  private readonly funcPageLoader = inject(FuncPageLoader);
  private readonly launchNavigator = inject(LaunchNavigator);
  private readonly outsideApps = inject(OutsideApps);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly platform = inject(DevicePlatform);
  private readonly userData = inject(UserData);
  private readonly youtubePlayer = inject(YoutubePlayer);

  /**
   * Calling this.cart() gives a promise of the service, so handlers await it before they use it. A
   * plain import at the top would load the shop's code together with this class.
   */
  private readonly cart = later(() =>
    import('@core/shop/func-shopping-cart').then((shop) => shop.FuncShoppingCart),
  );
  private readonly files = later(() =>
    import('@core/files/file-functions').then((files) => files.FileFunctions),
  );
  private readonly inAppBrowser = later(() =>
    import('@device/in-app-browser').then((device) => device.InAppBrowser),
  );
  private readonly sharing = later(() =>
    import('@core/files/func-social-share').then((files) => files.FuncSocialShare),
  );

  private readonly mapFunctions: Handlers = {
    open_page: (page) => this.pageNavProvider.openPage(page),
    push_page: (page) => this.pageNavProvider.pushPage(page),
    // Accepted without effect: since the name has an entry, execFunction gives no warning for it.
    back_page: () => undefined,
    pop_page: () => this.pageNavProvider.popPage(),
    register_home_page: () => undefined,
    add_to_cart: async (item) => (await this.cart()).addToCart(item),
    create_transaction: async (payload) => (await this.cart()).createTransaction(payload),
    share_article: async (record) => (await this.sharing()).shareArticle(record),
    share_product: async (record) => (await this.sharing()).shareProduct(record),
    share_social: async (record) => (await this.sharing()).shareSocial(record),
    // Without a destination the route leads to the fixed coordinates; a missing start is passed on
    // as undefined.
    navigator_launch: ({ destination, start }) =>
      this.launchNavigator.navigate(destination ?? [-6.175559, 106.82722], start),
    youtube_video_play: (video) => this.youtubeVideoPlay(video),
    open_url: (page) => this.openUrl(page),
    open_file: async (file) => (await this.files()).openFile(file),
    download_file: async (file) => (await this.files()).downloadFile(file),
    upload_file: async (upload) => (await this.files()).uploadFile(upload),
    tap_to_call: ({ number }) => this.callNumber.call(number),
    direct_whatsapp: async (chat) => (await this.sharing()).shareToWhatsapp(chat),
    add_multiple_to_cart: async (items) => (await this.cart()).addMultipleToCart(items),
  };

  resolveFunctionName<N extends ActionName>(action: N): Handlers[N] | undefined {
    // A bare lookup would also find what every object inherits: "toString" would give a function
    // and be run as an action. Only the table's own names count.
    return Object.hasOwn(this.mapFunctions, action) ? this.mapFunctions[action] : undefined;
  }

  /**
   * Runs the action; how it ends shows in what it does. A page that must know calls the service itself.
   */
  execFunction({ action, data }: ActionRequest): void {
    // The compiler cannot tell that the handler and the data belong to the same name, though
    // ActionRequest pairs them; the cast bridges that.
    const handler = this.resolveFunctionName(action) as ((data: unknown) => unknown) | undefined;
    if (!handler) return console.warn(`Function ${action} not implemented yet!`);
    // The handler runs inside the promise, so an error thrown at once and a promise that rejects
    // later both reach the catch. Called directly, a handler that takes undefined data apart would
    // throw into the caller.
    new Promise((done) => done(handler(data))).catch((error: Error) =>
      console.warn(`${action} failed: ${error.message}`),
    );
  }

  /** Runs what a tapped button or link of the client's content asks for. */
  changeAppPage(element: ContentElement): void {
    // Sign-in and home are read at each tap, so a login or a new home page counts from the next
    // tap on.
    const request = contentAction(element, {
      isSignedIn: this.userData.user() !== undefined,
      home: { url: this.appData.homeTemplate, id: this.appData.homeId },
    });
    // The slash matters: "image-only/512" opens over the present page, while a url of plain
    // "image-only" with its id given apart is pushed like other pages.
    if (request?.action === 'push_page' && request.data.url.includes('image-only/')) {
      void this.openImageModalActionButton(request.data.url);
    } else if (request?.action === 'tap_to_call' && this.platform.isPreview) {
      // The phone that the preview runs on can call all the same, as with any link on the web.
      void this.outsideApps.open(`tel:${request.data.number}`);
    } else if (request) {
      this.execFunction(request);
    }
  }

  /** Shows the picture of the post that a link such as "image-only/512" names, over the present page. */
  async openImageModalActionButton(link: string): Promise<void> {
    // "image-only/512" gives "512". The fallback only satisfies the type, as split returns at
    // least one piece.
    const id = link.split('/').at(-1) ?? '';
    // A failed load becomes undefined, so nothing is shown and nothing rejects; changeAppPage does
    // not wait for this promise and could not catch it.
    const answer = await this.funcPageLoader.load<PostResponse>(id, 'post').catch(() => undefined);
    if (answer?.post) await this.funcGeneral.openImageModal(0, [answer.post]);
  }

  private async openUrl({ url = buildSettings.defaultUrl, hide_url }: Actions['open_url']): Promise<void> {
    // YouTube's player works in a page only.
    const film = embeddedFilm(url);
    const page = film ? watchPage(film) : url;
    // Only the exact text YES hides the address. Any other value, "yes" included, opens the
    // browser tab.
    if (hide_url === 'YES') await (await this.inAppBrowser()).open(page, { showAddress: false });
    else await this.browserTab.open(page);
  }

  private youtubeVideoPlay({
    videoUrl = buildSettings.demoVideoUrl,
    videoId,
  }: Actions['youtube_video_play']): Promise<unknown> {
    // Off mobile the address is opened as it stands, and neither the key nor an id plays a part.
    if (!this.platform.isMobile) return this.outsideApps.open(videoUrl);
    const id = videoId ?? youtubeId(videoUrl);
    // The player needs both a key and an id. If either is missing, the film is opened as an
    // ordinary address, with no request to hide it.
    if (this.dataOption.getOption('youtube_internal_key') && id) return this.youtubePlayer.play(id);
    return this.openUrl({ url: videoUrl });
  }
}

/** The id in an address that YouTube gives to people, or in one such as ".../embed/ID?..." or "...?v=ID&...". */
export function youtubeId(address: string): string | undefined {
  // Three attempts, the first hit wins. If sharedFilm finds nothing, ".../embed/abc?x=1" gives
  // "abc" by the second. For "...watch?v=abc&t=9" the third cuts at the first & and takes what
  // follows the first =, again "abc"; it therefore needs the id in the first parameter. An address
  // with neither form gives undefined.
  return (
    sharedFilm(address) ?? address.match(/embed\/([^?]+)/)?.[1] ?? address.split('&')[0].match(/=(.+)/)?.[1]
  );
}
