import { useEffect } from 'react';
import { checkAndSetLocalTransferFlagIfNeeded } from '#/domain/payments/limits/checkAndSetLocalTransferFlagIfNeeded';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';

/** Remembers on this phone that the customer has a limit, even if they chose it on another. */
export function useCheckIsUpdatedTransactionLimit() {
  const { transactionLimits, isLoading } = useTransactionLimits();
  const dailyLimit = transactionLimits?.dailyLimit;

  useEffect(() => {
    if (!isLoading && dailyLimit !== undefined) void checkAndSetLocalTransferFlagIfNeeded(dailyLimit);
  }, [isLoading, dailyLimit]);

  return { isLoading };
}
