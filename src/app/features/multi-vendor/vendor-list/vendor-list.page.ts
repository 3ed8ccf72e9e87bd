import { Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { ApiService } from '@core/backend/api-service';
import { ContentParams } from '@core/backend/func-page-loader';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { toList, toNumber } from '@core/data/json';
import { Latest } from '@core/data/latest';
import { OneAtATime } from '@core/data/one-at-a-time';
import { TermResponse } from '@core/data/records';
import { titleOfTerm } from '@core/data/terms';
import { HandOver } from '@core/navigation/hand-over';
import { Alerts } from '@core/overlays/alerts';
import { PagedListPage } from '@core/pages/paged-list-page';
import { shopOf } from '@core/shop/product';
import { DevicePlatform } from '@device/device-platform';
import { AppIcon } from '@ui/app-icon';
import { EmptyState } from '@ui/empty-state';
import { FieldFrame } from '@ui/forms/field-frame';
import { SearchSelect } from '@ui/forms/search-select';
import { PageFrame } from '@ui/page-frame';
import { PictureRow } from '@ui/picture-row';
import { showsLocation, VendorListEntry } from '../vendor';
import { vendorFilter } from '../vendor-filter';
import { VendorLines } from '../vendor-lines';
import { ShopperPlace } from './shopper-place';

/** What a list is asked for. An empty id stands for all. */
interface Question extends ContentParams {
  category: string;
  industry: string;
  userLat: number;
  userLng: number;
}
type Filters = Pick<Question, 'category' | 'industry'>;

interface VendorListResponse extends TermResponse {
  list_vendor?: VendorListEntry[];
  current_page?: number | string;
  /** What the answer answers. The page adds it, so that a copy tells, too. */
  asked?: Question;
}

/** The vendors of a marketplace, the nearest first. */
@Component({
  selector: 'app-vendor-list',
  imports: [
    AppIcon,
    EmptyState,
    FieldFrame,
    IonButton,
    IonSpinner,
    PageFrame,
    PictureRow,
    SearchSelect,
    VendorLines,
  ],
  providers: [ShopperPlace],
  templateUrl: './vendor-list.page.html',
  styleUrl: './vendor-list.page.scss',
  host: { class: 'list-below' },
})
export default class VendorListPage extends PagedListPage<VendorListResponse, VendorListEntry> {
  private readonly alerts = inject(Alerts);
  private readonly handOver = inject(HandOver);
  private readonly options = inject(DataOption);
  private readonly place = inject(ShopperPlace);
  private readonly platform = inject(DevicePlatform);
  private readonly services = inject(ApiService);

  protected override readonly about = ['term', 'list_vendor'] as const;
  /** Sorted by the way from the shopper's place, it serves nobody else. A plain `false` would keep it like a ticket. */
  protected override readonly isForAll = () => false;
  readonly title = computed(() => titleOfTerm(this.answer(), this.languageProvider.default_language()));
  protected readonly texts = uiTexts({
    ui_text_get_current_location: ['Get My Location', 'ui_texts_vendor'],
    ui_text_current_location: ['My Location', 'ui_texts_vendor'],
    ui_text_change_industry: ['Change Industry', 'ui_texts_vendor'],
    ui_text_change_category: ['Change Category', 'ui_texts_vendor'],
    ui_text_clear_selection: ['Clear Selection', 'ui_texts_vendor'],
    title_search: ['Search', 'ui_texts_search'],
    ui_text_location_service_title: ['Location Service', 'ui_texts_general'],
    ui_text_location_service_message: [
      'Please allow/turn on the location service before continue',
      'ui_texts_general',
    ],
  });

  protected readonly locating = new OneAtATime();
  protected readonly currentLocation = computed(
    () => this.place.street() || this.texts().ui_text_current_location,
  );
  protected readonly show_vendor_location = computed(() => showsLocation(this.options));

  /** A choice that has got no answer yet */
  private readonly pending = signal<Filters | undefined>(undefined);
  private readonly filters = computed<Filters>(
    () => this.pending() ?? this.answer()?.asked ?? { category: '', industry: '' },
  );
  private readonly offered = {
    industry: vendorFilter('industry', `industry-vendor-list_${this.id}`),
    category: vendorFilter('category', `category-vendor-list_${this.id}`),
  };
  protected readonly selects = computed(() => [
    this.selectFor('industry', this.texts().ui_text_change_industry),
    this.selectFor('category', this.texts().ui_text_change_category),
  ]);

  private readonly asking = new Latest();
  private readonly isAsking = signal<boolean | undefined>(undefined);
  override readonly showSkeleton = computed(
    () => this.isAsking() || (this.isWaiting() && this.locating.isBusy()),
  );

  /** The page for the goods of each vendor */
  protected readonly shopId = computed(() => toList(this.answer()?.term_child)[0]?.id);

  private selectFor(kind: keyof Filters, title: string) {
    const filter = this.offered[kind];
    const choices = filter.entries().map(({ id, name }) => ({ value: String(id), label: name }));
    return { kind, title, filter, choices, value: this.filters()[kind] };
  }

  /** On a phone, the list begins with the position. */
  protected override begin(): Promise<void> {
    return this.platform.isPhone ? this.getCurrentLocation() : this.load();
  }

  protected getCurrentLocation(): Promise<void> {
    return this.locating.run(async () => {
      if (await this.place.find()) void this.load();
      // Whoever has gone on meanwhile isn't disturbed.
      else if (this.element.matches('ion-router-outlet > :not(.ion-page-hidden)')) void this.showAlert();
    });
  }

  private async showAlert(): Promise<void> {
    const { ui_text_location_service_title: header, ui_text_location_service_message: message } =
      this.texts();
    await this.alerts.show({ header, message, buttons: [{ text: 'OK' }] });
  }

  protected choose(kind: keyof Filters, id: string): void {
    this.pending.set({ ...this.filters(), [kind]: id });
    void this.load();
  }

  /** What is on screen stays until there is an answer. Without one, the selects go back to what it shows. */
  protected override async load(): Promise<void> {
    const isNewest = this.asking.begin();
    this.isAsking.set(true);
    void this.place.nameStreet();
    await super.load();
    if (!isNewest()) return;
    this.pending.set(undefined);
    this.isAsking.set(false);
  }

  protected override refresh(): Promise<void> {
    return this.answer() ? super.renew() : this.load();
  }

  /** The list stays as it was asked for until somebody pulls: the phone may be elsewhere by now. */
  protected override async renew(): Promise<void> {
    return undefined;
  }

  /** Nearest first: a list that was made elsewhere has another order. */
  protected override update(answer: VendorListResponse): void {
    this.take(answer);
  }

  /** While there is no position yet, nobody has asked for a list that could have failed. */
  protected override async followNetwork(isOnline: boolean): Promise<void> {
    if (this.isAsking() !== undefined) await super.followNetwork(isOnline);
  }

  protected override copyKey(): string | undefined {
    const { category, industry } = this.filters();
    return category || industry ? undefined : `vendor-list_${this.id}`;
  }

  protected override params(): Question {
    const { category, industry } = this.filters();
    const { latitude: userLat, longitude: userLng } = this.place.position;
    return { category, industry, userLat, userLng };
  }

  protected override async request({ page, ...question }: Question): Promise<VendorListResponse> {
    // A further page belongs to the list on screen, whatever has been looked for since.
    const asked = (page && this.answer()?.asked) || question;
    const answer = await this.services.get<VendorListResponse>('get_vendor_list', {
      ...asked,
      term_id: this.id,
      lang: (await this.languageProvider.getDefaultLanguage()) || 'english',
      sortByLoc: 'asc',
      per_page: 8,
      page: page ?? 1,
    });
    return { ...answer, asked, next_page: (toNumber(answer.current_page) || page || 1) + 1 };
  }

  protected override menuPlace() {
    return { id: this.id };
  }

  /** Where the user is goes along: the shop tells how far away it is. */
  protected goToVendorProductList({ id: vendor_id }: VendorListEntry): void {
    const id = this.shopId();
    if (id === undefined || vendor_id === undefined) return;
    const { userLat, userLng } = this.answer()?.asked ?? this.params();
    this.handOver.vendorData.set({ vendor_id, userLat, userLng });
    this.execFunction({ action: 'push_page', data: shopOf(vendor_id, id) });
  }
}
