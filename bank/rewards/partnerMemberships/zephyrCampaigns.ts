/*
 * Works out what customers earn in the Zephyr campaigns they joined, and credits the miles when
 * the waiting days after a period are over. An enrolment keeps the moment of joining and the miles
 * settled per period; progress is recomputed on each read. Reading, crediting and refunds share
 * one path: countedPeriods cuts the time since joining into periods, spentIn totals a period, and
 * milesFor turns the total into miles. The `credited` record ties them together: dueZephyrMiles
 * fills it, countRefund lowers it, and the rest read it to tell settled periods from open ones.
 */
import { Decimal } from 'decimal.js';
import { milesAccountId } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { BankAccounts, sum } from '../../activities/ledger.ts';
import { spentByCard } from '../../cards/keptPurchases.ts';
import type { Purchase } from '../../cards/spend.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { DAYS_OF_REST, isWithin, lastMomentOf, type Period, periodAt } from '../../frame/seasons.ts';
import { addDays, addMonths, dayOf, firstOfMonth, startOfDay } from '../../frame/time.ts';
import { toHkd } from '../../fx/rates.ts';
import { instrumentOf } from '../../investments/instruments/catalogue.ts';
import { takeBackWhole } from '../earnings.ts';
import { notifyCampaignMiles } from './notifications.ts';
import { zephyrMembershipOf } from './zephyr.ts';
import { ZEPHYR_CAMPAIGNS, type ZephyrCampaign } from './zephyrCatalogue.ts';

/**
 * One customer's joining of one campaign. `credited` is the part that changes later; its keys are
 * the `until` of a counted period, so a period that was settled with 0 miles still has its key.
 */
interface ZephyrEnrolment {
  readonly customerId: string;
  readonly campaignId: string;
  readonly joinedAt: string;
  /** The miles of each period that is settled, by its end. */
  readonly credited: Record<string, number>;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    zephyrCampaigns: {
      /**
       * Passed to periodAt with a campaign's `days`, so moving this day moves the periods of all
       * campaigns.
       */
      openedOn: string;
      enrolments: ZephyrEnrolment[];
      /** Customers whose next enrolment fails. */
      failsFor: string[];
    };
  }
}

/**
 * Gives undefined for an id that the catalogue does not hold. Enrolling then fails, and the loops
 * over enrolments skip the entry.
 */
const findCampaign = (campaignId: string) => ZEPHYR_CAMPAIGNS.find(({ id }) => id === campaignId);

/** It rests until its miles have been credited. */
const periodOfZephyrCampaign = (
  bank: Bank,
  { days, daysToReward }: ZephyrCampaign,
  at: Date | string = bank.clock.now(),
): Period => periodAt(bank.state.zephyrCampaigns.openedOn, days, at, daysToReward + DAYS_OF_REST);

/** What earns miles together: each month of a monthly campaign, else all of it from the moment of joining. */
function countedPeriods(bank: Bank, campaign: ZephyrCampaign, joinedAt: string): Period[] {
  // Asked for the moment of joining and not for now, so an enrolment keeps the end of the season
  // in which it was made.
  const { until } = periodOfZephyrCampaign(bank, campaign, joinedAt);
  if (campaign.type !== 'BONUS_USAGE') return [{ from: joinedAt, until }];
  const periods: Period[] = [];
  // Each period starts where the one before ended, and `until` itself is outside, so nothing
  // counts twice or falls between two months. Joining on 10 March with an end in the middle of May
  // gives the rest of March, the whole of April and the first part of May.
  for (let from = joinedAt; from < until; ) {
    const monthEnds = startOfDay(addMonths(firstOfMonth(dayOf(from)), 1));
    // Text order is time order here, as both are timestamps. The earlier one wins, which cuts the
    // last month at the campaign's end and lets the loop stop there.
    const [end = until] = [monthEnds, until].sort();
    periods.push({ from, until: end });
    from = end;
  }
  return periods;
}

/** Stocks and ETFs, by the moment of the trade and without its fees. */
function investedIn(bank: Bank, customerId: string, { from, until }: Period): Decimal {
  // A trade at the very moment where two months meet belongs to the later one. Sales are left out
  // and not subtracted, so selling again does not lower the progress.
  const purchases = bank.state.trades
    .filter((trade) => trade.customerId === customerId && trade.side === 'BUY' && trade.at >= from && trade.at < until)
    .filter(({ ric }) => instrumentOf(ric).market !== 'DA');
  // Converted one by one before adding, because the trades can be in different currencies while
  // the target is in Hong Kong dollars.
  return sum(purchases.map(({ amount, currency }) => toHkd(amount, currency)));
}

const spentIn = (bank: Bank, customerId: string, { type }: ZephyrCampaign, period: Period): Decimal =>
  type ? investedIn(bank, customerId, period) : spentByCard(bank, customerId, period);

/**
 * Counts whole targets. With a target of 5,000 and 50 miles, USAGE turns 12,400 into 2 × 50 = 100
 * miles. The other campaigns pay once per period: 31,000 against a target of 15,000 still gives
 * 3,500 miles, and 14,999 gives none.
 */
function milesFor({ type, target, miles }: ZephyrCampaign, spent: Decimal): number {
  const times = spent.dividedToIntegerBy(target).toNumber();
  return miles * (type === 'USAGE' ? times : Math.min(times, 1));
}

/**
 * Drops periods that have not begun, so that `latest` is the current month and not a future one at
 * zero. The miles are judged period by period and not from `total`: 6,000 in one month and 7,000
 * in the next add up to 13,000, yet earn nothing when each month needs 10,000.
 */
function standOf(bank: Bank, campaign: ZephyrCampaign, { customerId, joinedAt, credited }: ZephyrEnrolment) {
  const now = bank.clock.now().toISOString();
  const periods = countedPeriods(bank, campaign, joinedAt)
    .filter(({ from }) => from <= now)
    .map((period) => {
      const spent = spentIn(bank, customerId, campaign, period);
      return { spent, miles: milesFor(campaign, spent), isSettled: period.until in credited };
    });
  return {
    total: sum(periods.map(({ spent }) => spent)),
    latest: periods.at(-1)?.spent ?? new Decimal(0),
    miles: periods.reduce((total, { miles }) => total + miles, 0),
    hasPendingRewards: periods.some(({ miles, isSettled }) => miles > 0 && !isSettled),
  };
}

/** In the campaign's latest season. */
function enrolmentOf(bank: Bank, customerId: string, campaign: ZephyrCampaign) {
  const { from } = periodOfZephyrCampaign(bank, campaign);
  // Enrolments stay in the list after their season, so a customer can have several for one
  // campaign. The comparison with `from` leaves out those of earlier seasons.
  return bank.state.zephyrCampaigns.enrolments.find(
    (each) => each.customerId === customerId && each.campaignId === campaign.id && each.joinedAt >= from,
  );
}

/** All that the customer has joined, and of the others those that can be joined now. */
function campaignsFor(bank: Bank, customerId: string, isEnrolled: boolean | null | undefined) {
  return ZEPHYR_CAMPAIGNS.flatMap((campaign) => {
    const period = periodOfZephyrCampaign(bank, campaign);
    const enrolment = enrolmentOf(bank, customerId, campaign);
    // Without `isEnrolled` the enrolment is compared with itself, so both kinds pass; true keeps
    // the joined campaigns and false the others.
    const isShown = (isEnrolled ?? Boolean(enrolment)) === Boolean(enrolment);
    if (!isShown || (!enrolment && !isWithin(period, bank.clock.now()))) return [];
    return { campaign, period, enrolment, stand: enrolment && standOf(bank, campaign, enrolment) };
  });
}

/** So many days after the last one that counts, as the campaign's terms say. */
const creditedAt = ({ daysToReward }: ZephyrCampaign, period: Period) =>
  startOfDay(addDays(dayOf(lastMomentOf(period)), daysToReward));

/**
 * The end date is the last moment inside the period, since `until` no longer belongs to it.
 */
const describe = ({ campaign: { id, target, miles }, period }: ReturnType<typeof campaignsFor>[number]) => ({
  campaignId: id,
  startDate: period.from,
  endDate: lastMomentOf(period),
  targetSpend: new Decimal(target),
  mileageRewardValue: miles,
});

export const cardZephyrCampaigns = (bank: Bank, customerId: string, isEnrolled?: boolean | null) =>
  campaignsFor(bank, customerId, isEnrolled).flatMap((entry) => {
    const { campaign, period, stand } = entry;
    if (campaign.type) return [];
    // A card campaign has a single counted period, which ends with the campaign, so this is the
    // moment at which dueZephyrMiles credits the miles.
    const mileageRewardDate = creditedAt(campaign, period);
    return {
      ...describe(entry),
      customerEligibleSpendRecord: stand && {
        isZephyrLegacyCampaign: campaign.isLegacy ?? false,
        mileageRewardDate,
        appVisibilityEndDate: mileageRewardDate,
        totalEligibleSpend: stand.total,
      },
    };
  });

/**
 * `totalEligibleSpend` covers all months so far and `eligibleSpend` the latest one; they differ
 * only for a monthly campaign. Before joining, the miles are 0 and the record is absent.
 */
export const investmentZephyrCampaigns = (bank: Bank, customerId: string, isEnrolled?: boolean | null) =>
  campaignsFor(bank, customerId, isEnrolled).flatMap((entry) => {
    const { campaign, stand } = entry;
    if (!campaign.type) return [];
    return {
      ...describe(entry),
      type: campaign.type,
      milesEarned: stand?.miles ?? 0,
      hasPendingRewards: stand?.hasPendingRewards ?? false,
      eligibleSpendRecord: stand && {
        totalEligibleSpend: stand.total,
        eligibleSpend: stand.latest,
        totalMilesEarned: stand.miles,
      },
    };
  });

/**
 * Nothing is stored until all checks have passed. Enrolling again in the same season succeeds
 * without a second entry, so the first `joinedAt` stays and what was spent since then still
 * counts.
 */
export function enrolInZephyrCampaign(bank: Bank, customerId: string, campaignId: string) {
  const { enrolments, failsFor } = bank.state.zephyrCampaigns;
  const campaign = findCampaign(campaignId);
  const now = bank.clock.now().toISOString();
  if (failsFor.includes(customerId)) {
    // Taken off the list before the throw, so that one attempt uses up the planned failure.
    bank.state.zephyrCampaigns.failsFor = failsFor.filter((id) => id !== customerId);
    throw new BankError('ZEPHYR_ENROLMENT_FAILED', 'The enrolment has failed.');
  }
  if (!campaign || now >= periodOfZephyrCampaign(bank, campaign).until) {
    throw new BankError('ZEPHYR_CAMPAIGN_CLOSED', 'The campaign is not open.');
  }
  if (!zephyrMembershipOf(bank, customerId)) throw new BankError('ZEPHYR_NOT_LINKED', 'No membership is linked.');
  if (!enrolmentOf(bank, customerId, campaign)) {
    enrolments.push({ customerId, campaignId, joinedAt: now, credited: {} });
  }
  return { campaignId };
}

/** What has been reached already, also in periods that still run. */
export const milesToComeOf = (bank: Bank, customerId: string) =>
  bank.state.zephyrCampaigns.enrolments
    .filter((enrolment) => enrolment.customerId === customerId)
    .flatMap(({ campaignId, joinedAt, credited }) => {
      const campaign = findCampaign(campaignId);
      if (!campaign) return [];
      // Months that have not begun are in this list too. They come to 0 miles, and the last filter
      // drops them.
      return countedPeriods(bank, campaign, joinedAt)
        .filter(({ until }) => !(until in credited))
        .map((period) => ({
          miles: milesFor(campaign, spentIn(bank, customerId, campaign, period)),
          at: creditedAt(campaign, period),
        }))
        .filter(({ miles }) => miles > 0);
    });

/** Credits each period's miles once, for what has not been refunded by then. */
export function* dueZephyrMiles(bank: Bank): Iterable<DueWork> {
  for (const enrolment of bank.state.zephyrCampaigns.enrolments) {
    const campaign = findCampaign(enrolment.campaignId);
    if (!campaign) continue;
    const { customerId, joinedAt, credited } = enrolment;
    // Offers just the earliest open period. Once that is settled, the next pass finds the
    // following one, so months are settled in order.
    const next = countedPeriods(bank, campaign, joinedAt).find(({ until }) => !(until in credited));
    if (!next) continue;
    yield {
      at: creditedAt(campaign, next),
      run() {
        // Worked out when the work runs and not when it is yielded, so a refund during the waiting
        // days still lowers the amount.
        const amount = milesFor(campaign, spentIn(bank, customerId, campaign, next));
        // Recorded even when it is 0. Without the key this period would be found again on each
        // pass, and the months after it would not get their turn.
        credited[next.until] = amount;
        if (amount === 0) return;
        creditMiles(bank, customerId, amount);
        notifyCampaignMiles(bank, customerId, campaign, amount);
      },
    };
  }
}

/** What a later refund undoes goes back. */
export function countRefund(bank: Bank, { id: purchaseId, customerId }: Purchase): void {
  const accountId = milesAccountId(customerId);
  for (const { campaignId, joinedAt, credited, ...enrolment } of bank.state.zephyrCampaigns.enrolments) {
    const campaign = findCampaign(campaignId);
    if (enrolment.customerId !== customerId || !campaign || campaign.type) continue;
    for (const period of countedPeriods(bank, campaign, joinedAt)) {
      // The refund must already show in what spentByCard returns, or nothing would seem to have
      // changed. If 15,200 earned 3,500 miles and 500 are refunded, 14,700 is below the target of
      // 15,000, so `earned` is 0 and all 3,500 go back.
      const earned = milesFor(campaign, spentIn(bank, customerId, campaign, period));
      // An open period has no entry and counts as 0, so it is skipped here; its miles are worked
      // out later from the lower spending.
      const excess = (credited[period.until] ?? 0) - earned;
      if (excess <= 0) continue;
      takeBackWhole(bank, { customerId, accountId, unit: 'ZEPHYR', amount: String(excess), purchaseId });
      // Lowered to what is left, so that the next refund in this period does not take the same
      // miles back again.
      credited[period.until] = earned;
    }
  }
}

/**
 * Moves the miles out of the bank's rewards account. The caller has already left out an amount of
 * 0.
 */
const creditMiles = (bank: Bank, customerId: string, miles: number) =>
  book(
    bank,
    { from: BankAccounts.rewards, to: milesAccountId(customerId), unit: 'ZEPHYR', amount: String(miles) },
    {
      __typename: 'ActivityUnifiedTransaction',
      transactionType: 'LOYALTY_REWARD',
      customerId,
      category: 'Zephyr',
      movement: 'CREDIT',
    },
  );
