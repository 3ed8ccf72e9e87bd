/*
 * Shows a campaign that sells shares and puts a share into the cart. Nearly everything on the page
 * is computed from the campaign, its metas and the texts, so a new answer or language runs through
 * to steps, tables and button. Two signals hold what the user does: the open segment, and the
 * place on the map, which is set on the first visit to the location. Buying goes from the cart
 * service to the next page through execFunction.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { wayOn } from '@core/actions/way-on';
import { partOf } from '@core/campaigns/campaign';
import { uiTexts } from '@core/client/ui-texts';
import { getPosition, languageMetas, Position } from '@core/data/meta';
import { CampaignPage } from '@core/pages/campaign-page';
import { OneKindCart } from '@core/shop/one-kind-cart';
import { AppIcon } from '@ui/app-icon';
import { CampaignProgress } from '@ui/campaigns/campaign-progress';
import { MarkedFact } from '@ui/campaigns/marked-fact';
import { FooterButton } from '@ui/footer-button';
import { PageFrame } from '@ui/page-frame';
import { PictureSlides } from '@ui/picture-slides';
import { RichText } from '@ui/rich-text';
import { Segments } from '@ui/segments';
import { TileMap } from '@ui/tile-map';
import { profitRange, sellsShares, shareLine, stepsReached } from './share-campaign';
import { shareTexts } from './share-texts';
import { StatusSteps } from './status-steps';

/** A business that sells shares. */
@Component({
  selector: 'app-crowdfunding-detail-1',
  imports: [
    AppIcon,
    CampaignProgress,
    FooterButton,
    IonBadge,
    IonButton,
    IonFooter,
    MarkedFact,
    PageFrame,
    PictureSlides,
    RichText,
    Segments,
    StatusSteps,
    TileMap,
  ],
  templateUrl: './crowdfunding-detail-1.page.html',
  styleUrl: './crowdfunding-detail-1.page.scss',
})
export default class CrowdfundingDetail1Page extends CampaignPage {
  private readonly oneKindCart = inject(OneKindCart);
  protected readonly texts = uiTexts(shareTexts);
  protected readonly partOf = partOf;

  protected readonly funding = computed(() => this.campaign()?.progress_crowdfunding);
  protected readonly status = computed(() => this.meta('status_crowdfunding'));
  protected readonly price = computed(() => this.meta('minimum_investment'));
  /**
   * Needs the status "stock_offer", days left and a readable price. With 3 days and "500" a share
   * can be bought; with 0 days it can't.
   */
  protected readonly canBuy = computed(() =>
    sellsShares(this.status(), this.funding()?.remaining_days, this.price()),
  );

  /**
   * Counts into the steps below: "stock_offer" gives 2, so the first two are reached, and an
   * unknown status gives 1.
   */
  protected readonly reached = computed(() => stepsReached(this.status()));
  /**
   * The order has to match the stages that stepsReached counts through, as only a number links the
   * two.
   */
  protected readonly steps = computed((): [string, string][] => {
    const texts = this.texts();
    return [
      ['timer', texts.ui_text_stock_pre_order],
      ['cart', texts.ui_text_stock_offer],
      ['checkmark', texts.ui_text_funding_fulfilled],
      ['cash', texts.ui_text_submission_of_funds],
      ['briefcase', texts.ui_text_dividend_distribution],
    ];
  });

  /**
   * Has to be one of the keys in segments, here the first.
   */
  protected readonly segment = signal('financial');
  protected readonly segments = computed((): [string, string][] => {
    const texts = this.texts();
    return [
      ['financial', texts.ui_text_financial],
      ['about_business', texts.ui_text_about_business],
      ['category', texts.ui_text_category],
      ['location', texts.ui_text_location],
    ];
  });
  /**
   * Rows of a label and a value. Those without a value are filtered out at the end, so the table
   * holds only what is known.
   */
  protected readonly finances = computed(() => {
    const texts = this.texts();
    // An empty meta stays empty and doesn't turn into a bare unit: "12" becomes "12%", but ""
    // stays "" and its row is dropped.
    const counted = (key: string, unit: string) => this.meta(key) && this.meta(key) + unit;
    return [
      [texts.ui_text_total_shares_distributed, counted('total_shares_distributed', '%')],
      [texts.ui_text_total_profit, profitRange(this.currency(), this.meta('total_investor_profit'))],
      [texts.ui_text_dividend_period, counted('dividend_period', ` ${texts.ui_text_month}`)],
      // The back-end spells it so.
      [texts.ui_text_average_dividend_yield, counted('average_devidend_yield', '%')],
      [texts.ui_text_payback_time, counted('payback_time', ` ${texts.ui_text_month}`)],
    ].filter(([, value]) => value);
  });
  /**
   * Unlike the finances, these rows are not filtered: all five stand, even with an empty value.
   */
  protected readonly business = computed(() => {
    const texts = this.texts();
    return [
      ['cube', texts.ui_text_business_category, this.meta('business_category')],
      ['briefcase', texts.ui_text_publisher, this.meta('publisher')],
      ['time', texts.ui_text_business_scheme, this.meta('campaign_period')],
      ['trending-up', texts.ui_text_investment_target, this.money(this.meta('investment_target'))],
      ['cash', texts.ui_text_minimum_investment, this.money(this.price())],
    ];
  });

  /** The place where the business was when its map was first opened. The map stays there. */
  protected readonly place = signal<Position | undefined>(undefined);

  /**
   * Besides switching the segment, this fills in the place on the first visit to the location.
   * Setting the segment any other way would leave the map without one.
   */
  protected showSegment(segment: string): void {
    this.segment.set(segment);
    const post = this.post();
    if (segment === 'location' && post) {
      // A place once found is kept, even if the post changes later. If none was found, the next
      // visit looks again.
      this.place.update((place) => place ?? getPosition(languageMetas(post)));
    }
  }

  protected async buyShare(): Promise<void> {
    const post = this.campaign();
    // Checks again at the moment of the tap, as the campaign may be missing or the sale over by
    // then.
    if (!post || !this.canBuy()) return;
    // The share is added before the page changes, and the result says where to go. Without one,
    // the user stays here.
    const next = await this.oneKindCart.add(shareLine(post, this.id, this.price()), 'crowdfunding');
    if (next) this.execFunction(wayOn(next));
  }
}
