import { Component, computed, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { uiTexts } from '@core/client/ui-texts';
import { money } from '@core/shop/prices';
import { amount } from '@core/shop/product';
import { readPrices } from '@core/shop/stay';
import { CommentSection } from '@ui/comments/comment-section';
import { PageFrame } from '@ui/page-frame';
import { PictureSlides } from '@ui/picture-slides';
import { RichText } from '@ui/rich-text';
import { BuyBar } from '@ui/shop/buy-bar';
import { ProductBadges } from '@ui/shop/product-badges';
import { productTexts } from '@ui/shop/product-texts';
import { RoomsLeft } from '@ui/shop/rooms-left';
import { headingBars, Skeleton, textBars } from '@ui/skeleton';
import { stayKind } from './stay-kind';
import { StayPage } from './stay-page';

/** A whole page about a stay. */
@Component({
  selector: 'app-stay-screen',
  imports: [
    BuyBar,
    CommentSection,
    IonButton,
    IonCard,
    IonFooter,
    IonSkeletonText,
    PageFrame,
    PictureSlides,
    ProductBadges,
    RichText,
    RoomsLeft,
    Skeleton,
  ],
  templateUrl: './stay-screen.html',
  styleUrl: './stay-screen.scss',
})
export class StayScreen {
  readonly page = input.required<StayPage>();

  protected readonly texts = uiTexts({
    ...inject(stayKind).texts,
    button_text_add_to_cart: productTexts.button_text_add_to_cart,
  });
  protected readonly headingBars = headingBars;
  protected readonly textBars = textBars;
  protected readonly showPriceDetails = signal(false);

  /** Without any, one place says so. */
  protected readonly pictures = computed(() => {
    const images = this.page().images();
    return images.length ? images : [''];
  });
  /** When the guests come and go, and how many of them there may be. */
  protected readonly facts = computed(() => {
    const page = this.page();
    const texts = this.texts();
    const times = [
      [texts.text_checkin_date, page.date()],
      [texts.text_cst_checkin, page.detail('cst_checkin')],
      [texts.text_cst_checkout, page.detail('cst_checkout')],
    ].map(([text, time]) => time && `${text} ${time}`);
    if (page.detail('extra_price') !== 'YES') return times.filter(Boolean);
    const guests = [
      [page.detail('min_guest'), texts.text_min_guest],
      [page.room().max_guest, texts.text_max_guest],
      [this.asReceived(page.detail('extra_price_per_guest')), texts.text_extra_price_guest_night],
    ].map(([value, text]) => value && `${value} ${text}`);
    return [...times, ...guests].filter(Boolean);
  });
  protected readonly prices = computed(() => {
    const { nights, guests } = readPrices(this.page().room());
    const { text_night, text_room, text_extra_price_guest } = this.texts();
    const rooms = `${text_room} ${this.page().rooms()}`;
    return [
      ...nights.map((price, index) => [`${text_night} ${index + 1} x ${rooms}`, this.money(price)]),
      ...guests.map((price, index) => [
        `${text_extra_price_guest} ${text_night} ${index + 1}`,
        this.asReceived(price),
      ]),
    ];
  });

  protected money(value: number | string | null | undefined): string {
    const known = amount(value);
    return known === undefined ? '' : money(this.page().currency(), known);
  }

  private asReceived(value: number | string | null): string {
    return amount(value) === undefined ? '' : `${this.page().currency()} ${value}`.trim();
  }
}
