import { Component, computed, input, signal } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonMenuButton } from '@ionic/angular/ion-menu-button';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { uiTexts } from '@core/client/ui-texts';
import { money } from '@core/shop/prices';
import { CartButton } from '@ui/cart-button';
import { PageFrame } from '@ui/page-frame';
import { SearchField } from '@ui/search-field';
import { BuyBar } from '@ui/shop/buy-bar';
import { Waiting } from '@ui/waiting';
import { Wallpaper } from '../wallpaper';
import { isLabel, postLink } from './links';
import { SectionTitle } from './section-title';
import { StorefrontPage } from './storefront-page';
import { StorefrontSection } from './storefront-section';
import { TitleRow, TitleRows } from './title-rows';

/** A whole storefront, as the page's profile wants it. */
@Component({
  selector: 'app-storefront-screen',
  imports: [
    BuyBar,
    CartButton,
    IonButton,
    IonButtons,
    IonFooter,
    IonHeader,
    IonMenuButton,
    IonRouterLink,
    IonSkeletonText,
    IonTitle,
    IonToolbar,
    PageFrame,
    RouterLink,
    SearchField,
    SectionTitle,
    StorefrontSection,
    TitleRows,
    Waiting,
    Wallpaper,
  ],
  templateUrl: './storefront-screen.html',
  styleUrl: './storefront-screen.scss',
})
export class StorefrontScreen {
  readonly page = input.required<StorefrontPage>();

  protected readonly texts = uiTexts({
    text_generating_app_content: ['Generating app content.', 'ui_texts_home'],
    list_header_other_menu: ['Other Menu', 'ui_texts_home'],
    text_search_here: ['Search Here', 'ui_texts_search'],
    button_text_login: ['Login', 'ui_texts_login'],
    button_text_register: ['Register', 'ui_texts_login'],
  });
  protected readonly money = money;
  protected readonly search = signal<string | undefined>('');

  /** Entries that only say something, and those that stand for a single post. */
  protected readonly others = computed<TitleRow[]>(() =>
    this.page()
      .sections()
      .flatMap((section) => [
        ...(isLabel(section) ? [{ ...section, link: undefined }] : []),
        ...(Number(section.content_type_id) === 3 ? [{ ...section, link: postLink(section.post) }] : []),
      ]),
  );
}
