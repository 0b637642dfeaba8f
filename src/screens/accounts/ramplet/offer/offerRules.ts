/*
 * Holds the calculations behind the offer, free of React and of state. They settle which reward
 * types a campaign has, which text keys and values describe a phase, and what an amount earns in
 * total. Values for translated texts come back as strings, while the total stays a number for the
 * caller to format.
 */
import '../texts';
import { Decimal } from 'decimal.js';
import { formatDecimal } from '#/components/numbers/decimalText';
import { floatToPercentNumber } from '#/components/numbers/percentages';
import {
  CasaNewFundCampaignBonusDenominationType,
  CasaNewFundCampaignRewardType,
  TimeDepositProductTenorUnit,
} from '#/core/graphql/schema.generated';
import type { CasaNewFundPhaseFragment } from '#/domain/deposits/newFunds/enrolments.generated';
import type { Campaign } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';
import { getZephyrPhaseRewardAmount } from '#/domain/deposits/products/campaignRewards';
import { calculateEarning } from '#/domain/deposits/products/earning';

type Reward = CasaNewFundCampaignRewardType;

/** The amount that the offer's examples of miles are for. */
export const EXAMPLE_AMOUNT = 10_000;

/**
 * Cash comes first and so is the default when both are offered. Anything other than CashOrZephyr
 * or Zephyr counts as cash, so the list is never empty, which resolveRewardType relies on.
 */
export function getRewardTypes({ bonusDenomination }: Pick<Campaign, 'bonusDenomination'>): [Reward, ...Reward[]] {
  if (bonusDenomination === CasaNewFundCampaignBonusDenominationType.CashOrZephyr) {
    return [CasaNewFundCampaignRewardType.Cash, CasaNewFundCampaignRewardType.Zephyr];
  }
  return bonusDenomination === CasaNewFundCampaignBonusDenominationType.Zephyr
    ? [CasaNewFundCampaignRewardType.Zephyr]
    : [CasaNewFundCampaignRewardType.Cash];
}

/**
 * A reward type that is missing or not offered gives way to the first one: Zephyr asked of a
 * cash-only campaign becomes Cash.
 */
export function resolveRewardType(campaign: Pick<Campaign, 'bonusDenomination'>, asked: Reward | undefined): Reward {
  const offered = getRewardTypes(campaign);
  return offered.find((rewardType) => rewardType === asked) ?? offered[0];
}

/**
 * Numbers the keys from 1 in list order: HKD then USD gives denomination1 as HKD and denomination2
 * as USD.
 */
export const getDenominationMap = (campaigns: readonly Campaign[]): Record<string, string> =>
  Object.fromEntries(
    campaigns.flatMap(({ denomination, upToReward }, index) => [
      [`denomination${index + 1}`, denomination],
      [`denominationCashRate${index + 1}`, String(floatToPercentNumber(upToReward.cashInterestRate))],
    ]),
  );

/**
 * Three phases give .first, .next and .last; two give .first and .last. The check for a single
 * phase has to lead, or index 0 would yield .first.
 */
function placeOf(index: number, count: number) {
  if (count === 1) return '';
  if (index === 0) return '.first';
  return index === count - 1 ? '.last' : '.next';
}

/** The keys of a phase's texts, by its place among the phases. */
export function getDayLabels(index: number, count: number) {
  const place = placeOf(index, count);
  return {
    dayLabel: `accounts.newFunds.detail.table.days${place}`,
    cashDescriptionLabel: `accounts.newFunds.detail.table.drawer.cash.days${place}`,
    zephyrDescriptionLabel: `accounts.newFunds.detail.table.drawer.zephyr.days${place}`,
  } as const;
}

export function getPhaseValues(phase: CasaNewFundPhaseFragment, index: number, amount = EXAMPLE_AMOUNT) {
  const { dayDuration, cumulativeDayDuration } = phase;
  // Days passed before the phase: a 20-day phase ending on day 30 gives 10, and the increment
  // below gives its first day, 11.
  const phaseStartDay = cumulativeDayDuration - dayDuration;
  // The miles are for one day of the phase, unlike getTotalReward, which passes the full duration.
  return {
    index: String(index),
    dayDuration: String(dayDuration),
    cumulativeDayDuration: String(cumulativeDayDuration),
    rate: String(floatToPercentNumber(phase.cashBonusInterestRate)),
    phaseStartDay: String(phaseStartDay),
    phaseStartDayIncrement: String(phaseStartDay + 1),
    miles: formatDecimal(getZephyrPhaseRewardAmount(amount, phase.zephyrPerUnitDenomination ?? 0, 1)),
  };
}

/** The cash or the miles that an amount earns over all phases, rounded as the bank rounds. */
export function getTotalReward(campaign: Campaign, rewardType: Reward, amount: number): number {
  // Phases without a miles rate count as 0 miles instead of breaking the sum.
  const rewards = campaign.campaignPhases.map(({ dayDuration, cashBonusInterestRate, zephyrPerUnitDenomination }) =>
    rewardType === CasaNewFundCampaignRewardType.Zephyr
      ? getZephyrPhaseRewardAmount(amount, zephyrPerUnitDenomination ?? 0, dayDuration)
      : calculateEarning({
          amount,
          rate: cashBonusInterestRate,
          term: { tenor: dayDuration, tenorUnit: TimeDepositProductTenorUnit.Day },
          daysInYear: campaign.interestCalculationDaysInAYear,
        }).earnedInterest,
  );
  // Decimal addition avoids binary drift, as when 0.1 + 0.2 misses 0.3, and the leading 0 gives a
  // total of 0 when there are no phases.
  return Decimal.sum(0, ...rewards).toNumber();
}
