/*
 * Shows the address book, lets the user pick where orders go, and adds, changes or deletes
 * entries. What request returns becomes answer(), details gives those addresses their texts, and
 * cards are computed from details. The selection comes from ChosenAddress, with the back-end's
 * default behind it. A change or deletion that the back-end has confirmed goes through putInPlace,
 * which rewrites the answer, lets ChosenAddress follow and then asks the back-end again.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import { IonRadio } from '@ionic/angular/ion-radio';
import { ApiService } from '@core/backend/api-service';
import { ContentParams } from '@core/backend/func-page-loader';
import { isRefused } from '@core/backend/refused';
import { AddressOrigin } from '@core/client/address-origin';
import { AppEvents } from '@core/client/app-events';
import { uiTexts } from '@core/client/ui-texts';
import { withTexts } from '@core/data/address';
import { toList } from '@core/data/json';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Address, Id } from '@core/data/records';
import { Modals } from '@core/overlays/modals';
import { Toasts } from '@core/overlays/toasts';
import { ContentPage } from '@core/pages/content-page';
import { failureAlert } from '@core/shop/shop-alerts';
import { ChosenAddress } from '@core/user/chosen-address';
import { AddressCard } from '@ui/address-card';
import { AppIcon } from '@ui/app-icon';
import { EmptyState } from '@ui/empty-state';
import { RadioGroup } from '@ui/forms/radio-group';
import { Gradually } from '@ui/gradually';
import { PageFrame } from '@ui/page-frame';
import { PageHeader } from '@ui/page-header';
import { Skeleton, textBars } from '@ui/skeleton';
import { addressLines } from './address-lines';

interface AddressBook {
  company_user_addresses: Address[];
  /** Whoever has never had an address gets no book at all. */
  isMissing?: boolean;
  /** Its first address is stored, and has yet to come back. */
  isAwaited?: boolean;
}

/** The user's address book. One of its entries is where the next order goes. */
@Component({
  selector: 'app-address-list',
  imports: [
    AddressCard,
    AppIcon,
    EmptyState,
    Gradually,
    IonButton,
    IonFooter,
    IonItemDivider,
    IonRadio,
    PageFrame,
    PageHeader,
    RadioGroup,
    Skeleton,
  ],
  templateUrl: './address-list.page.html',
  styleUrl: './address-list.page.scss',
})
export default class AddressListPage extends ContentPage<AddressBook> {
  private readonly chosenAddress = inject(ChosenAddress);
  private readonly modals = inject(Modals);
  private readonly origin = inject(AddressOrigin);
  private readonly services = inject(ApiService);
  private readonly toasts = inject(Toasts);
  protected readonly deleting = new OneAtATime();

  protected override readonly asksOnEntry = true;
  protected override readonly about = ['company_user_addresses'] as const;
  protected readonly bars = textBars;
  protected readonly texts = uiTexts({
    text_address_list: ['Address List', 'ui_texts_address_list'],
    text_select_active_address: ['Select Active Address', 'ui_texts_address_list'],
    text_shipping_address: ['Shipping Address', 'ui_texts_address_list'],
    text_billing_address: ['Billing Address', 'ui_texts_address_list'],
    text_change_address: ['Change address', 'ui_texts_address_list'],
    text_delete_address: ['Delete', 'ui_texts_address_list'],
    text_add_new_address: ['Add New Address', 'ui_texts_address_list'],
    text_address_deleted: ['Address deleted', 'ui_texts_address_list'],
  });
  readonly title = computed(() => this.texts().text_address_list);

  /** Without a network there may be nothing to wait for. */
  private readonly hasLoaded = signal(false);
  /**
   * An awaited book keeps the skeleton up although there is an answer. Without an answer it shows
   * until load has run through, so a load that brought nothing doesn't leave it standing for good.
   */
  override readonly showSkeleton = computed(() => {
    const book = this.answer();
    return book ? book.isAwaited === true : !this.hasLoaded();
  });
  /**
   * An empty list still counts as a book unless isMissing is set.
   */
  protected readonly hasBook = computed(() => !!this.answer() && !this.answer()?.isMissing);
  readonly details = computed(() => this.withTexts(this.answer()));
  protected readonly cards = computed(() =>
    this.details().map((address) => ({
      id: address.id ?? undefined,
      address,
      sides: addressLines(address, this.origin.scheme(), this.texts()),
    })),
  );
  /**
   * Undefined until loadDefault has its answer. It matters only while ChosenAddress holds no
   * address with an id.
   */
  private readonly default_address_id = signal<Id | undefined>(undefined);
  /** Where the next order goes: as chosen here, or else as the back-end remembers. */
  protected readonly selected = computed(() =>
    String(this.chosenAddress.address()?.id ?? this.default_address_id() ?? ''),
  );

  /**
   * takeUntilDestroyed gets no argument, so it has to be called in an injection context such as
   * this constructor. It ends the subscription together with the page.
   */
  constructor() {
    super();
    inject(AppEvents)
      .on('address_saved_late')
      .pipe(takeUntilDestroyed())
      .subscribe(() => void this.followSaved());
  }

  protected override copyKey(): string {
    return 'address-list';
  }

  protected override async params(): Promise<ContentParams> {
    return { user_id: (await this.userData.getUser())?.id };
  }

  /**
   * The flag falls before the base class loads and rises once that has resolved. If the load
   * throws, it stays false.
   */
  protected override async load(): Promise<void> {
    this.hasLoaded.set(false);
    await super.load();
    this.hasLoaded.set(true);
  }

  /**
   * Without a user nothing is asked and the book is missing. An array in place of an object means
   * the same. A refusal is thrown, so that it can't pass for an empty book.
   */
  protected override async request({ user_id }: ContentParams): Promise<AddressBook> {
    if (user_id === undefined) return { company_user_addresses: [], isMissing: true };
    // Read before the request, to notice what happens while it runs. If the edition was 3 and is 4
    // when the answer comes, or another user is at the phone by then, the book is still returned
    // but ChosenAddress doesn't follow it.
    const edition = this.chosenAddress.edition();
    const answer = await this.services.get<Partial<AddressBook> | []>('get_address_list', { user_id });
    if (isRefused(answer as object)) throw new Error('The address book was refused');
    const book = Array.isArray(answer)
      ? { company_user_addresses: [], isMissing: true }
      : { company_user_addresses: toList(answer.company_user_addresses) };
    const isCurrent = this.userData.user()?.id === user_id && this.chosenAddress.edition() === edition;
    if (isCurrent) await this.chosenAddress.follow(this.withTexts(book));
    // Not awaited, so the book needn't wait for the default. A failure is caught in loadDefault.
    void this.loadDefault(user_id);
    return book;
  }

  private withTexts(book: AddressBook | undefined): Address[] {
    return toList(book?.company_user_addresses).map((address) =>
      withTexts(address, this.origin.app_origin()),
    );
  }

  /**
   * A failed request keeps the default known so far, while an answer without data clears it.
   */
  private async loadDefault(user_id: Id): Promise<void> {
    const answer = await this.services
      .getWithToken<{ data?: { value?: Id } | null }>('get_default_address_list', { user_id })
      .catch(() => undefined);
    if (answer) this.default_address_id.set(answer.data?.value);
  }

  protected async openInputAddress(): Promise<void> {
    const result = await this.modals.open<{ added?: boolean }>('input-address');
    if (result?.added) await this.followSaved();
  }

  /** Where there was no address yet, the first one is on its way now. */
  private async followSaved(): Promise<void> {
    // Only an empty book gives way to the awaited one and its skeleton. Entries already on show
    // stay there during the renewal.
    if (!this.details().length) this.replace({ company_user_addresses: [], isAwaited: true });
    await this.renew();
  }

  protected async openChangeAddress(detailProps: Address): Promise<void> {
    const result = await this.modals.open<{ changed: true; address: Address }>('change-address', {
      detailProps,
    });
    if (result?.changed) await this.putInPlace(detailProps, result.address);
  }

  /** What the back-end has stored holds at once on this phone, whatever becomes of the next answer. */
  private async putInPlace({ id }: Address, changed?: Address): Promise<void> {
    // Replaces or removes in one pass. The entry with this id becomes changed, or nothing when
    // changed is left out: from the ids 1, 2 and 3, deleting 2 leaves 1 and 3.
    const book = toList(this.answer()?.company_user_addresses).flatMap((one) =>
      one.id === id ? (changed ?? []) : one,
    );
    // When the last entry goes, the book is marked as missing, which turns hasBook false.
    this.replace({ company_user_addresses: book, isMissing: !book.length });
    // Has to follow replace, because details is computed from the answer that was just replaced.
    await this.chosenAddress.followChange(this.details());
    // Left to run by itself, so the toast after a deletion doesn't wait for the network.
    void this.renew();
  }

  /** Holds at once on this phone. The back-end is told, so that others hear of it. */
  protected async addressSelected(id: string): Promise<void> {
    // The choice arrives as a string, so the ids are compared as strings: 12 matches "12". An id
    // that isn't in the book changes nothing.
    const address = this.details().find((one) => String(one.id) === id);
    const user = await this.userData.getUser();
    if (!address || !user) return;
    await this.chosenAddress.choose(address);
    const body = { default_address_id: address.id };
    // A failure is swallowed, because the choice has already been made on the phone and stays.
    await this.services
      .postWithToken('save_default_address_list', body, { user_id: user.id })
      .catch(() => undefined);
  }

  protected deleteAddress(address: Address): Promise<void> {
    return this.deleting.run(async () => {
      // Taken before the request, so that it can tell afterwards whether the one who asked is
      // still at the phone.
      const asker = this.newAsker();
      try {
        const params = { user_id: this.userData.user()?.id, address_id: address.id ?? undefined };
        const answer = await this.services.getWithToken('delete_address_list', params);
        // Throwing sends a refusal the same way as a failed request: the alert, then a fresh look
        // at the book.
        if (isRefused(answer as object)) throw new Error('Refused');
        // The next user's address book is another one.
        if (!asker.isAtPhone) return;
        // Without a second argument this takes the entry out of the book.
        await this.putInPlace(address);
        await this.toasts.show(this.texts().text_address_deleted, 2000);
      } catch {
        await asker.tell(failureAlert);
        // It may be gone all the same.
        if (asker.isAtPhone) await this.renew();
      }
    });
  }
}
