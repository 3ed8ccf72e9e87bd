/*
 * Wraps the flight pages in a shared page frame with a toolbar, and sends their content and footer
 * to separate places. The frame expects a page object, so a small one is built here from the
 * inputs. A pull travels from the frame through that object to the reload method, which calls the
 * load function of the page inside, if there is one.
 */
import { booleanAttribute, Component, input, signal } from '@angular/core';
import type { RefresherCustomEvent } from '@ionic/angular';
import { IonBackButton } from '@ionic/angular/ion-back-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonMenuButton } from '@ionic/angular/ion-menu-button';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { patience } from '@core/backend/saved-answers';
import { FramedPage, PageFrame } from '@ui/page-frame';

/** A page about flights: a narrow toolbar, and what it holds below. An `ion-footer` stands at the bottom. */
@Component({
  selector: 'app-flight-frame',
  imports: [IonBackButton, IonButtons, IonHeader, IonMenuButton, IonTitle, IonToolbar, PageFrame],
  template: `
    <app-page-frame
      pullingText="Pull to refresh"
      refreshingText="Refreshing..."
      [page]="page"
      [refresh]="refresh()"
    >
      <ion-header [attr.aria-label]="title()">
        <ion-toolbar [color]="color()" [class.zq-headerBg]="!color()" [class.gradient-header]="!color()">
          <ion-buttons slot="start">
            @if (hasMenu()) {
              <ion-menu-button class="zq-toolbar-button" />
            } @else {
              <ion-back-button class="zq-toolbar-button back-button" text="" />
            }
          </ion-buttons>
          <ion-title class="bold" [class.zq-headerTxt]="!color()" [class.small]="small()">
            <span>{{ title() }}</span>
          </ion-title>
        </ion-toolbar>
      </ion-header>
      <ng-template #content><ng-content /></ng-template>
      <ng-content select="ion-footer" ngProjectAs="ion-footer" />
    </app-page-frame>
  `,
  styles: `
    .small {
      font-size: 0.75rem;
    }
  `,
})
export class FlightFrame {
  readonly title = input.required<string>();
  /** A colour of the theme's in place of the header's own */
  readonly color = input<string>();
  /**
   * With booleanAttribute the bare attribute counts as true, so a page can write it without a
   * value.
   */
  readonly small = input(false, { transform: booleanAttribute });
  readonly hasMenu = input(false, { transform: booleanAttribute });
  /** Whether the page can be pulled down. What it shows stays the same. */
  readonly refresh = input(false, { transform: booleanAttribute });
  /** What a pull fetches all the same */
  readonly load = input<() => Promise<unknown>>();

  /**
   * Has to stand below the title input, because it reads this.title while the fields are being set
   * up. It passes the signal itself and not its value, so the frame can follow a changed title.
   */
  protected readonly page: FramedPage = {
    title: this.title,
    showSkeleton: signal(false),
    showBackButton: signal(true),
    showMenuButton: signal(false),
    doRefresh: (event) => void this.reload(event),
  };

  /**
   * Takes the refresher out of the event, as its spinner stays until complete() is called on it.
   */
  private async reload({ target }: RefresherCustomEvent): Promise<void> {
    // Whichever settles first ends the wait; a load slower than patience() runs on in the
    // background. Without a load function the race holds a plain undefined and settles at once. A
    // load function has to handle its own failures, as loadPage of the booking summary does: a
    // rejection that wins the race would skip complete().
    await Promise.race([this.load()?.(), patience()]);
    await target.complete();
  }
}
