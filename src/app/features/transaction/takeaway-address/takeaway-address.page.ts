/*
 * Lets the buyer pick a pickup branch in a window and closes it with the result. The list is
 * loaded by an effect that depends on the connection and on `vendor_id`, so it is fetched again
 * when either one reports a change. The selection is kept as an id, and only `confirm()` turns it
 * back into a branch from the loaded list.
 */
import { Component, effect, inject, input, linkedSignal, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonItem } from '@ionic/angular/ion-item';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { ApiService } from '@core/backend/api-service';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { SavedAnswers } from '@core/backend/saved-answers';
import { uiTexts } from '@core/client/ui-texts';
import { toList } from '@core/data/json';
import { Id } from '@core/data/records';
import { windowCloser } from '@core/overlays/window-closer';
import { PickupBranch } from '@core/shop/pickup-branch';
import { RadioGroup } from '@ui/forms/radio-group';
import { WindowHeader } from '@ui/window-header';

/**
 * `data` may be missing even on success, which is why it goes through `toList` before it is
 * stored.
 */
interface BranchesAnswer {
  result: string;
  data?: PickupBranch[];
}

/** Where the buyer comes for the order. Hands back the branch, or an empty record when none is chosen. */
@Component({
  selector: 'app-takeaway-address',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonItem,
    IonListHeader,
    IonRadio,
    IonToolbar,
    RadioGroup,
    WindowHeader,
  ],
  template: `
    <app-window-header [title]="texts().alert_button_cancel" />
    <ion-content class="zq-page">
      <ion-radio-group
        class="zq-page-list"
        [attr.aria-label]="texts().ui_text_select_branch"
        [value]="takeaway()"
        (ionChange)="takeaway.set($event.detail.value)"
      >
        <ion-list-header class="zq-title">{{ texts().ui_text_select_branch }}</ion-list-header>
        @for (branch of takeawayAddresses(); track branch.id) {
          <ion-item class="zq-page-item">
            <ion-radio mode="md" justify="start" labelPlacement="end" [value]="branch.id">
              <strong class="zq-title">{{ branch.branch_name }}</strong>
              <br />
              <span class="zq-subtitle">{{ branch.address }}</span>
            </ion-radio>
          </ion-item>
        } @empty {
          @if (takeawayAddresses()) {
            <p class="zq-subtitle ion-padding">{{ texts().text_no_data_found }}</p>
          }
        }
      </ion-radio-group>
    </ion-content>
    <ion-footer class="zq-footerBg">
      <ion-toolbar class="zq-footer-toolbarBg">
        <ion-button class="zq-button" expand="block" (click)="confirm()">
          {{ texts().text_confirm_selection }}
        </ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
  styles: `
    ion-radio {
      width: 100%;
      padding: 12px 0;
    }

    ion-footer ion-button.md {
      margin-inline: 12px;
    }
  `,
  host: { class: 'ion-page' },
})
export default class TakeawayAddressPage {
  /** The branch that was chosen before */
  readonly id = input<Id>();
  /** Whose branches there are to choose from; 0 stands for the client itself. */
  readonly vendor_id = input<Id>(0);

  private readonly savedAnswers = inject(SavedAnswers);
  private readonly services = inject(ApiService);
  private readonly close = windowCloser();
  protected readonly texts = uiTexts({
    ui_text_select_branch: ['Please select one of the branch below', 'ui_texts_shopping_cart'],
    text_confirm_selection: ['Confirm Selection', 'ui_texts_shopping_cart'],
    alert_button_cancel: ['Cancel', 'ui_texts_general'],
    text_no_data_found: ['No data found.', 'ui_texts_general'],
  });

  /**
   * Undefined means not loaded yet, an empty list means there are no branches. The template says
   * "No data found." only in the second case.
   */
  protected readonly takeawayAddresses = signal<PickupBranch[] | undefined>(undefined);
  /**
   * Starts with the branch chosen before and can be overwritten by the radio group. A new `id`
   * from outside would replace the buyer's pick.
   */
  protected readonly takeaway = linkedSignal(() => this.id());

  constructor() {
    // With `equal` returning false, every report of the connection counts as a change, even one
    // that repeats the last. Otherwise true after true would not load again.
    const isOnline = toSignal(inject(ConnectivityProvider).appIsOnline, { equal: () => false });
    // Inputs aren't set yet in the constructor, while the effect runs later and sees the real
    // `vendor_id`. Only undefined, the state before the first report, is held back; false goes
    // through as well, so `load` is also tried offline.
    effect(() => {
      if (isOnline() !== undefined) void this.load(this.vendor_id());
    });
  }

  /**
   * The vendor is part of the copy's key, so lists of different vendors don't mix: vendor 7 has
   * "takeaway-address-7", the client itself "takeaway-address-0".
   */
  private async load(vendor_id: Id): Promise<void> {
    const answer = await this.savedAnswers.get<BranchesAnswer>({
      request: () => this.services.getWithToken('get_takeaway_address', { vendor_id }),
      about: ['result'],
      copyKey: `takeaway-address-${vendor_id}`,
      isForAll: true,
    });
    // Any other outcome leaves the list as it was. After a failed first load it is still
    // undefined, and `confirm()` depends on that.
    if (answer?.result === 'success') this.takeawayAddresses.set(toList(answer.data));
  }

  /**
   * Closes with one of three results: undefined while the list isn't loaded, the branch whose id
   * matches, or `{}` when the list is there but nothing in it matches. An empty list is truthy, so
   * it gives `{}` too.
   */
  protected confirm(): Promise<boolean> {
    const branches = this.takeawayAddresses();
    // Before they are known, what was chosen earlier stays.
    return this.close(branches && (branches.find(({ id }) => id === this.takeaway()) ?? {}));
  }
}
