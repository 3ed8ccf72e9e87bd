import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { uiTexts } from '@core/client/ui-texts';
import { windowCloser } from '@core/overlays/window-closer';
import { AppIcon } from '@ui/app-icon';
import { RichText } from '@ui/rich-text';
import { ViewerPicture } from '@ui/viewer-picture';
import { VendorListEntry } from '../../vendor';
import { VendorLines } from '../../vendor-lines';

/** Everything that is known of a vendor. */
@Component({
  selector: 'app-vendor-description',
  imports: [
    AppIcon,
    IonButton,
    IonButtons,
    IonCard,
    IonContent,
    IonHeader,
    IonToolbar,
    RichText,
    VendorLines,
    ViewerPicture,
  ],
  templateUrl: './vendor-description.page.html',
  styles: `
    ion-card {
      margin: 0 0 16px;
    }

    app-viewer-picture {
      --picture-height: min(60vw, 250px);
    }

    h1,
    dd {
      margin: 0 0 4px;
    }

    dl {
      margin: 20px 0;
      padding-top: 4px;
      border-top: 1px solid var(--ion-color-divider);
    }

    dt {
      margin-top: 16px;
      font-size: 0.8125rem;
    }
  `,
  host: { class: 'ion-page' },
})
export default class VendorDescriptionPage {
  readonly vendor = input<VendorListEntry>();

  protected readonly closeModal = windowCloser();
  protected readonly texts = uiTexts({
    ui_text_close: ['Close', 'ui_texts_general'],
    ui_text_current_industry: ['Industry', 'ui_texts_vendor'],
    ui_text_current_category: ['Category', 'ui_texts_vendor'],
    ui_text_vendor_description: ['Description', 'ui_texts_vendor'],
  });
}
