/**
 * What is fixed when the application is built for a client. `npm run build` takes a file with
 * these settings; whatever it leaves out stands as written here.
 */
export interface BuildSettings {
  /** The back-end, without a trailing slash. */
  apiBaseUrl: string;
  /** The client app, and the back-end's environment it lives in. */
  uuid: string;
  user_env: string;
  /** The password of the client app's own API account. */
  password: string;

  /** Shared texts are cut to this many characters. */
  defaultShareLength: number;
  /** Opened by a link that names no address of its own. */
  defaultUrl: string;
  demoVideoUrl: string;
  sampleFileUrl: string;
  /** WhatsApp's click-to-chat address, followed by a telephone number. */
  whatsappChatUrl: string;

  /** The payment popup, by the option `vt_production`. */
  paymentPopupUrls: { production: string; staging: string; sandbox: string };
  mapsUrl: string;
  /**
   * Used by client apps that have no key of their own. The key's project needs the Maps JavaScript API, the
   * Places API (New) and the Geocoding API.
   */
  mapsKey: string;
  /**
   * The ground of the maps that only show a place, as the map library writes such addresses. The servers that
   * stand here are for everybody: a client with many users needs a provider of its own.
   */
  mapTilesUrl: string;
  /** A store link that begins with one of these leads to a developer's page, not to an app. */
  developerPages: string[];
  danaLogoUrl: string;
  /**
   * Stands for the e-mail address of users who have none when they pay a bill. Mail may go there; left
   * out, the client app's own account gets it.
   */
  buyerWithoutEmail: string;

  /** The commission service. */
  ancery: string;
  /** The Velto edition's own server and its pictures. */
  veltoBaseUrl: string;
  veltoCategoryImageBaseUrl: string;
  monerisUrl: string;
  monerisTestUrl: string;
  placeholderThemeUrl: string;
}

/** Filled in by the build, see scripts/settings.mjs. */
declare const BUILD_SETTINGS: Partial<BuildSettings>;

export const buildSettings: BuildSettings = {
  apiBaseUrl: '',
  uuid: '',
  user_env: 'production',
  password: '',
  defaultShareLength: 200,
  defaultUrl: '',
  demoVideoUrl: '',
  sampleFileUrl: '',
  whatsappChatUrl: 'https://wa.me/',
  paymentPopupUrls: {
    production: 'https://app.midtrans.com/snap/snap.js',
    staging: 'https://app.stg.midtrans.com/snap/snap.js',
    sandbox: 'https://app.sandbox.midtrans.com/snap/snap.js',
  },
  mapsUrl: 'https://maps.googleapis.com/maps/api/js',
  mapsKey: '',
  mapTilesUrl: 'https://tile.openstreetmap.org/{z}/{x}/{y}.png',
  developerPages: [
    'https://play.google.com/store/apps/dev',
    'https://apps.apple.com/developer/',
    'https://apps.apple.com/us/developer/',
  ],
  danaLogoUrl: 'assets/zamrin/wallet.svg',
  buyerWithoutEmail: '',
  ancery: '',
  veltoBaseUrl: '',
  veltoCategoryImageBaseUrl: '',
  monerisUrl: 'https://www3.moneris.com',
  monerisTestUrl: 'https://esqa.moneris.com',
  placeholderThemeUrl: 'about:blank',
  ...BUILD_SETTINGS,
};
