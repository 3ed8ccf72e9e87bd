/*
 * Draws a button, either with words or as a round icon, and on a click hands FuncProvider the
 * action together with the data that whatsappOffer builds from an option and the product.
 */
import { booleanAttribute, Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { FuncProvider } from '@core/actions/func-provider';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { whatsappOffer } from '@core/shop/whatsapp-offer';
import { AppIcon } from '../app-icon';

/** Opens a chat with the seller about a product. */
@Component({
  selector: 'app-chat-button',
  imports: [AppIcon, IonButton],
  template: `
    <ion-button
      class="zq-button"
      [class.round]="iconOnly()"
      size="small"
      [attr.aria-label]="texts().ui_text_whatsapp"
      (click)="askSeller()"
    >
      @if (iconOnly()) {
        <app-icon slot="icon-only" code="logo-whatsapp" />
      } @else {
        <app-icon slot="start" code="logo-whatsapp" />
        {{ texts().ui_text_whatsapp }}
      }
    </ion-button>
  `,
  styles: `
    ion-button {
      margin: 0;
    }

    .round {
      --border-radius: 50%;

      width: 40px;
      height: 40px;
    }
  `,
})
export class ChatButton {
  readonly product = input.required<string>();
  /**
   * The transform lets the bare attribute `iconOnly` count as true, without a binding.
   */
  readonly iconOnly = input(false, { transform: booleanAttribute });

  private readonly funcProvider = inject(FuncProvider);
  private readonly options = inject(DataOption);
  /**
   * Serves as the aria-label too, so that the round form, which shows no words, still has a name
   * for screen readers.
   */
  protected readonly texts = uiTexts({ ui_text_whatsapp: ['Whatsapp', 'ui_texts_products'] });

  protected askSeller(): void {
    // Looked up at each click, so the button keeps no copy of the option that could grow old.
    const option = this.options.getOption('whatsapp_share_product_content');
    this.funcProvider.execFunction({
      action: 'direct_whatsapp',
      data: whatsappOffer(option, this.product()),
    });
  }
}
