import { Decimal } from 'decimal.js';
import { useUnlimitedCashbackInfoQuery } from './programme.generated';
import { UNLOCKED_CASHBACK_RATE } from './rewardRates';

/** In Hong Kong dollars. While nothing has loaded, the zeros mean "not known". */
export function useUnlimitedCashbackInfo() {
  const { data, loading, error } = useUnlimitedCashbackInfoQuery();
  const info = data?.unlimitedCashbackInfo;

  return {
    thresholdBalance: new Decimal(info?.thresholdBalance || 0),
    /** What is still missing. */
    targetBalance: new Decimal(info?.remainingBalance || 0),
    currentTotalBalance: new Decimal(info?.currentTotalBalance || 0),
    isEligible: info?.availableCashback.cashbackRate === UNLOCKED_CASHBACK_RATE,
    isLoading: loading,
    hasError: Boolean(error),
  };
}
