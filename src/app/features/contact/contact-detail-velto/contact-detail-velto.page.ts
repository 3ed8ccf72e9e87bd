/*
 * Shows one store, picked out of the list of all stores. The request wraps that list in an object,
 * the store is found in the answer by the id of the page, and readStore turns it into the contact
 * that the shared screen draws. Title and emptiness follow from the same chain of computed values.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { ContentPage } from '@core/pages/content-page';
import { VeltoStore, VeltoStores } from '@core/velto/velto-stores';
import { ContactScreenPage, plainLayout } from '../contact-page';
import { ContactScreen } from '../contact-screen';
import { readStore } from '../store';

/** A store of the pet owners' edition. Its server tells of all of them at once. */
@Component({
  selector: 'app-contact-detail-velto',
  imports: [ContactScreen],
  template: `
    <app-contact-screen [page]="this" />
  `,
})
export default class ContactDetailVeltoPage
  extends ContentPage<{ stores: VeltoStore[] }>
  implements ContactScreenPage
{
  private readonly veltoStores = inject(VeltoStores);
  private readonly days = uiTexts({
    ui_text_monday: ['Monday', 'ui_texts_days'],
    ui_text_tuesday: ['Tuesday', 'ui_texts_days'],
    ui_text_wednesday: ['Wednesday', 'ui_texts_days'],
    ui_text_thursday: ['Thursday', 'ui_texts_days'],
    ui_text_friday: ['Friday', 'ui_texts_days'],
    ui_text_saturday: ['Saturday', 'ui_texts_days'],
    ui_text_sunday: ['Sunday', 'ui_texts_days'],
  });

  protected override readonly keepsCopy = false;
  protected override readonly asksOnEntry = true;
  protected override readonly about = ['stores'] as const;
  override readonly showBackButton = signal(true).asReadonly();
  readonly layout = plainLayout;

  /**
   * The id is made a string first, because the strict comparison would tell the number 7 from the
   * text "7".
   */
  private readonly store = computed(() =>
    this.answer()?.stores.find(({ id_store }) => String(id_store) === this.id),
  );
  /**
   * Until a store is found, an empty object stands in, so contact and title have empty texts to
   * give and needn't handle undefined.
   */
  readonly contact = computed(() => readStore(this.store() ?? {}, this.days()));
  readonly title = computed(() => this.contact().name);
  /**
   * Waits for the loading to end; otherwise the page would call itself empty before the stores
   * arrive.
   */
  readonly isEmpty = computed(() => !this.isWaiting() && !this.store());

  protected override async request() {
    return { stores: await this.veltoStores.getStores() };
  }
}
