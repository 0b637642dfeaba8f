import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { type Activity, activitiesOf, book, type Description, findActivity } from '../../activities/activities.ts';
import { BankAccounts, sum } from '../../activities/ledger.ts';
import { keptOf, spentByCard } from '../../cards/keptPurchases.ts';
import type { Purchase } from '../../cards/spend.ts';
import { findLiveCreditAccount, roomOn } from '../../credit/creditAccounts.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { DAYS_OF_REST } from '../../frame/seasons.ts';
import { DAY, later } from '../../frame/time.ts';
import { takeBackWhole } from '../earnings.ts';
import { FEE_WAIVERS, type Fee, type FeeWaiver } from './campaigns.ts';

export interface Campaign {
  readonly id: string;
  campaignStartsAt: string;
  campaignEndsAt: string;
  /** By customer. */
  joinedAt: Record<string, string>;
  isSettled: boolean;
}

/** A fee that a customer got back, and the days of spending that earned it. */
export interface WaivedFee {
  readonly customerId: string;
  readonly waiverId: string;
  readonly activityId: string;
  readonly from: string;
  readonly until: string;
  amount: string;
}

/** The fee within a purchase comes back with whatever the merchant refunds. */
const asKept = (bank: Bank, activity: Activity): Activity =>
  activity.__typename === 'ActivityMerchantCardTransaction'
    ? { ...activity, amount: keptOf(bank, activity.customerId, activity.id).toFixed() }
    : activity;

const hasReached = (bank: Bank, waiver: FeeWaiver, { customerId, from, until }: Omit<WaivedFee, 'amount'>) =>
  spentByCard(bank, customerId, { from, until }).gte(waiver.target);

const describe = (customerId: string, fee: Fee): Description => ({
  __typename: 'ActivityFeeTransaction',
  customerId,
  movement: 'CREDIT',
  category: 'FeesCharges',
  activityFeeType: fee.activityFeeType,
  activityFeeOrigin: fee.activityFeeOrigin,
});

const isWaived = ({ state }: Bank, { id: waiverId }: FeeWaiver, { id: activityId }: Activity) =>
  state.waivedFees.some((each) => each.waiverId === waiverId && each.activityId === activityId && each.amount !== '0');

const recordsOfPeriod = (bank: Bank, { campaignStartsAt, campaignEndsAt }: Campaign, customerId: string) =>
  activitiesOf(bank, customerId).filter(
    ({ timestamp }) => timestamp >= campaignStartsAt && timestamp <= campaignEndsAt,
  );

/** Whoever neither has paid the fee nor would pay it now would spend for nothing. */
export const canBringFeesBack = (bank: Bank, campaign: Campaign, customerId: string): boolean =>
  FEE_WAIVERS.some(
    ({ id, isCharged, feeIn }) =>
      id === campaign.id && (isCharged(bank, customerId) || recordsOfPeriod(bank, campaign, customerId).some(feeIn)),
  );

/** The fees of the period that come back to whoever has reached the target, and have not yet. */
function* feesToRefund(bank: Bank, waiver: FeeWaiver, campaign: Campaign, customerId: string, joinedAt: string) {
  const { campaignEndsAt: until } = campaign;
  for (const activity of recordsOfPeriod(bank, campaign, customerId)) {
    const waived = { customerId, waiverId: waiver.id, activityId: activity.id, from: joinedAt, until };
    if (!hasReached(bank, waiver, waived)) return;
    const fee = activity.status === 'COMPLETED' && waiver.feeIn(asKept(bank, activity));
    if (!fee || Number(fee.amount) <= 0 || isWaived(bank, waiver, activity)) continue;
    yield { waived, fee, paidFrom: activity.fromAccountId };
  }
}

function refundFees(bank: Bank, waiver: FeeWaiver, campaign: Campaign, customerId: string, joinedAt: string) {
  for (const { waived, fee, paidFrom: to } of feesToRefund(bank, waiver, campaign, customerId, joinedAt)) {
    const { amount } = fee;
    book(bank, { from: BankAccounts.fees, to, unit: 'HKD', amount }, describe(customerId, fee), 'REFUNDED');
    bank.state.waivedFees.push({ ...waived, amount });
  }
}

/** What was bought in time and settles after the end can still reach the target, and bring back its own fee. */
export function countPurchase(bank: Bank, { customerId, timestamp }: Purchase): void {
  for (const waiver of FEE_WAIVERS) {
    const campaign = bank.state.feeWaivers.find(({ id, isSettled }) => id === waiver.id && isSettled);
    const joinedAt = campaign?.joinedAt[customerId];
    if (campaign && joinedAt && timestamp <= campaign.campaignEndsAt) {
      refundFees(bank, waiver, campaign, customerId, joinedAt);
    }
  }
}

/** What a customer would get back at the end of the campaigns that are running. */
export const feesDueBack = (bank: Bank, customerId: string): Decimal =>
  sum(
    FEE_WAIVERS.flatMap((waiver) => {
      const campaign = bank.state.feeWaivers.find(({ id, isSettled }) => id === waiver.id && !isSettled);
      const joinedAt = campaign?.joinedAt[customerId];
      if (!campaign || !joinedAt) return [];
      return [...feesToRefund(bank, waiver, campaign, customerId, joinedAt)].map(({ fee }) => fee.amount);
    }),
  );

/** Where the waived fee went. A credit line without room for it leaves it to the main account. */
function accountToCharge(bank: Bank, { customerId, fromAccountId }: Activity, amount: Decimal): string {
  const line = findLiveCreditAccount(bank, customerId);
  const isOnLine = line?.id === fromAccountId && roomOn(bank, line).gte(amount);
  return isOnLine ? line.id : mainAccountOf(bank, customerId).id;
}

/** A merchant's refund brings the fee within it back by itself, and may undo the target: what was waived is due again. */
export function countRefund(bank: Bank, { customerId }: Purchase): void {
  for (const waived of bank.state.waivedFees.filter((each) => each.customerId === customerId)) {
    const waiver = FEE_WAIVERS.find(({ id }) => id === waived.waiverId);
    const activity = findActivity(bank, waived.activityId);
    const fee = activity && waiver?.feeIn(asKept(bank, activity));
    if (!fee || !waiver) continue;
    const earned = hasReached(bank, waiver, waived) ? fee.amount : '0';
    const amount = Decimal.sub(waived.amount, earned);
    if (amount.lte(0)) continue;
    const accountId = accountToCharge(bank, activity, amount);
    const { activityFeeType, activityFeeOrigin } = fee;
    const waivedFee = { activityFeeType, activityFeeOrigin };
    takeBackWhole(bank, { customerId, accountId, unit: 'HKD', amount: amount.toFixed(), waivedFee });
    waived.amount = earned;
  }
}

/** It comes round: whoever wants to take part again joins again. */
function reopen(campaign: Campaign) {
  const move = Date.parse(campaign.campaignEndsAt) + 1 + DAYS_OF_REST * DAY - Date.parse(campaign.campaignStartsAt);
  Object.assign(campaign, {
    campaignStartsAt: later(campaign.campaignStartsAt, move),
    campaignEndsAt: later(campaign.campaignEndsAt, move),
    joinedAt: {},
    isSettled: false,
  });
}

/** When a campaign ends, whoever reached its target gets the fees of its period back. */
export function* dueRefunds(bank: Bank): Iterable<DueWork> {
  for (const waiver of FEE_WAIVERS) {
    const campaign = bank.state.feeWaivers.find(({ id }) => id === waiver.id);
    if (!campaign) continue;
    if (campaign.isSettled) {
      yield { at: later(campaign.campaignEndsAt, DAYS_OF_REST * DAY), run: () => reopen(campaign) };
      continue;
    }
    yield {
      at: later(campaign.campaignEndsAt, 1),
      run() {
        campaign.isSettled = true;
        for (const [customerId, joinedAt] of Object.entries(campaign.joinedAt)) {
          refundFees(bank, waiver, campaign, customerId, joinedAt);
        }
      },
    };
  }
}
