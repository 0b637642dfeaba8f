import { useState } from 'react';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { useLocale } from '#/core/texts/useLocale';
import type { BillPayeeFragment } from '#/domain/bills/billRecords.generated';
import { getBillRail, getEpscoTranslation } from '#/domain/bills/merchants/merchantTerms';
import { findBillPayee, useAddBillPayee, useBillPayees } from '#/domain/bills/saved/useBillPayees';
import { useOrderedAlready } from '#/domain/payments/errors/useOrderedAlready';
import { hasDayCome } from '#/domain/payments/transfers/errors/hasDayCome';
import { TransferErrorCodes } from '#/domain/payments/transfers/errors/TransferErrors';
import { tagBillPayment } from '../billPaymentTaggings';
import { TransitionTypes } from './billPaymentFlow';
import { type BillPaymentData, moveToNextStep, setData, setIsConfirming } from './billPaymentSlice';
import type { BillPaymentResultFragment } from './flow.generated';
import { type BillOrder, makeBillPaymentV3, toBillOrder } from './makeBillPaymentV3';

const KIND = 'Manual Bill Payment';
const MAX_REASON_LENGTH = 100;

export function useSubmitBillPayment(data: BillPaymentData) {
  const dispatch = useTypedDispatch();
  const locale = useLocale();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { billPayees } = useBillPayees();
  const { addBillPayee } = useAddBillPayee();
  const [shouldSave, setShouldSave] = useState(false);
  const [addedPayees, setAddedPayees] = useState<BillPayeeFragment[]>([]);
  const [result, setResult] = useState<BillPaymentResultFragment>();
  const orderedAlready = useOrderedAlready<BillOrder>();

  const rail = getBillRail(data.bill);
  const address = {
    merchantNo: data.merchant?.merchantNo,
    billTypeCode: data.bill?.typeCode,
    billAccount: data.toBillNumber,
  };
  const addedPayee = findBillPayee(addedPayees, address);
  const billPayee = addedPayee ?? findBillPayee(billPayees, address);

  /** A bill that was saved before a payment that failed is not saved again. */
  async function prepare(order: BillOrder, { isRetry }: { isRetry: boolean }) {
    if (shouldSave && !billPayee && !isRetry) {
      const { merchantNo, billAccount, billTypeCode, fromAccountId } = order;
      const nickname = getEpscoTranslation(locale, data.merchant?.merchantName);
      const added = await addBillPayee({
        nickname,
        merchantNo,
        billAccount,
        billTypeCode,
        customerAccountId: fromAccountId,
      });
      setAddedPayees((before) => [...before, added]);
    }
    await dispatch(performTmxProfiling());
    return order;
  }

  const submission = useSubmission(
    { ...makeBillPaymentV3, prepare },
    {
      onDone(answer) {
        orderedAlready.forget();
        setResult(answer);
        dispatch(setIsConfirming(false));
        if (answer.scheduledPaymentId) dispatch(setData('transactionId', answer.scheduledPaymentId));
        dispatch(moveToNextStep(TransitionTypes.SUCCESS));
        tagBillPayment(true, rail, KIND);
      },
      onRefused(error, order) {
        if (!orderedAlready.ask(error, order)) {
          dispatch(setIsConfirming(false));
          if (hasDayCome(error)) dispatch(setData('dateToTransfer', undefined));
          openErrorAlert({ errorCodeToTranslate: hasDayCome(error) ? TransferErrorCodes.DayHasCome : error.errorCode });
        }
        tagBillPayment(false, rail, KIND, `${String(error).slice(0, MAX_REASON_LENGTH)}...`);
      },
    },
  );

  function submitBillPayment() {
    const order = toBillOrder(data);
    if (order) submission.submit(order);
  }

  return {
    submission,
    submitBillPayment,
    orderedAlready: {
      ...orderedAlready.popupOf(submission),
      onCancel() {
        orderedAlready.forget();
        dispatch(setIsConfirming(false));
      },
    },
    result,
    billPayee,
    addedPayee,
    shouldSave,
    setShouldSave,
    errorAlert,
  };
}
