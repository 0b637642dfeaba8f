import { useState } from 'react';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { CustomErrorActions, HandleError } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { PrepareUnionPayPaymentDocument } from './unionPay.generated';

async function prepare(qrInfo: string) {
  const { data } = await apolloClient.mutate({
    mutation: PrepareUnionPayPaymentDocument,
    variables: { input: { qrInfo, isLocationServiceEnabled: false } },
  });
  if (data?.prepareUnionPayPayment) return data.prepareUnionPayPayment;
  throw new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage: 'Failed to prepare UPI payment' });
}

export function usePrepareUpiPayment(handleError: HandleError, customErrorActions?: CustomErrorActions) {
  const [isLoading, setIsLoading] = useState(false);

  /** Nothing after a failure, which is reported. */
  async function prepareUpiPayment({ qrInfo }: { qrInfo: string }) {
    setIsLoading(true);
    const prepared = await prepare(qrInfo).catch((error: unknown) => void handleError({ error, customErrorActions }));
    setIsLoading(false);
    return prepared;
  }

  return { prepareUpiPayment, isLoading };
}
