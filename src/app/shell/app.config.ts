import { LocationStrategy } from '@angular/common';
import { provideHttpClient } from '@angular/common/http';
import { ApplicationConfig, DOCUMENT, inject, provideAppInitializer } from '@angular/core';
import {
  provideRouter,
  RouteReuseStrategy,
  withDisabledInitialNavigation,
  withNavigationErrorHandler,
  withRouterConfig,
} from '@angular/router';
import { AngularDelegate, ConfigToken } from '@ionic/angular/common';
import { IonicRouteStrategy } from '@ionic/angular/ionic-route-strategy';
import { initialize, IonicConfig } from '@ionic/core/components';
import { later } from '@core/data/later';
import { modalPages } from '@core/overlays/modals';
import { askForTap } from '@device/ask-for-tap';
import { modals } from './modal-table';
import { PageAddress } from './page-address';
import { routes } from './routes';

const kitConfig = {
  // Inputs of modals are signals, like all others.
  useSetInputAPI: true,
  animated: !matchMedia('(prefers-reduced-motion: reduce)').matches,
  // Where no page lies below, an arrow back leads to the first one.
  backButtonDefaultHref: '/',
} as IonicConfig;

/** Few people see it. */
function anotherTap() {
  const service = later(() => import('@core/overlays/another-tap').then((overlays) => overlays.AnotherTap));
  return async (onTap: () => void) => (await service()).ask(onTap);
}

export const appConfig: ApplicationConfig = {
  providers: [
    provideRouter(
      routes,
      // No page can load anything before it is known whose application this is. The start opens the first one.
      withDisabledInitialNavigation(),
      // An address that no page answers leaves the screen as it is.
      withRouterConfig({ resolveNavigationPromiseOnError: true }),
      withNavigationErrorHandler(({ url, error }) => console.warn(`Can't open ${url}: ${error.message}`)),
    ),
    { provide: LocationStrategy, useExisting: PageAddress },
    provideHttpClient(),
    { provide: modalPages, useValue: modals },
    { provide: askForTap, useFactory: anotherTap },

    // What provideIonicAngular() does, without the modals and popovers that it would put into the start.
    { provide: ConfigToken, useValue: kitConfig },
    { provide: RouteReuseStrategy, useClass: IonicRouteStrategy },
    AngularDelegate,
    provideAppInitializer(() => {
      inject(DOCUMENT).documentElement.classList.add('ion-ce');
      initialize(kitConfig);
    }),
  ],
};
