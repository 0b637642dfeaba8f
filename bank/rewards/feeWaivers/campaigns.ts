/*
 * Describes the fee waiver campaigns as data and writes their pages. Each campaign pairs a
 * function that finds its fee in a booked activity with one that tells whether the customer would
 * pay that fee now, next to a spending target and the days it has left. `postOf` turns such an
 * entry into a post, whose section slugs end in the campaign's id, so that campaigns can share the
 * same texts without clashing. Nothing here books money or changes state.
 */
import { Decimal } from 'decimal.js';
import type { Activity } from '../../activities/activities.ts';
import { latestCardOf } from '../../cards/cards.ts';
import { CARD_FEES } from '../../cards/fees.ts';
import { optionsOf } from '../../cards/replacement/replacements.ts';
import { overseasWithdrawalFeeOf } from '../../cards/spend.ts';
import type { Wording } from '../../content/DomainContent.ts';
import type { Post } from '../../content/posts/Post.ts';
import { printedAmount } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { credited } from '../../frame/rounding.ts';
import type { ActivityFeeOrigin, ActivityFeeType, ProductRef } from '../../frame/schema.generated.ts';

/**
 * Its fields are also found on a fee transaction, so that a record can be returned as a fee
 * without copying. The fee within a foreign purchase has no origin.
 */
export type Fee = { amount: string; activityFeeType: ActivityFeeType; activityFeeOrigin?: ActivityFeeOrigin };

/**
 * `feeIn` looks at what was booked, `isCharged` at the present, and the two can disagree: a
 * customer who paid a fee and then joined a plan without it has the fee on record, but would not
 * pay it now.
 */
export interface FeeWaiver {
  readonly id: string;
  readonly title: Wording;
  /**
   * Stands in the middle of sentences, as in “get your … back”, so the English is in lower case
   * and has no article.
   */
  readonly fee: Wording;
  /** The fee in a record, if it is one that the campaign gives back. */
  readonly feeIn: (activity: Activity) => Fee | undefined;
  /** Whether the customer would pay the fee now. */
  readonly isCharged: (bank: Bank, customerId: string) => boolean;
  /** In Hong Kong dollars. */
  readonly target: number;
  /** A name from `@iconify-json/fluent-emoji-flat`. */
  readonly picture: string;
  /** From the day of the seed to the campaign's last day. */
  readonly daysLeft: number;
}

/**
 * For fees that have a record of their own. The direction of the movement is not looked at, so a
 * fee given back matches as well as one charged.
 */
const feeWhere = (isWaived: (fee: Fee) => boolean) => (activity: Activity) =>
  activity.__typename === 'ActivityFeeTransaction' && isWaived(activity) ? activity : undefined;

/** It has no record of its own, but is part of the purchase. */
function foreignFeeIn(activity: Activity): Fee | undefined {
  // Without a rate, no fee is contained in the purchase.
  if (activity.__typename !== 'ActivityMerchantCardTransaction' || !activity.crossBorderFeeRate) return undefined;
  const { amount, crossBorderFeeRate: rate } = activity;
  // The amount already includes the fee, so the rate applies to the price before it and not to the
  // whole. With a rate of 0.01, a purchase of 8080 holds 8080 × 0.01 / 1.01 = 80, on a price of
  // 8000.
  return {
    amount: credited(Decimal.mul(amount, rate).div(Decimal.add(1, rate))).toFixed(2),
    activityFeeType: 'UNKNOWN',
  };
}

/**
 * Depends on the customer's latest card: without one, no fee is charged. A card type that is
 * missing from that card's options counts as not charged, just like one whose fee is waived.
 */
const isCardCharged = (type: ProductRef) => (bank: Bank, customerId: string) => {
  const card = latestCardOf(bank, customerId);
  return card !== undefined && optionsOf(bank, card).some(({ cardType, isWaived }) => cardType === type && !isWaived);
};

/**
 * The seed keeps this order, and so does the list that customers get. The metal card and the
 * replacement share a fee type and are told apart by the amount alone, compared as text, so the
 * two amounts in `CARD_FEES` have to differ. The days left give the seed campaigns that are
 * running, on their last day (0) and already over (-3).
 */
export const FEE_WAIVERS: readonly FeeWaiver[] = [
  {
    id: 'waiver-overseas',
    title: { en: 'Spend abroad, get the fees back', zh: '海外簽賬退回手續費' },
    fee: { en: 'foreign transaction fees', zh: '外幣交易手續費' },
    feeIn: foreignFeeIn,
    // True whatever the customer's membership, so a KivPlus member is still offered this campaign.
    isCharged: () => true,
    target: 6000,
    picture: 'airplane',
    daysLeft: 12,
  },
  {
    id: 'waiver-cash',
    title: { en: 'Overseas ATM fees back', zh: '海外提款退回手續費' },
    fee: { en: 'overseas withdrawal fees', zh: '海外提款手續費' },
    feeIn: feeWhere((fee) => fee.activityFeeType === 'CASH_WITHDRAWAL' && fee.activityFeeOrigin === 'OVERSEAS'),
    // Only `undefined` means that the customer withdraws abroad without a fee.
    isCharged: (bank, customerId) => overseasWithdrawalFeeOf(bank, customerId) !== undefined,
    target: 3000,
    picture: 'dollar-banknote',
    daysLeft: 1,
  },
  {
    id: 'waiver-metal',
    title: { en: 'A metal card, on us', zh: '金屬卡費用全免' },
    fee: { en: 'metal card fee', zh: '金屬卡費用' },
    feeIn: feeWhere((fee) => fee.activityFeeType === 'CARD_REPLACEMENT' && fee.amount === CARD_FEES.metal),
    isCharged: isCardCharged('METAL_CARD_V2'),
    target: 20_000,
    picture: 'gem-stone',
    daysLeft: 0,
  },
  {
    id: 'waiver-replacement',
    title: { en: 'A new card, on us', zh: '補發卡費用全免' },
    fee: { en: 'card replacement fee', zh: '補發卡費用' },
    feeIn: feeWhere((fee) => fee.activityFeeType === 'CARD_REPLACEMENT' && fee.amount === CARD_FEES.plastic),
    isCharged: isCardCharged('PLASTIC_CARD'),
    target: 8000,
    picture: 'credit-card',
    daysLeft: -3,
  },
];

/** The texts of a campaign's page, by slug without the campaign's id. */
function sectionsOf({ title, fee, target, picture }: FeeWaiver): Record<string, Wording> {
  // Only the path is filled in here. `{origin}` stays in the text as a placeholder, like
  // `{noOfDaysLeft}` below.
  const address = (path: string) => ({ en: `{origin}${path}`, zh: `{origin}${path}` });
  const spend = printedAmount(target, 'HKD');
  // `postOf` appends the campaign's id to each key, which makes
  // `cards.rewards.feeWaiver.title.waiver-cash` of the first one for the campaign on cash.
  return {
    'cards.rewards.feeWaiver.title': title,
    'cards.rewards.feeWaiver.description': {
      en: `Spend with your Kiv card, and get your ${fee.en} back.`,
      zh: `以 Kiv 卡簽賬，即可獲退回${fee.zh}。`,
    },
    'cards.feeWaiver.daysLeftLabel': { en: '{noOfDaysLeft} days left', zh: '尚餘 {noOfDaysLeft} 日' },
    'cards.feeWaiver.1dayLeftLabel': { en: '1 day left', zh: '尚餘 1 日' },
    'cards.feeWaiver.lastDayLabel': { en: 'Last day', zh: '最後一日' },
    'cards.feeWaiver.completedLabel': { en: 'Ended', zh: '已結束' },
    'cards.feeWaiverCampaign.details.title': { en: 'How it works', zh: '參加方法' },
    'cards.feeWaiverCampaign.details.content1.title': { en: 'Join and spend', zh: '登記並簽賬' },
    'cards.feeWaiverCampaign.details.content1.description': {
      en: 'Purchases count from the moment that you join.',
      zh: '登記後的簽賬即計算在內。',
    },
    'cards.feeWaiverCampaign.details.content2.title': { en: 'Get the fee back', zh: '獲退還費用' },
    'cards.feeWaiverCampaign.details.content2.description': {
      en: `Reach the target, and when the campaign ends, we refund the ${fee.en} of its whole period.`,
      zh: `達到目標後，我們會在推廣期結束時退還期內的${fee.zh}。`,
    },
    'cards.feeWaiverCampaign.details.targetSpend.title': { en: `Spend ${spend} HKD`, zh: `簽賬滿 ${spend} HKD` },
    'cards.feeWaiverCampaign.details.targetSpend.description': {
      en: 'In shops and online. Cash and transfers don’t count.',
      zh: '適用於實體店及網上簽賬，不包括提款及轉賬。',
    },
    'cards.feeWaiverCampaign.promotionPeriod': { en: 'Campaign period', zh: '推廣期' },
    'cards.feeWaiverCampaign.targetSpendIcon': address('/pictures/bullseye.png?w=240'),
    'cards.feeWaiverCampaign.bannerImageLink': address(`/campaign-banners/${picture}.png`),
  };
}

/** Its page is made of the post's sections. */
export const postOf = (campaign: FeeWaiver): Post => ({
  slug: campaign.id,
  title: campaign.title,
  cover: `/campaign-banners/${campaign.picture}.png`,
  sections: Object.fromEntries(
    Object.entries(sectionsOf(campaign)).map(([prefix, wording]) => [`${prefix}.${campaign.id}`, wording]),
  ),
});
