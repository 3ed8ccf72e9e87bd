import { Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { ApiService } from '@core/backend/api-service';
import { patience } from '@core/backend/saved-answers';
import { daysFigure, daysTexts, donationState, readDonation } from '@core/campaigns/campaign';
import { DonorGift, GiftsAnswer, readGifts, withTransaction } from '@core/campaigns/gifts';
import { Giving } from '@core/campaigns/giving';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { formatDecimal } from '@core/data/format-number';
import { Latest } from '@core/data/latest';
import { PostResponse } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { Modals } from '@core/overlays/modals';
import { PostPage } from '@core/pages/post-page';
import { shortMoney } from '@core/shop/prices';
import { Article } from '@ui/articles/article';
import { CampaignProgress } from '@ui/campaigns/campaign-progress';
import { DonorCard } from '@ui/campaigns/donor-card';
import { EmptyState } from '@ui/empty-state';
import { FooterButton } from '@ui/footer-button';
import { PageFrame } from '@ui/page-frame';
import { ViewerPicture } from '@ui/viewer-picture';

/** How many donors the page shows itself. */
const fewDonors = 3;

/** A campaign that takes donations, and its first donors. */
@Component({
  selector: 'app-donation-detail',
  imports: [
    Article,
    CampaignProgress,
    DonorCard,
    EmptyState,
    FooterButton,
    IonButton,
    IonFooter,
    PageFrame,
    ViewerPicture,
  ],
  templateUrl: './donation-detail.page.html',
  styleUrl: './donation-detail.page.scss',
})
export default class DonationDetailPage extends PostPage {
  private readonly alerts = inject(Alerts);
  private readonly giving = inject(Giving);
  private readonly modals = inject(Modals);
  private readonly options = inject(DataOption);
  private readonly services = inject(ApiService);
  protected readonly texts = uiTexts({
    ...daysTexts,
    ui_text_collected_from: ['collected from', 'ui_texts_donation'],
    ui_text_donation: ['Donation', 'ui_texts_donation'],
    ui_text_donate_now: ['Donate now!', 'ui_texts_donation'],
    ui_text_see_more_donation: ['See More Donation', 'ui_texts_donation'],
    ui_text_completed: ['Completed', 'ui_texts_donation'],
    text_login_to_donate: ['Please login to donate', 'ui_texts_donation'],
  });

  protected override readonly hasVote = true;
  /** An overlay says that the campaign is on its way. */
  override readonly showSkeleton = signal(false).asReadonly();

  protected readonly standing = computed(() => {
    const post = this.post();
    return post && readDonation(post);
  });
  protected readonly state = computed(() => {
    const standing = this.standing();
    return standing && donationState(standing);
  });
  protected readonly daysFigure = daysFigure;
  protected readonly formatDecimal = formatDecimal;

  private readonly donorLoads = new Latest();
  private donorsLoad?: Promise<void>;
  private readonly gifts = signal<DonorGift[]>([]);
  protected readonly donors = computed(() => this.gifts().slice(0, fewDonors));
  protected readonly hasMore = computed(() => this.gifts().length > fewDonors);

  protected money(amount: number): string {
    return shortMoney(this.options.currency(), amount);
  }

  protected override load(): Promise<void> {
    const isWaitedFor = this.isWaiting() && this.pageNavProvider.shownPage === this;
    const load = async () => {
      await super.load();
      await this.donorsLoad;
    };
    const loading = Promise.race([load(), patience()]);
    return isWaitedFor ? this.alerts.busy('Loading...', () => loading) : loading;
  }

  /** Each answer brings the donors of its time. */
  protected override take(answer: PostResponse): void {
    super.take(answer);
    this.donorsLoad = this.getUserList();
  }

  private async getUserList(): Promise<void> {
    const isNewest = this.donorLoads.begin();
    const answer = await this.services
      .getWithToken<GiftsAnswer<DonorGift>>('get_user_donation_list', { id: this.id })
      .catch(() => undefined);
    if (answer && isNewest()) this.gifts.set(withTransaction(readGifts(answer)).gifts);
  }

  protected insertAmount(): void {
    const donationMinAmount = this.standing()!.least;
    void this.giving.begin({ postId: this.id, donationMinAmount }, this.texts().text_login_to_donate);
  }

  protected seeMoreDonation(): void {
    void this.modals.open('donation-list', { id: this.id });
  }
}
