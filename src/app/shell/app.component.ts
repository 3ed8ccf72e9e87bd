import { Component, inject } from '@angular/core';
import { IonApp } from '@ionic/angular/ion-app';
import { IonContent } from '@ionic/angular/ion-content';
import { IonMenu } from '@ionic/angular/ion-menu';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { IonSplitPane } from '@ionic/angular/ion-split-pane';
import { cameLater } from '@core/data/came-later';
import { later } from '@core/data/later';
import { RoutingState } from '@core/navigation/routing-state';
import { Waiting } from '@ui/waiting';
import { BackNavigation } from './back-navigation';
import { silenceLeftPages } from './left-pages';
import { leadFocus } from './page-focus';
import { Session } from './session';
import { ShellState } from './shell-state';
import { SideMenu } from './side-menu';
import { StartUp } from './start-up';

/** The root view: the side menu, and beside it the page area. */
@Component({
  selector: 'app-root',
  imports: [IonApp, IonContent, IonMenu, IonRouterOutlet, IonSplitPane, SideMenu, Waiting],
  template: `
    <ion-app class="zq-app">
      @if (!shell.isStarted()) {
        <app-waiting />
      }
      @if (shell.body() !== 'none') {
        <ion-split-pane class="zq-menu-splitPane" contentId="main">
          <ion-menu
            #menu
            contentId="main"
            (click)="noteChoice($event)"
            (ionWillOpen)="detectChanges()"
            (ionDidOpen)="hasChosen && menu.close()"
          >
            @if (shell.body() === 'full') {
              <!-- The first page comes before the menu, which is closed on a phone. A busy one is never idle. -->
              @defer (on idle; on timer(1s)) {
                <app-side-menu />
              } @error {
                @defer (when hasMenu()) {
                  <app-side-menu />
                }
              }
            } @else {
              <ion-content id="menu-login-req-not-login" class="zq-menuBg">
                <p class="zq-menuTxt middle">{{ shell.texts().ui_text_please_sign_in }}</p>
              </ion-content>
            }
          </ion-menu>
          <ion-router-outlet id="main" />
        </ion-split-pane>
      }
    </ion-app>
  `,
})
export class AppComponent {
  protected readonly shell = inject(ShellState);
  protected readonly hasMenu = cameLater(() => import('./side-menu'));
  /** The kit closes no menu that is still sliding in: who has chosen an entry by then would find it on their page. */
  protected hasChosen = false;
  private readonly points = later(() => import('./points').then(({ Points }) => Points));
  private readonly wallet = later(() => import('./wallet').then(({ Wallet }) => Wallet));

  constructor() {
    inject(RoutingState).loadRouting();
    inject(Session).listenToEvents();
    inject(BackNavigation).registerBackButton();
    silenceLeftPages();
    leadFocus();
    inject(StartUp).initializeApp();
  }

  protected noteChoice({ target }: Event): void {
    this.hasChosen ||= (target as Element).closest('ion-menu-toggle') !== null;
  }

  /** The menu is about to open: its points and balance may have changed. */
  protected detectChanges(): void {
    // Beside the pages of a tablet, it takes taps without ever opening.
    this.hasChosen = false;
    void this.points().then((points) => points.reloadMembershipPoint());
    void this.wallet().then((wallet) => wallet.reloadDanaBalance());
  }
}
