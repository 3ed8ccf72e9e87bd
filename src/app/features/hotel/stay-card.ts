import { Component, computed, inject, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonCard } from '@ionic/angular/ion-card';
import { IonRouterLinkWithHref } from '@ionic/angular/ion-router-link';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { money } from '@core/shop/prices';
import { readProduct } from '@core/shop/product';
import { nightPrice, StayPost } from '@core/shop/stay';
import { FallbackPicture } from '@ui/fallback-picture';
import { RichText } from '@ui/rich-text';
import { ProductBadges } from '@ui/shop/product-badges';
import { RoomsLeft } from '@ui/shop/rooms-left';
import { stayKind } from './stay-kind';

/** A stay in a list: what it looks like, how much of it is left, and what a night or a day costs. */
@Component({
  selector: 'app-stay-card',
  imports: [FallbackPicture, IonCard, IonRouterLinkWithHref, ProductBadges, RichText, RoomsLeft, RouterLink],
  template: `
    <a [routerLink]="link()">
      <div class="picture">
        <img [appPicture]="stay().featured_image_path" alt="" loading="lazy" decoding="async" />
        <h2 class="title-big">{{ stay().title }}</h2>
      </div>
      <ion-card class="zq-card">
        <app-product-badges [product]="product()" [words]="texts()" />
        <app-rich-text class="zq-content" [html]="stay().summary" />
        <app-rooms-left [room]="stay().hotel_room_master" [text]="texts().text_room_left" />
        <p>
          @if (price()) {
            <strong class="zq-price title">{{ price() }}</strong>
          }
          <span class="zq-subtitle subtitle">{{ texts().text_room_night }}</span>
        </p>
      </ion-card>
    </a>
  `,
  styleUrl: './stay-card.scss',
})
export class StayCard {
  readonly stay = input.required<StayPost>();
  readonly link = input.required<unknown[]>();

  private readonly options = inject(DataOption);
  protected readonly texts = uiTexts(inject(stayKind).texts);
  protected readonly product = computed(() =>
    readProduct(this.stay(), this.options, Date.now(), this.stay().post_meta ?? []),
  );
  protected readonly price = computed(() => {
    const price = nightPrice(this.stay().hotel_room_master ?? {});
    return price === undefined ? '' : money(this.options.currency(), price);
  });
}
