/*
 * Explains in a text window how to pay by bank transfer and lists the accounts that can be paid
 * into. Both the explanation and the accounts come from the client's options; the explanation has
 * a built-in text to fall back on, the accounts have none. The page only informs: it sends nothing
 * and keeps no state of its own.
 */
import { Component, computed, inject } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { TextWindow } from '@ui/text-window';

/**
 * One entry of the option 'manual_payment_method_list'. The type describes what the template
 * reads, and nothing here checks an entry against it.
 */
interface ManualPaymentMethod {
  bank_name: string;
  /**
   * Without a message its paragraph is still there, but empty.
   */
  message?: string;
  /** Whose account it is */
  name: string;
  /**
   * Text and not a number, because an account number can begin with zeros: '0012' would become 12.
   * The template shows it unchanged, and its style lets the user select it.
   */
  number: string;
}

/**
 * The first step speaks of the accounts below, so the list has to stay after this text in the
 * window. It is HTML handed over as a string, and it stays in English whatever language the other
 * texts are in.
 */
const instruction = `
<p>1. Please transfer the required amount from an ATM or mobile banking to one of the accounts below.</p>
<p>2. Tap "Take Photo" to take the picture of receipt with your phone camera, or "Choose Photo" to take the picture from gallery.</p>
<p>3. The picture will be uploaded, the our admin will process your transaction*.</p>
<p>* Please note that invalid transaction receipt will be ignored.</p>`;

/** How to pay by bank transfer, and to which accounts. */
@Component({
  selector: 'app-how-to-pay',
  imports: [IonItem, IonList, IonListHeader, TextWindow],
  template: `
    <app-text-window
      [title]="appData.alert_button_cancel()"
      [heading]="texts().ui_text_subtitle"
      [html]="content()"
    >
      <ion-list class="zq-page-list" lines="full">
        <ion-list-header class="zq-page-listHeader">{{ texts().ui_text_title }}</ion-list-header>
        @for (method of methods(); track $index) {
          <ion-item class="zq-page-item">
            <section>
              <h2 class="zq-page-title title">{{ method.bank_name }}</h2>
              <p class="zq-page-subtitle">{{ method.message }}</p>
              <dl>
                <div>
                  <dt class="zq-page-subtitle">{{ texts().ui_text_account_owner_name }}</dt>
                  <dd class="zq-page-content bold">{{ method.name }}</dd>
                </div>
                <div>
                  <dt class="zq-page-subtitle">{{ texts().ui_text_account_number }}</dt>
                  <dd class="zq-page-content bold number">{{ method.number }}</dd>
                </div>
              </dl>
            </section>
          </ion-item>
        }
      </ion-list>
    </app-text-window>
  `,
  styles: `
    /* The rows bring room of their own. */
    ion-list {
      margin-inline: -16px;
    }

    section {
      width: 100%;
      margin: 12px 0;
      font-size: 0.875rem;
    }

    h2,
    p,
    dl,
    dd {
      margin: 0;
    }

    div {
      display: flex;
      justify-content: space-between;
      gap: 12px;
      padding-top: 4px;
    }

    /* To be copied into the bank's application */
    .number {
      user-select: text;
    }
  `,
})
export default class HowToPayPage {
  private readonly options = inject(DataOption);
  protected readonly appData = inject(AppData);
  protected readonly texts = uiTexts({
    ui_text_title: ['Payment Method List', 'ui_texts_manual_payments'],
    ui_text_subtitle: ['How to Pay', 'ui_texts_manual_payments'],
    ui_text_account_number: ['Account Number', 'ui_texts_manual_payments'],
    ui_text_account_owner_name: ['Account Owner Name', 'ui_texts_manual_payments'],
  });

  /**
   * An option that is missing or empty gives way to the built-in text, which is why this uses ||
   * and not ??, as the latter would let '' through.
   */
  protected readonly content = computed(
    () => this.options.getOption('manual_payment_instruction') || instruction,
  );
  /**
   * The entries have no id, and two accounts may be with the same bank, so the template tracks the
   * rows by their position.
   */
  protected readonly methods = computed(() =>
    this.options.getList<ManualPaymentMethod>('manual_payment_method_list'),
  );
}
