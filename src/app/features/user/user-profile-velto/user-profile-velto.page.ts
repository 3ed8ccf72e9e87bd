/*
 * Shows the signed-in account as a head, a list of facts and links to the pages that change it.
 * The account comes from VeltoAccounts and the stores from a request made on each entry; rows
 * combines the two, because the account knows its store only by id. While there is no account the
 * content stays empty. The rows can appear before the stores have arrived and are computed again
 * once they do.
 */
import { Component, computed, inject, signal } from '@angular/core';
import type { ViewWillEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { LanguageProvider } from '@core/client/language-provider';
import { uiTexts } from '@core/client/ui-texts';
import { accountFields } from '@core/velto/account-fields';
import { isFrench } from '@core/velto/french';
import { VeltoAccounts } from '@core/velto/velto-accounts';
import { VeltoStore, VeltoStores } from '@core/velto/velto-stores';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageHeader } from '@ui/page-header';
import { ProfileCard } from '../profile/profile-card';
import { ProfileHead } from '../profile/profile-head';
import { SettingsList } from '../profile/settings-list';

/** What the pet owners' server knows of the signed-in user, and the ways to change it. */
@Component({
  selector: 'app-user-profile-velto',
  imports: [FallbackPicture, IonContent, PageHeader, ProfileCard, ProfileHead, SettingsList],
  template: `
    <app-page-header [title]="texts().title_profile" [showSkeleton]="false" />
    <ion-content class="zq-page">
      @if (account(); as account) {
        <div class="reading">
          <app-profile-head [name]="account.first_name" />
          <app-profile-card [title]="texts().card_header_personal_information">
            <dl>
              @for (row of rows(); track row.field_key) {
                <dt class="zq-card-subtitle">{{ row.field_name }}</dt>
                <dd>
                  @if (row.field_key === 'rewardscard' && account.barcode) {
                    <img [appPicture]="account.barcode" fallback="" alt="" />
                  }
                  {{ row.value }}
                </dd>
              }
            </dl>
          </app-profile-card>
          <app-settings-list [pages]="pages()" />
        </div>
      }
    </ion-content>
  `,
  styleUrl: '../profile/profile-facts.scss',
  styles: `
    dd {
      white-space: pre-line;
    }

    /* A till reads the bars on white only. */
    img {
      display: block;
      max-width: 100%;
      margin: 4px 0;
      padding: 8px;
      border-radius: 8px;
      background: #fff;
    }
  `,
})
export default class UserProfileVeltoPage implements ViewWillEnter {
  /**
   * Holds the function and not its present value, so rows reads the language each time it is
   * computed.
   */
  private readonly language = inject(LanguageProvider).default_language;
  private readonly veltoStores = inject(VeltoStores);
  /**
   * Empty while loading and after a failed request; rows treats both alike and shows a dash for
   * the store.
   */
  private readonly stores = signal<VeltoStore[]>([]);

  protected readonly account = inject(VeltoAccounts).account;
  protected readonly texts = uiTexts({
    title_profile: ['My Profile', 'ui_texts_profile'],
    card_header_personal_information: ['Personal Information', 'ui_texts_profile'],
    edit_profile: ['Edit Profile', 'menu'],
    text_pet_list: ['Pet List', 'ui_texts_pets'],
  });
  protected readonly pages = computed(() => [
    { route: '/edit-profile-velto', icon: 'create', title: this.texts().edit_profile },
    { route: '/pet-list', icon: 'paw', title: this.texts().text_pet_list },
  ]);

  /** What the account says; what it says nothing of is left out. */
  protected readonly rows = computed(() => {
    const account = this.account();
    // Both ids are compared as strings, so a store with the number 12 matches an account that says
    // "12".
    const store = this.stores().find(({ id_store }) => String(id_store) === String(account?.id_store));
    // The raw card number decides whether there is a card at all. The formatted one is preferred
    // for display, but does not bring up the row by itself.
    const card = account?.rewardscard && (account.formatted_rewardscard || account.rewardscard);
    // The account is spread first so that the two values worked out above replace its raw ones.
    // The dash for an unknown store is a non-empty string, so that row survives the filter below.
    const values: Record<string, unknown> = { ...account, id_store: store?.name || '-', rewardscard: card };
    return accountFields(isFrench(this.language()), [
      'id_store',
      'first_name',
      'last_name',
      'email',
      'phone',
      'mobile',
      'address',
      'city',
      'postalcode',
      'rewardscard',
    ]).flatMap((field) => {
      const value = values[field.field_key];
      // An empty array makes flatMap drop the field. The test is truthiness, so null, an empty
      // string and the number 0 all remove the row.
      return value ? [{ ...field, value }] : [];
    });
  });

  /**
   * Ionic keeps pages alive in its navigation stack, so this hook, which runs on each entry, loads
   * the stores where a constructor would do so only once.
   */
  async ionViewWillEnter(): Promise<void> {
    // Clears what the last visit loaded, so that an old store name is not shown while the new list
    // is on its way.
    this.stores.set([]);
    // A failure is swallowed and gives an empty list: the facts about the account do not depend on
    // the stores and stay readable.
    this.stores.set(await this.veltoStores.getStores().catch(() => []));
  }
}
