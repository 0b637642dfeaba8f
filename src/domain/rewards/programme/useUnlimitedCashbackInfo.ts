import { Decimal } from 'decimal.js';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useUnlimitedCashbackInfoQuery } from './programme.generated';
import { UNLOCKED_CASHBACK_RATE } from './rewardRates';

/** In Hong Kong dollars. While nothing has loaded, the zeros mean "not known". */
export function useUnlimitedCashbackInfo() {
  const { data: info, ...status } = useQueryState(
    useUnlimitedCashbackInfoQuery(),
    ({ unlimitedCashbackInfo }) => unlimitedCashbackInfo,
  );

  return {
    thresholdBalance: new Decimal(info?.thresholdBalance || 0),
    /** What is still missing. */
    targetBalance: new Decimal(info?.remainingBalance || 0),
    currentTotalBalance: new Decimal(info?.currentTotalBalance || 0),
    isEligible: info?.availableCashback.cashbackRate === UNLOCKED_CASHBACK_RATE,
    isLoading: status.isLoading,
    hasError: status.hasError && !info,
    refetch: status.refetch,
  };
}
