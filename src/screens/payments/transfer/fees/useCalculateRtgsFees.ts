import { useEffect, useState } from 'react';
import { DEBOUNCE_TIME } from '#/components/hooks/DEBOUNCE_TIME';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { TransferErrorCodes } from '#/domain/payments/transfers/errors/TransferErrors';
import { PAYMENT_LOG_TAG } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { setData, setErrorCode } from '#/domain/payments/transfers/paymentsSlice';
import { CalculateRtgsFeesDocument } from './fees.generated';

async function calculateRtgsFees(amount: number): Promise<number> {
  const { data } = await apolloClient.mutate({
    mutation: CalculateRtgsFeesDocument,
    variables: { input: { amount, currency: PaymentCurrency.Usd } },
    context: { affectsNoQuery: true },
  });
  if (data?.calculateRtgsFees) return data.calculateRtgsFees.rtgsFeeAmount;
  throw new AppError(FrontendErrorCodes.MissingRequiredData, {
    debugMessage: 'Payment request failed, cannot proceed payment',
  });
}

/**
 * Keeps the flow's `rtgsFeeAmount` true for exactly this amount: it is absent until the bank has answered for it, and
 * asked for again when the bank refuses it as out of date.
 */
export function useCalculateRtgsFees(amount: number, isRtgs: boolean) {
  const dispatch = useTypedDispatch();
  const [failedAmount, setFailedAmount] = useState<number>();
  const isOutOfDate = useTypedSelector((state) => state.payments.errorCode === TransferErrorCodes.FeeChanged);
  const isCharged = isRtgs && amount > 0;
  const hasFailed = isCharged && failedAmount === amount;

  useEffect(() => {
    dispatch(setData('rtgsFeeAmount', isCharged ? undefined : 0));
    if (isOutOfDate) dispatch(setErrorCode(null));
    if (!isCharged || hasFailed) return;

    let isCurrent = true;
    const timer = setTimeout(() => {
      calculateRtgsFees(amount).then(
        (fee) => isCurrent && dispatch(setData('rtgsFeeAmount', fee)),
        (error: unknown) => {
          Logger.warn(error, {}, PAYMENT_LOG_TAG);
          if (isCurrent) setFailedAmount(amount);
        },
      );
    }, DEBOUNCE_TIME);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [dispatch, amount, isCharged, hasFailed, isOutOfDate]);

  return { hasFailed, retry: () => setFailedAmount(undefined) };
}
