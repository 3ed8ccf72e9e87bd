/*
 * Shows a charity campaign and starts a donation to it. The campaign's data comes from
 * `CampaignPage`, and the donation is handed over to `Giving`, so this class only adds the texts,
 * a helper for the template and the step that puts the gift together.
 */
import { Component, inject } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { IonFooter } from '@ionic/angular/ion-footer';
import { leastGift, partOf } from '@core/campaigns/campaign';
import { Giving } from '@core/campaigns/giving';
import { uiTexts } from '@core/client/ui-texts';
import { CampaignPage } from '@core/pages/campaign-page';
import { CampaignProgress } from '@ui/campaigns/campaign-progress';
import { MarkedFact } from '@ui/campaigns/marked-fact';
import { FooterButton } from '@ui/footer-button';
import { PageFrame } from '@ui/page-frame';
import { PictureSlides } from '@ui/picture-slides';
import { RichText } from '@ui/rich-text';

/** A campaign for people in need. */
@Component({
  selector: 'app-charity-detail-1',
  imports: [
    CampaignProgress,
    FooterButton,
    IonCard,
    IonFooter,
    MarkedFact,
    PageFrame,
    PictureSlides,
    RichText,
  ],
  templateUrl: './charity-detail-1.page.html',
  styleUrl: './charity-detail-1.page.scss',
})
export default class CharityDetail1Page extends CampaignPage {
  private readonly giving = inject(Giving);
  protected readonly texts = uiTexts({
    ui_text_collected_from: ['Collected from', 'ui_texts_charity'],
    ui_text_donate: ['Donate', 'ui_texts_charity'],
    ui_text_rest_of_the_day: ['Rest of the day', 'ui_texts_charity'],
    ui_text_fundraising_infomation: ['Fundraising Information', 'ui_texts_charity'],
    ui_text_fundraising: ['Fundraising', 'ui_texts_charity'],
    ui_text_patient: ['Patient', 'ui_texts_charity'],
    ui_text_donate_now: ['Donate Now', 'ui_texts_charity'],
    text_login_to_donate: ['Please login to donate', 'ui_texts_charity'],
    alert_loading: ['Loading...', 'ui_texts_general'],
  });
  /**
   * A template reaches only members of its class, so the imported function has to be a field to be
   * called there.
   */
  protected readonly partOf = partOf;

  /**
   * Reads the texts at the moment of the call, so they are in the language then in use. The text
   * that asks for a login goes along as a separate argument and not as part of the gift.
   */
  protected insertAmount(): void {
    const { alert_loading, text_login_to_donate } = this.texts();
    // `as const` keeps "YES" as a literal type and not just any string.
    const gift = { postId: this.id, donationMinAmount: leastGift, alert_loading, is_charity: 'YES' } as const;
    void this.giving.begin(gift, text_login_to_donate);
  }
}
