import { useEffect, useState } from 'react';
import { isFuture } from '#/components/dates/comparisons';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { config } from '#/core/config/config';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError } from '#/core/errors/AppError';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { useOrderedAlready } from '#/domain/payments/errors/useOrderedAlready';
import { refetchPayees } from '#/domain/payments/payees/usePayeeMutations';
import type { PaymentAccounts } from '#/domain/payments/transfers/account/sourceAccounts';
import { hasDayCome } from '#/domain/payments/transfers/errors/hasDayCome';
import { TransferErrorCodes } from '#/domain/payments/transfers/errors/TransferErrors';
import { usePaymentErrors } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { moveToNextStep } from '#/domain/payments/transfers/moveToNextStep';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { TransitionTypes } from '#/domain/payments/transfers/paymentFlow';
import {
  PaymentStatus,
  paymentDataSelector,
  setDataBatch,
  setErrorCode,
  setIsConfirming,
  setIsLoading,
  setStatus,
} from '#/domain/payments/transfers/paymentsSlice';
import {
  getPaymentOperation,
  type PaymentOrder,
  readCoverKey,
  toPaymentInput,
  toUnionPayOrder,
} from '#/domain/payments/transfers/submission/paymentOrder';
import { type PaymentResult, wasBookedBack } from '#/domain/payments/transfers/submission/paymentVerdicts';
import { tagBillPayment } from '../../bills/billPaymentTaggings';
import { LocalTransferEventNames, tagLocalTransfer } from '../localTransferTaggings';
import { paymentSubmission } from './paymentSubmission';

/** The flow cannot go on after these: payee or code must be read again. */
const FINAL_REFUSALS: readonly string[] = [
  TransferErrorCodes.LookupExpired,
  TransferErrorCodes.NewHolder,
  TransferErrorCodes.CodeExpired,
  TransferErrorCodes.PayeeCorrected,
];

/** Sends the flow's payment. The result step follows once the bank has decided; a refusal leaves the form as it is. */
export function useSubmitPayment({ mainAccount, subAccounts, creditAccount }: PaymentAccounts) {
  const dispatch = useTypedDispatch();
  const data = useTypedSelector(paymentDataSelector);
  // The form behind follows the balances, and leaves an account that this very payment has emptied.
  const [confirmed, setConfirmed] = useState(data);
  const orderedAlready = useOrderedAlready<PaymentOrder>();
  const { handleError, errorPopup } = usePaymentErrors();

  /** What the bank made may be an earlier go at this payment, from another account or worded otherwise. */
  function toResultData({
    fromAccountId,
    description = '',
    laiseeCover,
    ...result
  }: PaymentResult): Partial<PaymentData> {
    const fromAccount = [mainAccount, ...subAccounts, creditAccount].find((account) => account?.id === fromAccountId);
    const laisee = laiseeCover ? { laisee: { ...readCoverKey(laiseeCover), message: description } } : {};
    return { ...result, ...laisee, ...(fromAccount && { fromAccount, description }) };
  }

  function showResult(status: PaymentStatus, result: PaymentResult = {}) {
    dispatch(setIsConfirming(false));
    // The day may have come since it was chosen. What is due today may also have been planned before, and still wait.
    const isStillToCome = status === PaymentStatus.Success && !result.transactionId;
    const dateToTransfer = isStillToCome ? (confirmed.dateToTransfer ?? toHongKongDay()) : undefined;
    dispatch(setDataBatch({ ...confirmed, ...toResultData(result), dateToTransfer, searchInput: undefined }));
    dispatch(setStatus(status));
    dispatch(moveToNextStep(TransitionTypes.SUCCESS));
  }

  function showRefusal(error: AppError) {
    if (error.errorCode === TransferErrorCodes.PayeeCorrected) void refetchPayees();
    const actionOnClose = FINAL_REFUSALS.includes(error.errorCode) ? NavigationService.goBack : undefined;
    dispatch(setIsConfirming(false));
    dispatch(setDataBatch({ searchInput: undefined }));
    handleError({ error, identifier: data.payee, actionOnClose });
  }

  function tagIfBill({ input }: PaymentOrder, errorCode?: string) {
    if (input.billNumber) tagBillPayment(!errorCode, 'FPS', 'FPS Bill Payment', errorCode);
  }

  const submission = useSubmission(
    { ...paymentSubmission, prepare: (order) => dispatch(performTmxProfiling()).then(() => order) },
    {
      onDone(result, order) {
        tagLocalTransfer(true, undefined, LocalTransferEventNames.LOCT_TRANSFER_RESULT);
        tagIfBill(order);
        orderedAlready.forget();
        showResult(PaymentStatus.Success, result);
      },
      onRefused(error, order) {
        tagLocalTransfer(false, error.errorCode, LocalTransferEventNames.LOCT_TRANSFER_RESULT);
        tagIfBill(order, error.errorCode);
        dispatch(setErrorCode(error.errorCode));
        if (orderedAlready.ask(error, order)) return;
        if (hasDayCome(error)) {
          dispatch(setDataBatch({ dateToTransfer: undefined }));
          return showRefusal(new AppError(TransferErrorCodes.DayHasCome));
        }
        if (!wasBookedBack(error)) return showRefusal(error);
        showResult(PaymentStatus.Fail);
      },
    },
  );

  const { isSubmitting } = submission;
  useEffect(() => {
    dispatch(setIsLoading(isSubmitting));
  }, [dispatch, isSubmitting]);

  function onPressSubmitPayment() {
    if (data.qrCodeTimeoutDate && !isFuture(data.qrCodeTimeoutDate)) {
      return showRefusal(new AppError(TransferErrorCodes.CodeExpired));
    }
    const input = toPaymentInput(data, toHongKongDay());
    if (!input) return;
    setConfirmed(data);
    submission.submit({
      operation: getPaymentOperation(data, config.enablePaymentV5),
      input,
      payeeKey: data.payeeKey,
      unionPay: toUnionPayOrder(data),
    });
  }

  return {
    submission,
    orderedAlready: {
      ...orderedAlready.popupOf(submission),
      onCancel() {
        orderedAlready.forget();
        dispatch(setIsConfirming(false));
      },
    },
    shownData: isSubmitting || submission.page ? confirmed : data,
    onPressSubmitPayment,
    errorPopup,
  };
}
