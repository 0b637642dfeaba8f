/*
 * Joins the customer's missions with the base interest rates and derives the figures that fill the
 * mission texts. Two queries feed one hook: their data is defaulted first, then summed into rates,
 * then written as strings into `values`, while their loading and error states are merged at the
 * end. Rates stay fractions through the sums and become percentages only when written.
 */
import Decimal from 'decimal.js';
import type { DateLocaliser } from '#/components/calendar/createDateLocaliser';
import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import type { LocalizedDayjsFormat } from '#/components/calendar/dateFormats';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { addCommas } from '#/components/numbers/decimalText';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { floatToPercentNumber } from '#/components/numbers/percentages';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { getHighestRate } from '../home/useHighestCasaInterestRate';
import { useInterestRateTiersQuery } from '../interest/interestRates.generated';
import { MISSION_KINDS } from './missionKinds';
import type { MissionFragment } from './missions.generated';
import { useMissionBonusQuery } from './missions.generated';

type Campaign = { start?: string | null; end?: string | null };

/**
 * An absent date becomes an empty string, and the {} default lets the hook pass query data that is
 * still undefined.
 */
export function getCampaignDateStrings({ start, end }: Campaign = {}, dates: DateLocaliser = Dayjsi18n) {
  const write = (format: LocalizedDayjsFormat, date: string | null | undefined) =>
    date ? dates.getLocalisedFormat(format, date) : '';
  return {
    campaignStart: write('dayMonth', start),
    campaignStartFull: write('dayMonthYear', start),
    campaignEnd: write('dayMonth', end),
    campaignEndFull: write('dayMonthYear', end),
  };
}

/**
 * Plain addition of fractions drifts (0.1 + 0.2 gives 0.30000000000000004), which would show in
 * the texts and upset the === comparisons of rates below.
 */
const rateOf = (missions: readonly MissionFragment[]) =>
  highPrecisionSumValues(missions.map(({ bonusRate }) => bonusRate));
const percent = (rate: number) => String(floatToPercentNumber(rate));

export type MissionBonus = ReturnType<typeof useCasaMissionBonusV2>;

/**
 * `skip` holds back the missions query alone; the interest rates are requested either way.
 */
export function useCasaMissionBonusV2(skip = false) {
  const dates = useDayjsi18n();
  const query = useQueryState(useMissionBonusQuery({ skip }), ({ customer }) => customer.missionBonus);
  const rates = useQueryState(useInterestRateTiersQuery(), ({ customer }) => customer.interestRateTiers);
  const { balanceCap = 0, hasKivPlus = false, kivPlusBonusRate = 0 } = query.data ?? {};
  // A mission that this version does not know has no texts here.
  const missions = query.data?.missions.filter(({ rewardDefinitionId }) => rewardDefinitionId in MISSION_KINDS) ?? [];

  const payroll = missions.filter(({ rewardDefinitionId }) => MISSION_KINDS[rewardDefinitionId] === 'payroll');
  const activeRate = rateOf(missions.filter(({ isActive }) => isActive));
  const baseRate = getHighestRate(rates.data, [CurrencyCode.HKD]) ?? 0;
  // Mission bonuses are added to the HKD rate alone, so in `values` the current USD rate is this
  // base rate again.
  const usdBaseRate = getHighestRate(rates.data, [CurrencyCode.USD]) ?? 0;
  // With a base of 0.01, an active mission of 0.005 and an inactive one of 0.02, currentRate is
  // 0.015 while highestRate is 0.035.
  const currentRate = highPrecisionSumValues([baseRate, activeRate]);
  // `every` is true for an empty list, so without the length check a customer with no missions
  // would count as having all of them active.
  const isAllBonusActive = missions.length > 0 && missions.every(({ isActive }) => isActive);
  const isPayrollBonusActive = payroll.some(({ isActive }) => isActive);
  // Cap times yearly rate: 100000 at 0.025 gives 2500 before the commas go in. toFixed without
  // digits neither rounds nor falls into exponent notation.
  const inAYear = (rate: number) => addCommas(Decimal.mul(balanceCap, rate).toFixed());

  // Editors may use any of these in any text of the screen.
  const values = {
    hasKivPlus: String(hasKivPlus),
    baseRate: percent(baseRate),
    usdBaseRate: percent(usdBaseRate),
    areHkdUsdBaseRateSame: String(baseRate === usdBaseRate),
    currentRate: percent(currentRate),
    usdCurrentRate: percent(usdBaseRate),
    areHkdUsdCurrentRateSame: String(currentRate === usdBaseRate),
    activeBonusRate: percent(activeRate),
    payrollBonusRate: percent(rateOf(payroll)),
    missionBonusRate: percent(rateOf(missions)),
    highestRate: percent(highPrecisionSumValues([baseRate, rateOf(missions)])),
    kivPlusBonusRate: percent(kivPlusBonusRate),
    isAllBonusActive: String(isAllBonusActive),
    isPayrollBonusActive: String(isPayrollBonusActive),
    missionBonusEarnUpToValue: addCommas(balanceCap),
    payrollEarnUpToValue: addCommas(balanceCap),
    missionBonusEarnUpToCalculated: inAYear(rateOf(missions)),
    payrollEarnUpToCalculated: inAYear(rateOf(payroll)),
    ...getCampaignDateStrings(query.data, dates),
  };

  const status = combineQueries(query, rates);
  // A refresh that fails doesn't take away what is known.
  const hasError = status.hasError && !(query.data && rates.data);
  // hasError has to follow the spread, or the stricter value inside `status` would overwrite it.
  return { ...status, hasError, missions, values, hasKivPlus, isAllBonusActive, isPayrollBonusActive };
}
