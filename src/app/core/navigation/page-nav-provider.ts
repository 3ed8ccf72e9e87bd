import { inject, Injectable } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { Id } from '@core/data/records';

export interface PageRequest {
  /** The path of a route, without its leading slash. */
  url: string;
  id?: Id;
}

/** Opens pages by route and id. False when no page answers to the address. */
@Injectable({ providedIn: 'root' })
export class PageNavProvider {
  private readonly navController = inject(NavController);

  /** The page becomes the root; earlier pages are dropped. */
  openPage(page: PageRequest): Promise<boolean> {
    return this.navController.navigateRoot(pathOf(page));
  }

  /** The page opens on top of the present one. */
  pushPage(page: PageRequest): Promise<boolean> {
    return this.navController.navigateForward(pathOf(page));
  }

  popPage(): void {
    void this.navController.pop();
  }
}

function pathOf({ url, id }: PageRequest): string {
  return `/${url}${id ? `/${id}` : ''}`;
}
