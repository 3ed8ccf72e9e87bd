/*
 * Lists the pets of the user's account and opens the input window to add or change one. request
 * supplies the data to ContentPage, whose `answer` feeds `pets` and so the template. The list is
 * refreshed in two ways: openPet reloads when the window returns `added`, and the event
 * `pet_saved_late` renews it when a save could not be reported that way.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { AppEvents } from '@core/client/app-events';
import { uiTexts } from '@core/client/ui-texts';
import { toList } from '@core/data/json';
import { Modals } from '@core/overlays/modals';
import { ContentPage } from '@core/pages/content-page';
import { Pet } from '@core/velto/breeds';
import { VeltoAccounts } from '@core/velto/velto-accounts';
import { EmptyState } from '@ui/empty-state';
import { FooterButton } from '@ui/footer-button';
import { PageFrame } from '@ui/page-frame';

/** The user's pets. A tap on one changes it. */
@Component({
  selector: 'app-pet-list',
  imports: [EmptyState, FooterButton, IonFooter, IonItem, IonLabel, IonList, PageFrame],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #skeleton />
      <ng-template #content>
        <ion-list class="zq-page-list" lines="full">
          @for (pet of pets(); track pet.id_pet) {
            <ion-item class="zq-page-item" button (click)="openPet(pet)">
              <ion-label class="zq-page-title ion-text-wrap">{{ pet.name }}</ion-label>
            </ion-item>
          } @empty {
            <app-empty-state picture="assets/zamrin/paw.png" [text]="texts().text_no_pets" />
          }
        </ion-list>
      </ng-template>
      <ion-footer class="zq-footerBg">
        <app-footer-button icon="add" [text]="texts().btn_text_add_new_pet" (pressed)="openPet()" />
      </ion-footer>
    </app-page-frame>
  `,
})
export default class PetListPage extends ContentPage<{ pets: Pet[] | null }> {
  private readonly accounts = inject(VeltoAccounts);
  private readonly modals = inject(Modals);

  protected override readonly about = ['pets'] as const;
  protected override readonly keepsCopy = false;
  protected override readonly asksOnEntry = true;
  override readonly showBackButton = signal(true);

  protected readonly texts = uiTexts({
    text_pet_list: ['Pet List', 'ui_texts_pets'],
    btn_text_add_new_pet: ['Add New Pet', 'ui_texts_pets'],
    text_no_pets: ['No Pets', 'ui_texts_pets'],
  });
  readonly title = computed(() => this.texts().text_pet_list);
  /**
   * Passed through toList because there is no answer before the first load and its `pets` may be
   * null.
   */
  protected readonly pets = computed(() => toList(this.answer()?.pets));

  /**
   * Subscribed in the constructor because inject and takeUntilDestroyed without an argument need
   * an injection context. The subscription ends with the page.
   */
  constructor() {
    super();
    inject(AppEvents)
      .on('pet_saved_late')
      .pipe(takeUntilDestroyed())
      .subscribe(() => void this.renew());
  }

  /**
   * Whatever empty value getPets gives, undefined for instance, is stored as null, so the answer
   * itself is still an object and counts as having come.
   */
  protected override async request(): Promise<{ pets: Pet[] | null }> {
    return { pets: (await this.accounts.getPets()) || null };
  }

  /**
   * Called with a pet from a row and without one from the footer button. In the second case no
   * properties are passed, and the window starts blank.
   */
  protected async openPet(detailProps?: Pet): Promise<void> {
    const result = await this.modals.open<{ added?: boolean }>('input-pet', detailProps && { detailProps });
    // A window that is closed without saving gives no `added`, and the list stays as it is.
    if (!result?.added) return;
    // Dropped before the reload, so that the pets from before the change are not shown while the
    // new ones are fetched.
    this.answer.set(undefined);
    await this.load();
  }
}
