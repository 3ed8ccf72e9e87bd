/*
 * Draws any of the product list pages, which hand themselves over as the input and keep the data,
 * the choice and the layout. What stands here is only what drawing needs: texts, amounts,
 * placeholders and the order in which parts appear.
 */
import { Component, input } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';
import { uiTexts } from '@core/client/ui-texts';
import { money } from '@core/shop/prices';
import { EmptyState } from '@ui/empty-state';
import { Gradually, partByPart } from '@ui/gradually';
import { PageFrame } from '@ui/page-frame';
import { BuyBar } from '@ui/shop/buy-bar';
import { productTexts } from '@ui/shop/product-texts';
import { SortBox } from '@ui/shop/sort-box';
import { Bar, Skeleton } from '@ui/skeleton';
import { ProductCard } from './product-card';
import { ProductListPage } from './product-list-page';
import { ProductRow } from './product-row';

/** A whole page of products, as the page's layout wants it. What is put inside stands above them. */
@Component({
  selector: 'app-product-list-screen',
  imports: [BuyBar, EmptyState, Gradually, IonFooter, PageFrame, ProductCard, ProductRow, Skeleton, SortBox],
  templateUrl: './product-list-screen.html',
  styleUrl: './product-list-screen.scss',
})
export class ProductListScreen {
  /**
   * Bound only after construction, so it is read inside functions and not while the fields are set
   * up.
   */
  readonly page = input.required<ProductListPage>();
  /** The rows come first. */
  protected readonly parts = partByPart(1, () => !this.page().showSkeleton());

  protected readonly texts = uiTexts({
    ...productTexts,
    text_item: ['item(s)', 'ui_texts_shopping_cart'],
  });
  /**
   * Kept as a field because a template reaches the members of its class, not the imports.
   */
  protected readonly money = money;
  protected readonly rowBars: Bar[] = [
    ['33vw', '30vmin'],
    ['85%', '18px'],
    ['45%', '14px'],
    ['60%', '24px'],
  ];
  protected readonly cardBars: Bar[] = [['100%', '70vw']];
}
