/*
 * Puts an order to the bank for validation and turns each answer other than valid into an
 * `AppError`, so a caller needs just one path for success and one for failure.
 */
import { AppError } from '#/core/errors/AppError';
import type { FxOrderInput } from '#/core/graphql/schema.generated';
import { FxValidationStatus, GqlErrorCodes } from '#/core/graphql/schema.generated';
import { ForeignExchangeErrorCodes } from '../ForeignExchangeErrors';
import { useValidateFxMutation } from './order.generated';

/**
 * Partial on purpose: a status without an entry gets the generic code.
 */
const CODES: Partial<Record<FxValidationStatus, string>> = {
  [FxValidationStatus.Maintenance]: ForeignExchangeErrorCodes.maintenance,
  [FxValidationStatus.AboveMaximum]: ForeignExchangeErrorCodes.conversionLimitExceeded,
  [FxValidationStatus.QuoteExpired]: ForeignExchangeErrorCodes.quoteExpired,
  [FxValidationStatus.InsufficientBalance]: ForeignExchangeErrorCodes.insufficientBalance,
  [FxValidationStatus.DetailsUnconfirmed]: GqlErrorCodes.DetailsUnconfirmed,
  [FxValidationStatus.AccountNotUsable]: GqlErrorCodes.Forbidden,
};

export function useValidateFx() {
  const [validate, { loading }] = useValidateFxMutation({
    fetchPolicy: 'no-cache',
    context: { affectsNoQuery: true },
  });

  /** Rejects unless the bank would take this order now. */
  async function validateFx(input: FxOrderInput): Promise<void> {
    // An answer without data leaves the status undefined. That is not valid either, so it is also
    // rejected with the generic code.
    const status = (await validate({ variables: { input } })).data?.validateFx.validationStatus;
    if (status !== FxValidationStatus.Valid)
      throw new AppError((status && CODES[status]) ?? ForeignExchangeErrorCodes.generic);
  }

  return { validateFx, isValidating: loading };
}
