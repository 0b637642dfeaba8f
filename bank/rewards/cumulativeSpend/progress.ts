/*
 * Keeps the enrolments in spend campaigns and books their rewards. enrol records when a customer
 * joined; from then on, countPurchase pays each tier that is reached and countRefund takes back
 * what is no longer earned. Spending isn't stored but summed afresh by spentIn, so both must run
 * after the purchase or refund has been recorded. What is stored is rewardedAt, the mark that a
 * tier is currently paid.
 */
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import { spentByCard } from '../../cards/keptPurchases.ts';
import type { Purchase } from '../../cards/spend.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { isWithin, lastMomentOf, periodAt } from '../../frame/seasons.ts';
import { takeBackWhole } from '../earnings.ts';
import { SPEND_CAMPAIGNS, type SpendCampaign, spendCampaignOf } from './catalogue.ts';

interface SpendEnrolment {
  readonly customerId: string;
  readonly campaignId: string;
  readonly joinedAt: string;
  /** When each tier was paid, by its id. */
  readonly rewardedAt: Record<string, string>;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    cumulativeSpend: { openedOn: string; enrolments: SpendEnrolment[] };
  }
}

declare module '../../frame/events.ts' {
  interface EventPayloads {
    CumulativeSpendUpdatedEvent: Record<string, never>;
  }
}

const periodOf = (bank: Bank, { days }: SpendCampaign, at: Date | string = bank.clock.now()) =>
  periodAt(bank.state.cumulativeSpend.openedOn, days, at);

export const isRunning = (bank: Bank, campaign: SpendCampaign) => isWithin(periodOf(bank, campaign), bank.clock.now());

/**
 * Ids go by position, as in 'monthly-spend-1', and are the keys of rewardedAt. Putting a new tier
 * before others would shift the marks of existing enrolments to different tiers.
 */
const tiersOf = ({ id, tiers }: SpendCampaign) =>
  tiers.map(({ spend, reward }, index) => ({
    id: `${id}-${index + 1}`,
    thresholdValue: spend,
    rewardValue: reward,
  }));

export function promoCampaignOf(bank: Bank, campaign: SpendCampaign) {
  const period = periodOf(bank, campaign);
  return {
    id: campaign.id,
    campaignStartsAt: period.from,
    campaignEndsAt: lastMomentOf(period),
    rewardTiers: tiersOf(campaign),
  };
}

export function findPromoCampaign(bank: Bank, campaignId: string) {
  const campaign = spendCampaignOf(campaignId);
  return campaign && promoCampaignOf(bank, campaign);
}

/** In the season of that moment, by default the latest. */
export function enrolmentIn(
  bank: Bank,
  customerId: string,
  campaignId: string,
  at?: string,
): SpendEnrolment | undefined {
  const campaign = spendCampaignOf(campaignId);
  // Without a moment, periodOf falls back to the present. An unknown campaign leaves this
  // undefined, and then nothing is found.
  const since = campaign && periodOf(bank, campaign, at).from;
  // Times are compared as strings, which needs one ISO format throughout. Enrolments are added in
  // order of time, so the first match is the one from the season asked for, if there is one.
  return bank.state.cumulativeSpend.enrolments.find(
    (each) => each.customerId === customerId && each.campaignId === campaignId && since && each.joinedAt >= since,
  );
}

/** Safe to repeat. */
export function enrol(bank: Bank, customerId: string, campaign: SpendCampaign) {
  // Comes before the check of the season, so that joining again returns the campaign and neither
  // adds a second enrolment nor fails.
  if (!enrolmentIn(bank, customerId, campaign.id)) {
    if (!isRunning(bank, campaign)) throw forbidden('campaign');
    const joinedAt = bank.clock.now().toISOString();
    bank.state.cumulativeSpend.enrolments.push({ customerId, campaignId: campaign.id, joinedAt, rewardedAt: {} });
    bank.publish(customerId, 'CumulativeSpendUpdatedEvent', {});
  }
  return promoCampaignOf(bank, campaign);
}

/**
 * Counts from the moment of joining, not from the start of the season, up to the end of the season
 * joined.
 */
const spentIn = (bank: Bank, campaign: SpendCampaign, { customerId, joinedAt }: SpendEnrolment): Decimal =>
  spentByCard(bank, customerId, { from: joinedAt, until: periodOf(bank, campaign, joinedAt).until });

/** Each tier is paid once, when a purchase reaches it. One that settles late counts for the season that it was made in. */
export function countPurchase(bank: Bank, { customerId, timestamp }: Purchase): void {
  for (const campaign of SPEND_CAMPAIGNS) {
    const enrolment = enrolmentIn(bank, customerId, campaign.id, timestamp);
    if (!enrolment) continue;
    const spent = spentIn(bank, campaign, enrolment);
    for (const { id, thresholdValue, rewardValue: amount } of tiersOf(campaign)) {
      // One purchase can reach several tiers: 8000 right after joining pays both 30 and 100. The
      // mark keeps the next purchase from paying them again.
      if (enrolment.rewardedAt[id] || spent.lt(thresholdValue)) continue;
      enrolment.rewardedAt[id] = bank.clock.now().toISOString();
      book(
        bank,
        { from: BankAccounts.rewards, to: mainAccountOf(bank, customerId).id, unit: 'HKD', amount },
        {
          __typename: 'ActivityCampaignReward',
          customerId,
          category: 'Promotions',
          // The customer reads its month: that of the purchase which reached the tier.
          stageEndDate: timestamp,
          movement: 'CREDIT',
        },
      );
    }
    // Sent even if no tier was reached, as the progress has changed.
    bank.publish(customerId, 'CumulativeSpendUpdatedEvent', {});
  }
}

/** A refund that undoes a tier takes its reward back, also after the campaign has come round. */
export function countRefund(bank: Bank, { id: purchaseId, customerId }: Purchase): void {
  const { id: accountId } = mainAccountOf(bank, customerId);
  // Goes through past seasons too, since the refunded purchase may belong to one. Enrolments that
  // still reach their tiers lose nothing.
  for (const enrolment of bank.state.cumulativeSpend.enrolments) {
    const campaign = spendCampaignOf(enrolment.campaignId);
    if (!campaign || enrolment.customerId !== customerId) continue;
    const spent = spentIn(bank, campaign, enrolment);
    for (const { id, thresholdValue, rewardValue: amount } of tiersOf(campaign)) {
      if (!enrolment.rewardedAt[id] || spent.gte(thresholdValue)) continue;
      takeBackWhole(bank, { customerId, accountId, unit: 'HKD', amount, purchaseId });
      // Without the mark, the tier can be earned again by later purchases.
      delete enrolment.rewardedAt[id];
    }
    bank.publish(customerId, 'CumulativeSpendUpdatedEvent', {});
  }
}

export function progressOf(bank: Bank, campaign: SpendCampaign, enrolment: SpendEnrolment) {
  // Each tier shows this sum up to its own target: 5000 spent reads as 3000 for the tier of 3000
  // and as 5000 for that of 8000.
  const spent = spentIn(bank, campaign, enrolment);
  const rewardTiers = tiersOf(campaign);
  return {
    rewardTiers,
    rewardTierProgresses: rewardTiers.map(({ id, thresholdValue }) => ({
      tierId: id,
      currentValue: Decimal.min(spent, thresholdValue),
      rewardedAt: enrolment.rewardedAt[id],
    })),
  };
}
