import { Component, signal } from '@angular/core';
import { PpobType } from '../biller';
import { BillerMenu, BillerMenuPage } from '../biller-menu';

/** The types that are accounts to be topped up. */
const accounts: unknown[] = [10, 19, 20, 22];

@Component({
  selector: 'top-up-product-list',
  imports: [BillerMenu],
  template: `
    <app-biller-menu [page]="this" />
  `,
})
export default class TopUpProductListPage extends BillerMenuPage<PpobType> {
  readonly title = signal('Top Up');

  protected override request() {
    return this.biller.getTypes('top-ups');
  }

  protected override isListed({ type }: PpobType): boolean {
    return accounts.includes(type);
  }

  protected linkTo({ type }: PpobType): [string, number | string] {
    return ['/top-up-form', type];
  }
}
