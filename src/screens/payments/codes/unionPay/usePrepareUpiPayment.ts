/*
 * Sends the text of a UnionPay code to the bank and returns the prepared payment. `prepare` turns
 * an empty reply into an error, so that the hook has a single path for failures: they go to
 * `handleError`.
 */
import { useState } from 'react';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useLocale } from '#/core/texts/useLocale';
import type { CustomErrorActions, HandleError } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { PrepareUnionPayPaymentDocument } from './unionPay.generated';

async function prepare(qrInfo: string, locale: string) {
  const { data } = await apolloClient.mutate({
    mutation: PrepareUnionPayPaymentDocument,
    variables: { input: { qrInfo, isLocationServiceEnabled: false, locale } },
  });
  if (data?.prepareUnionPayPayment) return data.prepareUnionPayPayment;
  // Without this an empty reply would look like a failure that was already reported, and the
  // customer would see no message.
  throw new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage: 'Failed to prepare UPI payment' });
}

export function usePrepareUpiPayment(handleError: HandleError, customErrorActions?: CustomErrorActions) {
  const locale = useLocale();
  const [isLoading, setIsLoading] = useState(false);

  /** Nothing after a failure, which is reported. */
  async function prepareUpiPayment({ qrInfo }: { qrInfo: string }) {
    setIsLoading(true);
    // The catch gives undefined, so the loading flag is lowered after a failure as well.
    const prepared = await prepare(qrInfo, locale).catch(
      (error: unknown) => void handleError({ error, customErrorActions }),
    );
    setIsLoading(false);
    return prepared;
  }

  return { prepareUpiPayment, isLoading };
}
