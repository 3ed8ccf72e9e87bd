/*
 * Fills the shared catalogue form for bills, taxes and prepaid goods, with the page's id deciding
 * which. request loads the categories and, for electricity, splits the products into meters and
 * tokens. Once a category is chosen, find either lists products to buy or asks the back-end what
 * is due. ordered then builds the order from whichever of the two the purchase holds.
 */
import { Component, inject, signal } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { toList, toText } from '@core/data/json';
import { money, toAmount } from '@core/shop/prices';
import { granted, PpobProduct, toOffers } from '../biller';
import { CatalogueForm } from '../catalogue-form';
import { Catalogue, CatalogueFormPage, Category } from '../catalogue-form-page';
import { Found } from '../purchase';

/**
 * Stays empty for everything but electricity.
 */
interface BillsCatalogue extends Catalogue {
  /** What a prepaid electricity meter takes */
  tokens: PpobProduct[];
}

interface PpobInquiryResult {
  success?: boolean;
  response?: { SALDO_TERPOTONG?: string; KET?: string };
}

/** Taxes have a page type of their own, and no entry among the biller's types. */
const taxes: Record<string, string> = { 69: 'PBB', 70: 'PKB' };
const electricity = '1';
const television = '4';
/** Among the products of electricity, these are the kinds of meters. */
const meters = ['PLNNONH', 'PLNPASCH', 'PLNPRAH'];
const prepaidMeter = 'PLNPRAH';
/** Television that sends a bill */
const billedTelevision = ['TVINDVS', 'TVTLKMV'];

/** Pays a bill or a tax, or buys what is paid beforehand. */
@Component({
  selector: 'app-bills-form',
  imports: [CatalogueForm],
  template: `
    <app-catalogue-form [page]="this" />
  `,
})
export default class BillsFormPage extends CatalogueFormPage<BillsCatalogue> {
  private readonly appData = inject(AppData);
  private readonly services = inject(ApiService);

  /**
   * Known at once for a tax, so id 69 shows PBB; for other ids it is empty until the name has been
   * fetched.
   */
  override readonly title = signal(taxes[this.id] ?? '');

  protected override async request(): Promise<BillsCatalogue> {
    // Taxes are left out because a name that isn't found comes back as an empty text, which would
    // wipe the title set above.
    if (!taxes[this.id]) void this.findTitle('bills');
    const products = await this.getCategories();
    if (String(this.id) !== electricity) return { categories: products, tokens: [] };
    // A product without a code counts as a token, since the empty text is not among the meters.
    const isMeter = ({ code }: Category) => meters.includes(code ?? '');
    return {
      categories: products.filter(isMeter),
      tokens: products.filter((product) => !isMeter(product)),
    };
  }

  /**
   * The id plays different roles. For electricity and taxes it is itself the group whose products
   * are the categories. For television the groups are the categories, so that find can open the
   * chosen one. For the rest the products of the first group are used, or an empty list if there
   * is no group.
   */
  private async getCategories(): Promise<Category[]> {
    const id = String(this.id);
    if (id === electricity || taxes[id]) return granted(await this.biller.getProducts(id));
    const answer = await this.biller.getGroups(id);
    if (id === television) return toList(answer.data);
    const [first] = granted(answer);
    return first ? granted(await this.biller.getProducts(first.product_group_id)) : [];
  }

  /** Tokens are the same for every meter; a bill is for one number. */
  protected override staysFound(category: Category | undefined): Found | undefined {
    // Prepaid meters need no search, as their tokens came along with the categories. Undefined for
    // other categories means that nothing found is kept.
    return category?.code === prepaidMeter ? this.tokens() : undefined;
  }

  private tokens(): Found {
    // The fee is added in the label only. A price of 20000 with a fee of 2500 is shown as 22500,
    // while the offer keeps 20000, which is also the nominal that gets ordered.
    const offers = toOffers(
      this.answer()?.tokens,
      ({ name, admin_fee }, price) => `${name} (${money(this.currency(), price + toAmount(admin_fee))})`,
    );
    return { offers };
  }

  protected async find(customer_id: string, category: Category): Promise<Found | undefined> {
    const { code = '' } = category;
    if (code === prepaidMeter) return this.tokens();
    // The last test also narrows the type, as only a product group has the product_group_id used
    // below. Television that sends a bill skips this branch and is inquired about like other
    // bills.
    if (
      String(this.id) === television &&
      !billedTelevision.includes(code) &&
      'product_group_id' in category
    ) {
      const answer = await this.busy(() => this.biller.getProducts(category.product_group_id));
      // A refused answer finds nothing. A granted one counts as found even if no product has a
      // price and the offers are empty.
      return answer.success ? { offers: toOffers(answer.data) } : undefined;
    }
    return this.inquire(customer_id, code);
  }

  /** What is still to be paid for the number. */
  private async inquire(customer_id: string, product_code: string): Promise<Found | undefined> {
    const body = { id: this.id, company_id: this.appData.appId, customer_id, product_code };
    const { success, response } = await this.busy(() =>
      this.services.postWithTokenInBody<PpobInquiryResult>('inquiry_ppob', body),
    );
    // Somebody who has typed on meanwhile asks for something else.
    if (!this.purchase.isSearching()) return undefined;
    const due = toText(response?.SALDO_TERPOTONG);
    // Both are needed: an answer that succeeds without an amount is treated as an unknown number.
    if (success !== true || due === undefined) return this.refuse('Id yang anda Masukan Tidak Ditemukan');
    // With "0" there is nothing to pay, so the category is dropped and the text in KET is shown.
    if (toAmount(due) <= 0) {
      this.purchase.dropCategory();
      this.refuse(response?.KET ?? '');
    }
    return { due };
  }

  /**
   * Typed to return undefined so that a caller can tell the user and report "nothing found" in one
   * return. The alert is not waited for.
   */
  private refuse(message: string): undefined {
    void this.alerts.show({ header: 'Invalid Customer ID', message });
  }

  /**
   * A chosen product is ordered by its own id and price. Without one it is a bill: the category's
   * id and code are sent, with the amount due as nominal.
   */
  protected ordered(category: Category) {
    const { offer, due } = this.purchase;
    const product = offer();
    return product
      ? { client_product_id: product.id, nominal: product.price }
      : { client_product_id: category.id, client_product_code: category.code, nominal: due() };
  }
}
