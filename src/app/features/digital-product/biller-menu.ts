/*
 * Splits a catalogue list into an abstract page, which turns the loaded answer into named links,
 * and a component, which draws them. A concrete page supplies the request and linkTo, may narrow
 * the list with isListed, and passes itself to the component. The rows are computed from the
 * answer, so they follow it whenever it changes.
 */
import { Component, computed, Directive, inject, input, signal, Signal } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { toList } from '@core/data/json';
import { Id } from '@core/data/records';
import { ContentPage } from '@core/pages/content-page';
import { FramedPage, PageFrame } from '@ui/page-frame';
import { Biller, BillerAnswer } from './biller';
import { SignInGate } from './sign-in-gate';

interface MenuRow {
  name: string;
  /**
   * Router commands: the path, then the id as a further segment, so ['/bills-form', 5] opens
   * /bills-form/5.
   */
  link: [url: string, id: Id];
}

/** A list out of the biller's catalogue, each entry of which opens a form, or another list. */
@Directive()
export abstract class BillerMenuPage<Entry extends { name: string }> extends ContentPage<
  BillerAnswer<Entry>
> {
  protected readonly biller = inject(Biller);

  protected override readonly keepsCopy = false;
  protected override readonly about = ['data'] as const;
  override readonly showSkeleton = signal(false).asReadonly();
  readonly isWorking = this.isWaiting;
  override readonly showBackButton = signal(true).asReadonly();

  /**
   * Filtering comes before mapping because isListed needs the whole entry, while a row keeps no
   * more than name and link.
   */
  readonly productList = computed(() =>
    toList(this.answer()?.data)
      .filter((entry) => this.isListed(entry))
      .map((entry): MenuRow => ({ name: entry.name, link: this.linkTo(entry) })),
  );

  /**
   * Keeps every entry unless a subclass overrides it.
   */
  protected isListed(_entry: Entry): boolean {
    return true;
  }

  protected abstract linkTo(entry: Entry): MenuRow['link'];
}

/** The whole page of such a list. */
@Component({
  selector: 'app-biller-menu',
  imports: [IonItem, IonLabel, IonList, IonRouterLink, PageFrame, RouterLink, SignInGate],
  template: `
    <app-page-frame [page]="page()" [refresh]="false">
      <ng-template #content>
        <app-sign-in-gate>
          <ion-list class="zq-page-list" lines="full">
            @for (row of page().productList(); track $index) {
              <ion-item class="zq-page-item" button [detail]="false" [routerLink]="row.link">
                <ion-label class="zq-page-title">{{ row.name }}</ion-label>
              </ion-item>
            }
          </ion-list>
        </app-sign-in-gate>
      </ng-template>
    </app-page-frame>
  `,
})
export class BillerMenu {
  /**
   * Typed by shape, so a page of whatever Entry fits as long as it offers finished rows.
   */
  readonly page = input.required<FramedPage & { productList: Signal<MenuRow[]> }>();
}
