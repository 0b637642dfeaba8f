import { useTypedSelector } from '#/core/state/hooks';
import { paymentDataSelector } from '#/domain/payments/transfers/paymentsSlice';
import { isKivPayee } from '#/domain/payments/transfers/rail/railGates';
import { getAmountToSend, getPaymentFee, goesByRtgs } from '#/domain/payments/transfers/submission/paymentOrder';
import { usePaymentDescriptionTextErrors } from '#/domain/payments/transfers/usePaymentDescriptionTextErrors';
import { useAccountOptions } from '../account/useAccountOptions';
import { useValidatePaymentAmount } from '../checks/useValidatePaymentAmount';
import { useCalculateRtgsFees } from '../fees/useCalculateRtgsFees';
import type { PaymentStepProps } from '../flow/PaymentStepProps';
import { lacksMerchantField } from './MerchantFields';

/** All checks of the flow's payment, for a step from which it can be confirmed. */
export function usePaymentForm({ accounts, limits }: Pick<PaymentStepProps, 'accounts' | 'limits'>) {
  const data = useTypedSelector(paymentDataSelector);
  const amount = getAmountToSend(data);
  const fee = getPaymentFee(data);
  const isRtgs = goesByRtgs(data);
  const source = useAccountOptions(accounts);
  const rtgsFee = useCalculateRtgsFees(amount, isRtgs);

  const amountCheck = useValidatePaymentAmount({
    amount,
    fee,
    limits,
    currency: data.currency,
    fromAccount: source.selected,
    isRegisteredPayee: data.isRegisteredPayee,
    isSavedPayee: data.isSavedPayee,
    isLater: data.dateToTransfer !== undefined,
  });
  const { getDescriptionError } = usePaymentDescriptionTextErrors(!isRtgs);
  const descriptionError = getDescriptionError({ paymentIsInternal: isKivPayee(data), description: data.description });

  const isComplete = amount > 0 && fee !== undefined && source.selected !== undefined && !lacksMerchantField(data);
  const isValid = isComplete && !amountCheck.errorCode && !descriptionError && !data.isKivMyself;
  return { data, fee, isRtgs, source, rtgsFee, amountCheck, descriptionError, isValid };
}
