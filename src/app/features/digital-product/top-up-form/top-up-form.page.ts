import { Component } from '@angular/core';
import { formatNumber } from '@core/data/format-number';
import { granted, toOffers, withPrice } from '../biller';
import { CatalogueForm } from '../catalogue-form';
import { Catalogue, CatalogueFormPage, Category } from '../catalogue-form-page';
import { Found } from '../purchase';

/** Tops up an account that a customer number stands for. */
@Component({
  selector: 'app-top-up-form',
  imports: [CatalogueForm],
  template: `
    <app-catalogue-form [page]="this" />
  `,
})
export default class TopUpFormPage extends CatalogueFormPage {
  protected override async request(): Promise<Catalogue> {
    void this.findTitle('top-ups');
    return { categories: granted(await this.biller.getGroups(this.id)) };
  }

  protected async find(_customer_id: string, category: Category): Promise<Found | undefined> {
    if (!('product_group_id' in category)) return undefined;
    const answer = await this.busy(() => this.biller.getProducts(category.product_group_id));
    const offers = toOffers(granted(answer), withPrice(this.currency()));
    return offers.length ? { offers } : undefined;
  }

  protected ordered() {
    const { id, price } = this.purchase.offer()!;
    return { client_product_id: id, nominal: formatNumber(price) };
  }
}
