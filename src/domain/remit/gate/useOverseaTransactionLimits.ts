/*
 * Fetches the transaction limits on demand, with a loading flag, and lifts the overseas ones to
 * the top level.
 */
import { useState } from 'react';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { fetchTransactionLimits, type TransactionLimits } from '#/domain/payments/limits/useTransactionLimits';

/**
 * The full set stays under `transactionLimits`, for checks that need the local limits as well.
 */
export const toOverseaLimits = (transactionLimits: TransactionLimits) => ({
  ...transactionLimits.overseasTransferLimits,
  upperBound: transactionLimits.overseasTransferLimits.maxLimit,
  transactionLimits,
});

export function useOverseaTransactionLimits() {
  const [isLoading, setIsLoading] = useState(false);

  async function getOverseaLimits() {
    setIsLoading(true);
    // The flag is cleared after a failure too, and the error still reaches the caller.
    const limits = await fetchTransactionLimits().finally(() => setIsLoading(false));
    if (!limits) throw new AppError(FrontendErrorCodes.MissingRequiredData);
    return toOverseaLimits(limits);
  }
  return { getOverseaLimits, isLoading };
}
