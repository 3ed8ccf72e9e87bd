import { Component, computed, inject, input, model, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { IonBackButton } from '@ionic/angular/ion-back-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonMenuButton } from '@ionic/angular/ion-menu-button';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { map } from 'rxjs';
import { AppEvents } from '@core/client/app-events';
import { uiTexts } from '@core/client/ui-texts';
import { cameLater } from '@core/data/came-later';
import { FirstPage } from '@core/navigation/first-page';
import { pageOf } from '@core/navigation/page-request';
import { UserData } from '@core/user/user-data';
import { CartButton } from './cart-button';
import { CategorySegments } from './category-segments';
import { CategorySelect } from './category-select';
import { SearchField } from './search-field';
import { TestimonialLink } from './testimonial-link';

const hasArrow = cameLater(() => import('@ionic/angular/ion-back-button'));

/**
 * The toolbar at the top of almost every page. Buttons that a page puts inside stand at its end, further bars
 * below it.
 */
@Component({
  selector: 'app-page-header',
  imports: [
    CartButton,
    CategorySegments,
    CategorySelect,
    IonBackButton,
    IonButtons,
    IonHeader,
    IonMenuButton,
    IonProgressBar,
    IonSkeletonText,
    IonTitle,
    IonToolbar,
    SearchField,
    TestimonialLink,
  ],
  templateUrl: './page-header.html',
  // It comes and goes, and the page stands still.
  styles: `
    ion-progress-bar {
      position: absolute;
      top: 100%;
    }
  `,
})
export class PageHeader {
  readonly title = input('');
  /** While the page loads: a line in place of the title, and a bar below. */
  readonly showSkeleton = input(true);
  readonly showBackButton = input(false);
  readonly showMenuButton = input(true);
  /** Exactly "YES" shows the search bar. */
  readonly showSearch = input<string>();
  readonly showSortFilter = input(false);
  readonly categories = input<string[]>();
  /** Whether the categories lie side by side, instead of in a list to open. */
  readonly hasSegments = input(false);
  readonly hasCart = input(true);
  readonly by_category = model<string>();
  readonly search_term = model<string>();
  readonly showButtonAddTestimonial = input(false);
  readonly showProgressBar = input(false);
  readonly progress = input(0);
  readonly progressType = input<'determinate' | 'indeterminate'>('determinate');

  readonly categoryEvent = output<{ data?: string }>();
  readonly searchEvent = output<{ data?: string }>();

  private readonly firstPage = inject(FirstPage);
  private readonly page = pageOf(inject(ActivatedRoute).snapshot);
  private readonly userData = inject(UserData);

  protected readonly id = this.page.id;
  protected readonly texts = uiTexts({ text_search_here: ['Search Here', 'ui_texts_search'] });

  protected readonly is_user_logged_in = computed(() => this.userData.user() !== undefined);

  /** A tapped notice takes the user elsewhere: every open page then offers the way back home. */
  private readonly noticeTapped = toSignal(
    inject(AppEvents)
      .on('on_received_notification')
      .pipe(map((target) => ![target, this.page].some((page) => this.firstPage.isHome(page)))),
    { initialValue: false },
  );
  protected readonly hasBackButton = computed(() => this.showBackButton() || this.noticeTapped());
  protected readonly hasArrow = hasArrow;
  protected readonly hasMenuButton = computed(() => this.showMenuButton() && !this.noticeTapped());

  protected searchContent(): void {
    this.searchEvent.emit({ data: this.search_term() });
  }

  protected populateDataByCategory(category: string): void {
    this.by_category.set(category);
    this.categoryEvent.emit({ data: category });
  }
}
