/** The texts of a miles campaign's page, in the customer's language. */
export interface CampaignDetailsContent {
  readonly promotionPeriodTitle: string;
  /** The period in words, for a campaign without both of its dates. */
  readonly promotionPeriodDateRange: string;
  /** May hold `{targetSpend}`. */
  readonly targetSpendTitle: string;
  /** May hold `{rewardValue}`. */
  readonly targetSpendDescription: string;
  readonly rewardTableRow1Value1: string;
  readonly rewardTableRow1Value2: string;
  readonly rewardTableRow2Value1: string;
  readonly rewardTableRow2Value2: string;
  readonly progressTableKey1: string;
  readonly progressTableKey2: string;
}
