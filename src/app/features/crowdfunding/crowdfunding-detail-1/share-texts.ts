/*
 * Holds the wordings for the page of a share campaign, as a table to be given to uiTexts. The page
 * then reads each text by its key, and the steps, segments and tables take their labels from it.
 */
import { UiTextTable } from '@core/client/ui-texts';

/**
 * Pairs a wording with the group name that all of these texts share, so the name is written once.
 */
const own = (text: string): UiTextTable[string] => [text, 'ui_texts_crowdfunding'];

/**
 * With satisfies, the table is checked against UiTextTable yet keeps its exact keys, so they stay
 * known to the compiler; a type annotation would widen them.
 */
export const shareTexts = {
  ui_text_stock_pre_order: own('Stock Pre-Order'),
  ui_text_stock_offer: own('Stock Offer'),
  ui_text_funding_fulfilled: own('Funding Fulilled'),
  ui_text_submission_of_funds: own('Submission of Funds'),
  ui_text_dividend_distribution: own('Dividend Distribution'),
  ui_text_from_the_target: own('From the target'),
  ui_text_stock_available: own('Stock Available'),
  ui_text_shares: own('Shares'),
  ui_text_days_to_go: own('days to go'),
  ui_text_share_business: own('Share Business'),
  ui_text_download_prospectus: own('Download Prospectus'),
  ui_text_financial: own('Financial'),
  ui_text_about_business: own('About Business'),
  ui_text_category: own('Category'),
  ui_text_location: own('Location'),
  ui_text_total_shares_distributed: own('Total shares distributed'),
  ui_text_total_profit: own('Total investor profit / year based on historical data'),
  ui_text_dividend_period: own('Dividend Period'),
  ui_text_month: own('Month'),
  ui_text_average_dividend_yield: own('Average dividend yield / year based on historical data'),
  ui_text_payback_time: own('Payback time based on historical data'),
  ui_text_business_category: own('Business Category'),
  ui_text_publisher: own('Publisher'),
  ui_text_business_scheme: own('Business Scheme'),
  ui_text_investment_target: own('Investment Target'),
  ui_text_minimum_investment: own('Minimum Investment / Share'),
  ui_text_buy_stock: own('Buy Stock'),
} satisfies UiTextTable;
