import { inject, Injectable } from '@angular/core';
import {
  ChildrenOutletContexts,
  NavigationExtras,
  NavigationSkipped,
  PRIMARY_OUTLET,
  Router,
} from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { UserData } from '@core/user/user-data';
import { FirstPage } from './first-page';
import { PageRequest, pathOf } from './page-request';

type ReplaceUrl = Pick<NavigationExtras, 'replaceUrl'>;

/** Opens pages by route and id. False when no page answers to the address. */
@Injectable({ providedIn: 'root' })
export class PageNavProvider {
  private readonly firstPage = inject(FirstPage);
  private readonly navController = inject(NavController);
  private readonly outlets = inject(ChildrenOutletContexts);
  private readonly userData = inject(UserData);
  /** Whether those are still here who have opened the present pages. */
  private isStillHere = this.userData.presence();

  constructor() {
    // Whoever is on the page already stays there. Its transition is not for the page that opens next.
    inject(Router).events.subscribe((event) => {
      if (event instanceof NavigationSkipped) this.navController.consumeTransition();
    });
  }

  /** The page on screen. Whoever comes back to it finds the same one again, and not just the same address. */
  get shownPage(): unknown {
    const outlet = this.outlets.getContext(PRIMARY_OUTLET)?.outlet;
    return outlet?.isActivated ? outlet.component : undefined;
  }

  /**
   * The page becomes the root; earlier pages are dropped. From a page that only leads on, it takes over the place in
   * the browser's history (`replaceUrl`): the way back would end there.
   */
  async openPage(page: PageRequest, { replaceUrl }: ReplaceUrl = {}): Promise<boolean> {
    await this.dropFormerPages();
    return this.navController.navigateRoot(pathOf(page), { replaceUrl });
  }

  /**
   * A user's pages go with the user. The kit would show the one that is asked for as it was left, with all that has
   * been typed there, were no other page between.
   */
  private async dropFormerPages(): Promise<void> {
    if (this.isStillHere()) return;
    this.isStillHere = this.userData.presence();
    await this.navController.navigateRoot('/signed-out', { skipLocationChange: true });
  }

  /** The page opens on top of the present one. */
  pushPage(page: PageRequest): Promise<boolean> {
    return this.navController.navigateForward(pathOf(page));
  }

  /** The page takes the place of the present one, to which no way back leads. */
  async replacePage(page: PageRequest): Promise<boolean> {
    // A page that gives way while it is created isn't in the kit's stack yet: the one below would be dropped.
    await Promise.resolve();
    return this.navController.navigateForward(pathOf(page), { replaceUrl: true });
  }

  /** Goes back one page; where none lies below, to the first one. */
  async popPage(): Promise<void> {
    if (!(await this.navController.pop())) await this.openFirstPage();
  }

  /** Goes back to a page that lies below; where it doesn't, it becomes the root. */
  returnTo(page: PageRequest): Promise<boolean> {
    return this.navController.navigateBack(pathOf(page));
  }

  /** Opens what the user has come for, or else the page that comes first. */
  async openFirstPage(extras?: ReplaceUrl): Promise<void> {
    const page = this.firstPage.takeDestination() ?? this.firstPage.page;
    if (page) await this.openPage(page, extras);
  }
}
