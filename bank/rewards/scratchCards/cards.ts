/*
 * Deals scratch cards for card purchases, pays their prizes when they are scratched, and takes
 * both back after a refund. The cards sit in one list in the bank's state, and the stock left, a
 * customer's limit and the next prize are all counted from it, so adding or removing a card shifts
 * all three. A card starts as NEW in deal, and scratch pays it through payPrize before marking it.
 * The campaign's period, reckoned from scratchCardsSince, decides which cards count, so that day
 * has to be set before the first card is dealt.
 */
import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { mainAccountOf, milesAccountId } from '../../accounts/accounts.ts';
import { type Activity, book } from '../../activities/activities.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import { keptOf } from '../../cards/keptPurchases.ts';
import type { Purchase } from '../../cards/spend.ts';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { isWithin } from '../../frame/seasons.ts';
import { DAY, HOUR, later } from '../../frame/time.ts';
import { takeBackWhole } from '../earnings.ts';
import { periodOf, redemptionEndOf, SCRATCH_CAMPAIGNS, type ScratchCampaign, takesPart } from './campaigns.ts';
import { notifyLastDays, notifyMilesPrize, notifyNewCard } from './notifications.ts';

const REMINDER_DAYS = 7;
const REMINDER_TIME = 10 * HOUR;

export interface ScratchCard {
  readonly id: string;
  readonly customerId: string;
  readonly campaignId: string;
  readonly givenAt: string;
  /**
   * Settled when the card is dealt, so scratching only pays it out. It counts dollars or miles,
   * depending on rewardType.
   */
  readonly prizeAmount: string;
  readonly rewardType: 'CASH_FLAT' | 'ZEPHYR_FLAT';
  /** What brought it. */
  readonly purchaseId?: string;
  status: 'NEW' | 'SCRATCHED';
  /** The customer has been told that it expires soon. */
  hasReminder?: boolean;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** Oldest first. */
    scratchCards: ScratchCard[];
    /** The day from which campaigns count theirs. */
    scratchCardsSince: string;
  }
}

export const campaignById = (id: string) => SCRATCH_CAMPAIGNS.find((campaign) => campaign.id === id);

/** Those that were given in the campaign's latest season. */
function latestCards(bank: Bank, campaign: ScratchCampaign): ScratchCard[] {
  // The season is the one at the present moment, so cards from an earlier round of the same
  // campaign drop out of stock, limit and prize order without being deleted. Both moments are
  // compared as text.
  const { from } = periodOf(bank, campaign);
  return bank.state.scratchCards.filter(({ campaignId, givenAt }) => campaignId === campaign.id && givenAt >= from);
}

const receivedFrom = (bank: Bank, customerId: string, campaign: ScratchCampaign) =>
  latestCards(bank, campaign).filter((card) => card.customerId === customerId);

/** Without those that have expired. */
export function cardsOf(bank: Bank, customerId: string, campaign: ScratchCampaign): ScratchCard[] {
  const hasExpired = bank.clock.now().toISOString() >= redemptionEndOf(bank, campaign);
  // Scratched cards stay on show after the end, while unscratched ones vanish from the list but
  // remain in the state.
  return receivedFrom(bank, customerId, campaign).filter(({ status }) => status === 'SCRATCHED' || !hasExpired);
}

/** The campaigns of which the customer has cards to scratch, those that end first before the others. */
export const openCampaignsOf = (bank: Bank, customerId: string) =>
  SCRATCH_CAMPAIGNS.map((campaign) => ({
    campaign,
    unscratched: cardsOf(bank, customerId, campaign).filter(({ status }) => status === 'NEW').length,
  }))
    .filter(({ unscratched }) => unscratched > 0)
    .sort((a, b) => redemptionEndOf(bank, a.campaign).localeCompare(redemptionEndOf(bank, b.campaign)));

/** What opens when no campaign is named: else the one of the customer's latest card. */
export const mainCampaignOf = (bank: Bank, customerId: string): ScratchCampaign | undefined =>
  openCampaignsOf(bank, customerId)[0]?.campaign ??
  campaignById(bank.state.scratchCards.findLast((card) => card.customerId === customerId)?.campaignId ?? '') ??
  SCRATCH_CAMPAIGNS.at(-1);

/**
 * Counts the cards of all customers, scratched or not. With 8 dealt out of 2000, 1992 are left.
 */
export const prizesLeft = (bank: Bank, campaign: ScratchCampaign) =>
  Math.max(campaign.quantity - latestCards(bank, campaign).length, 0);

export function deal(bank: Bank, campaign: ScratchCampaign, customerId: string, purchaseId?: string): ScratchCard {
  // Counted before the new card is added, so it is also that card's place in the prize order,
  // shared by all customers. With 7 miles cards dealt, 7 % 5 is 2, and the next one holds '100'.
  // Nothing here checks stock, limit or season: callers that must keep to them ask givesCards
  // first.
  const dealt = latestCards(bank, campaign).length;
  const card: ScratchCard = {
    id: randomUUID(),
    customerId,
    campaignId: campaign.id,
    givenAt: bank.clock.now().toISOString(),
    prizeAmount: campaign.prizes[dealt % campaign.prizes.length] ?? '0',
    rewardType: campaign.programme === 'ZEPHYR' ? 'ZEPHYR_FLAT' : 'CASH_FLAT',
    purchaseId,
    status: 'NEW',
  };
  bank.state.scratchCards.push(card);
  return card;
}

/** Whether another purchase at that moment can bring a card. For miles, a membership has to be linked as well. */
export const givesCards = (
  bank: Bank,
  campaign: ScratchCampaign,
  customerId: string,
  at: Date | string = bank.clock.now(),
) =>
  isWithin(periodOf(bank, campaign, at), at) &&
  prizesLeft(bank, campaign) > 0 &&
  receivedFrom(bank, customerId, campaign).length < campaign.limitPerCustomer;

/** What settles later counts by the moment when it was bought. */
export function dealForPurchase(bank: Bank, { id, customerId, amount, timestamp }: Purchase): void {
  for (const campaign of SCRATCH_CAMPAIGNS) {
    // Campaigns are judged separately, so a purchase of 900 can bring a card from both, and one of
    // 500 only from the festive one, as miles ask for 800.
    if (new Decimal(amount).lt(campaign.minimumSpend) || !givesCards(bank, campaign, customerId, timestamp)) continue;
    if (!takesPart(bank, campaign, customerId, timestamp)) continue;
    deal(bank, campaign, customerId, id);
    notifyNewCard(bank, customerId, campaign);
  }
}

/** A refund takes card and prize along, unless the rest would still have brought them. */
export function takeBackCards(bank: Bank, { id: purchaseId, customerId }: Purchase): void {
  const kept = keptOf(bank, customerId, purchaseId);
  const isLost = ({ purchaseId: origin, status, campaignId, prizeAmount: amount, rewardType }: ScratchCard) => {
    // Measured against what is kept of this one purchase. If 200 of 900 is refunded, 700 remains:
    // the miles card goes and the festive one, from 300, stays. Cards dealt without a purchase
    // never match.
    if (origin !== purchaseId || kept.gte(campaignById(campaignId)?.minimumSpend ?? 0)) return false;
    if (status === 'NEW') return true;
    const [unit, accountId] =
      rewardType === 'CASH_FLAT'
        ? (['HKD', mainAccountOf(bank, customerId).id] as const)
        : (['ZEPHYR', milesAccountId(customerId)] as const);
    takeBackWhole(bank, { customerId, accountId, unit, amount, purchaseId });
    return true;
  };
  // The test also books the return of prizes already paid, so it must run just once for each card.
  bank.state.scratchCards = bank.state.scratchCards.filter((card) => !isLost(card));
}

export function payPrize(bank: Bank, { customerId, prizeAmount: amount, rewardType }: ScratchCard): Activity {
  const prize = { customerId, movement: 'CREDIT' } as const;
  if (rewardType === 'CASH_FLAT') {
    return book(
      bank,
      { from: BankAccounts.rewards, to: mainAccountOf(bank, customerId).id, unit: 'HKD', amount },
      { ...prize, __typename: 'ActivityCashback', cashbackType: 'SCRATCH_CARD_PRIZE', category: 'Promotions' },
    );
  }
  return book(
    bank,
    { from: BankAccounts.rewards, to: milesAccountId(customerId), unit: 'ZEPHYR', amount },
    {
      ...prize,
      __typename: 'ActivityUnifiedTransaction',
      transactionType: 'LOYALTY_REWARD',
      category: 'Zephyr',
      customFields: [{ keyString: 'ZEPHYR_REMARK', fieldValue: 'SCRATCH_CARD' }],
    },
  );
}

/** A card that has been scratched is given as it is, and pays nothing more. */
export function scratch(bank: Bank, customerId: string, cardId: string): ScratchCard {
  const card = bank.state.scratchCards.find(({ id }) => id === cardId);
  // An unknown card and somebody else's end in the same error, so the answer doesn't reveal which
  // cards exist.
  if (card?.customerId !== customerId) throw forbidden('scratch card');
  if (card.status === 'SCRATCHED') return card;

  const campaign = campaignById(card.campaignId);
  // Uses the season in which the card was given, not the present one, so an old card doesn't come
  // back to life when the campaign returns.
  if (!campaign || bank.clock.now().toISOString() > redemptionEndOf(bank, campaign, card.givenAt)) {
    throw new BankError('ERR_SCRATCH_001', 'The time to scratch the card is over.');
  }
  // Paid before the status changes: if the booking throws, the card is still NEW and can be tried
  // again.
  const { id, originalId } = payPrize(bank, card);
  card.status = 'SCRATCHED';
  if (card.rewardType === 'ZEPHYR_FLAT') notifyMilesPrize(bank, card, originalId ?? id);
  return card;
}

/** Reminds each customer once of the cards that a campaign has left them. */
export function* dueReminders(bank: Bank): Iterable<DueWork> {
  for (const campaign of SCRATCH_CAMPAIGNS) {
    const left = bank.state.scratchCards.filter(
      ({ campaignId, status, hasReminder }) => campaignId === campaign.id && status === 'NEW' && !hasReminder,
    );
    const [first] = left;
    if (!first) continue;
    // One piece of work per campaign, timed by its oldest card without a reminder. Seven days come
    // off the end of redemption and ten hours are added; the extra 1 steps past the last moment
    // from which that end is reckoned.
    yield {
      at: later(redemptionEndOf(bank, campaign, first.givenAt), REMINDER_TIME + 1 - REMINDER_DAYS * DAY),
      run() {
        for (const card of left) card.hasReminder = true;
        // Somebody with several cards left gets one message, as the set keeps each customer once.
        for (const customerId of new Set(left.map((card) => card.customerId))) {
          notifyLastDays(bank, customerId, campaign.id);
        }
      },
    };
  }
}
