/*
 * Works out the two cashback percentages to show a customer by scaling both standard rates by the
 * same personal factor.
 */
import { Decimal } from 'decimal.js';
import { floatToPercentNumber } from '#/components/numbers/percentages';
import { CvpProgramType } from '#/core/graphql/schema.generated';
import { ORIGIN_CASHBACK_RATE, UNLOCKED_CASHBACK_RATE } from '#/domain/rewards/programme/rewardRates';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';
import { useUnlimitedCashbackInfo } from '#/domain/rewards/programme/useUnlimitedCashbackInfo';

/** In per cent, with unlimited cashback and without it, as this customer earns them: KivPlus doubles both. */
export function useCashbackRates() {
  const { data } = useCvpProgramData();
  const { isEligible } = useUnlimitedCashbackInfo();
  const usual = isEligible ? UNLOCKED_CASHBACK_RATE : ORIGIN_CASHBACK_RATE;
  // Without a cashback programme or a rate on it, the factor becomes 1 and the standard rates are
  // shown. A rate of 0 is kept.
  const own = data?.programs.find(({ type }) => type === CvpProgramType.Cashback)?.rewardRate ?? usual;
  // With assumed standard rates of 0.02 and 0.01, an eligible customer earning 0.04 has a factor
  // of 2, giving 4 and 2.
  const ownOf = (rate: number) => floatToPercentNumber(Decimal.mul(rate, own).div(usual).toNumber());
  return { rate: ownOf(UNLOCKED_CASHBACK_RATE), originalRate: ownOf(ORIGIN_CASHBACK_RATE) };
}
