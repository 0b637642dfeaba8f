import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import { keptOf } from '../../cards/keptPurchases.ts';
import type { Purchase } from '../../cards/spend.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { MastercardAdjustmentStatus } from '../../frame/schema.generated.ts';
import { isWithin, lastMomentOf, periodAt } from '../../frame/seasons.ts';
import { DAY, later } from '../../frame/time.ts';
import type { DomainClosure } from '../../offboarding/DomainClosure.ts';
import { earnedFrom, payEarning, roundDown } from '../earnings.ts';
import { membershipsOf } from '../memberships.ts';
import { SCHEME_OFFERS, type SchemeOffer, schemeOfferOf } from './catalogue.ts';

/** A purchase that earns something from an offer, until the scheme has paid for it or turned it down. */
interface Adjustment {
  readonly offerId: string;
  readonly customerId: string;
  readonly purchaseId: string;
  readonly merchant: string;
  readonly amount: string;
  /** Zero while others use up the offer's maximum. */
  reward: string;
  readonly at: string;
  settled?: { at: string; isPaid: boolean };
}

declare module '../../frame/domain.ts' {
  interface BankState {
    schemeOffers: {
      openedOn: string;
      activations: { customerId: string; offerId: string; at: string }[];
      adjustments: Adjustment[];
    };
  }
}

/** How many days after the purchase each begins. */
const STAGES: readonly [days: number, status: MastercardAdjustmentStatus][] = [
  [3, 'CONFIRMED'],
  [1, 'PROCESSING'],
  [0, 'INITIATED'],
];
const DAYS_TO_PAYMENT = 5;

/** The purchases of the last days before the bank's first one count too. */
const FIRST_DAY = -14;

const periodOf = (bank: Bank, { lastDay }: SchemeOffer, at: Date | string = bank.clock.now()) =>
  periodAt(bank.state.schemeOffers.openedOn, [FIRST_DAY, lastDay], at);

/** Of the season then, by default of the latest. */
export const endOf = (bank: Bank, offer: SchemeOffer, at?: string) => lastMomentOf(periodOf(bank, offer, at));

export const isOpen = (bank: Bank, offer: SchemeOffer) => isWithin(periodOf(bank, offer), bank.clock.now());

/** By that moment, in the offer's season then. */
export const isActivated = (
  bank: Bank,
  customerId: string,
  offer: SchemeOffer,
  moment = bank.clock.now().toISOString(),
) =>
  offer.activationType !== 'MANUAL_ACTIVATION' ||
  bank.state.schemeOffers.activations.some(
    ({ customerId: owner, offerId, at }) =>
      owner === customerId && offerId === offer.id && at >= periodOf(bank, offer, moment).from && at <= moment,
  );

export const adjustmentsOf = (bank: Bank, customerId: string, offerId: string) =>
  bank.state.schemeOffers.adjustments.filter((each) => each.customerId === customerId && each.offerId === offerId);

const unsettledOf = (bank: Bank, customerId: string) =>
  bank.state.schemeOffers.adjustments.filter((each) => each.customerId === customerId && !each.settled);

/** The scheme pays days after a purchase, and only into an open account. */
export const adjustmentsClosure: DomainClosure = {
  unpaidRewards: (bank, customerId) => sum(unsettledOf(bank, customerId).map(({ reward }) => reward)),
  close(bank, customerId) {
    const at = bank.clock.now().toISOString();
    for (const adjustment of unsettledOf(bank, customerId)) adjustment.settled = { at, isPaid: false };
  },
};

export function activate(bank: Bank, customerId: string, id: string) {
  const offer = schemeOfferOf(id);
  if (!membershipsOf(bank, customerId).hasKivPicks) throw new BankError('ERR_PCLO_002', 'Not a member of KivPicks.');
  if (!offer || !isOpen(bank, offer)) throw new BankError('ERR_PCLO_003', 'The offer has ended.');
  if (!isActivated(bank, customerId, offer))
    bank.state.schemeOffers.activations.push({ customerId, offerId: id, at: bank.clock.now().toISOString() });
  return { id, activated: true };
}

/**
 * Shares out what is left of the customer's maximum, oldest purchase first. One of which too little was kept is turned
 * down, so that its share goes to the next.
 */
function reckon(bank: Bank, customerId: string, offer: SchemeOffer): void {
  const { from } = periodOf(bank, offer);
  const adjustments = adjustmentsOf(bank, customerId, offer.id).filter(({ at }) => at >= from);
  const paid = adjustments.map(({ purchaseId }) => earnedFrom(bank, purchaseId, 'kivPicks'));
  let left = Decimal.sub(offer.maximum, sum(paid));
  for (const adjustment of adjustments.filter(({ settled }) => !settled)) {
    const kept = keptOf(bank, customerId, adjustment.purchaseId);
    if (kept.lt(offer.minimum)) {
      adjustment.settled = { at: bank.clock.now().toISOString(), isPaid: false };
      continue;
    }
    const reward = Decimal.min(roundDown(kept.times(offer.percentage).div(100), 'kivPicks'), left);
    adjustment.reward = reward.toFixed();
    left = left.minus(reward);
  }
}

/** What settles later counts by the moment when it was bought. */
export function countPurchase(bank: Bank, purchase: Purchase): void {
  const { id: purchaseId, customerId, amount, timestamp: at } = purchase;
  const merchant = purchase.cleansedMerchant ?? purchase.merchant;
  if (!membershipsOf(bank, customerId, at).hasKivPicks) return;

  for (const offer of SCHEME_OFFERS) {
    if (offer.merchant.en.toLowerCase() !== merchant.toLowerCase() || new Decimal(amount).lt(offer.minimum)) continue;
    if (!isWithin(periodOf(bank, offer, at), at) || !isActivated(bank, customerId, offer, at)) continue;
    const adjustment = { offerId: offer.id, customerId, purchaseId, merchant, amount, reward: '0', at };
    bank.state.schemeOffers.adjustments.push(adjustment);
    reckon(bank, customerId, offer);
  }
}

/** What is paid already goes back by its share, as everything that a purchase has earned. */
export function countRefund(bank: Bank, { id, customerId }: Purchase): void {
  for (const offer of SCHEME_OFFERS) {
    const counts = adjustmentsOf(bank, customerId, offer.id).some(({ purchaseId }) => purchaseId === id);
    if (counts) reckon(bank, customerId, offer);
  }
}

export function settleAdjustment(bank: Bank, adjustment: Adjustment): void {
  const { customerId, purchaseId: id, offerId } = adjustment;
  adjustment.settled = { at: bank.clock.now().toISOString(), isPaid: true };
  const offer = schemeOfferOf(offerId);
  if (!offer) return;
  const amount = keptOf(bank, customerId, id);
  const name = `${offerId} of ${customerId} since ${periodOf(bank, offer, adjustment.at).from}`;
  const limit = { name, most: offer.maximum };
  const reward = amount.times(offer.percentage).div(100);
  payEarning(bank, { id, customerId, amount }, 'kivPicks', reward, limit, offer.headline);
}

export const paymentDateOf = ({ at }: Adjustment) => later(at, DAYS_TO_PAYMENT * DAY);

export function* dueAdjustments(bank: Bank): Iterable<DueWork> {
  for (const adjustment of bank.state.schemeOffers.adjustments) {
    if (!adjustment.settled) yield { at: paymentDateOf(adjustment), run: () => settleAdjustment(bank, adjustment) };
  }
}

/** Where the purchase stands with the scheme, since when, and what it earns. What a refund took back counts as not paid. */
export function standingOf(bank: Bank, { purchaseId, at, reward, settled }: Adjustment) {
  if (settled) {
    const earned = settled.isPaid ? earnedFrom(bank, purchaseId, 'kivPicks') : new Decimal(0);
    return earned.gt(0)
      ? ({ status: 'COMPLETED', since: settled.at, reward: earned.toFixed() } as const)
      : ({ status: 'FAILED', since: settled.at, reward } as const);
  }
  const [days, status] = STAGES.find(([begins]) => later(at, begins * DAY) <= bank.clock.now().toISOString()) ?? [
    0,
    'INITIATED' as const,
  ];
  return { status, since: later(at, days * DAY), reward };
}
