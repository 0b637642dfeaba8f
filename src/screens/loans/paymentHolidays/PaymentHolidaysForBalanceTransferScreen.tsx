import './texts';
import { useLayoutEffect } from 'react';
import { LocProductType } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { ImageType } from '#/designKit/theme/ImageType';
import { LoanType } from '#/domain/loans/loanTypes';
import { SubmitPaymentHolidaysApplicationDocument } from '../balanceTransfer/balanceTransfer.generated';
import type { TransferProduct } from '../balanceTransfer/TransferProduct';
import { TransferScreen } from '../balanceTransfer/TransferScreen';
import { BalanceTransferSteps } from '../common/state/balanceTransferSteps';
import { goBack, jumpToStep, moveToStep, resetFlow } from './paymentHolidaysSlice';

const KEYS = 'lending.paymentHolidaysForBalanceTransfer';

const PAYMENT_HOLIDAYS: TransferProduct = {
  loanType: LoanType.PAYMENT_HOLIDAYS_FOR_BALANCE_TRANSFER,
  productType: LocProductType.PaymentHolidayBalanceTransfer,
  mutation: SubmitPaymentHolidaysApplicationDocument,
  title: `${KEYS}.title`,
  image: ImageType.paymentSwitchBill,
  intro: { title: `${KEYS}.application.intro.title`, description: `${KEYS}.application.intro.description` },
  decline: { title: `${KEYS}.application.decline.title`, description: `${KEYS}.application.decline.description` },
  rejections: {
    billPaymentInvalidAmount: {
      title: `${KEYS}.error.invalidAmount.title`,
      description: `${KEYS}.error.invalidAmount.description`,
    },
    billPaymentInvalidBillAccount: {
      title: `${KEYS}.error.invalidAccount.title`,
      description: `${KEYS}.error.invalidAccount.description`,
    },
  },
};

export function PaymentHolidaysForBalanceTransferScreen() {
  const dispatch = useTypedDispatch();
  const { currentStep, stepHistory } = useTypedSelector((state) => state.paymentHolidaysForBalanceTransfer);

  // The choices end with the screen, so the step must too.
  useLayoutEffect(() => {
    dispatch(resetFlow());
    dispatch(jumpToStep(BalanceTransferSteps.INTRO));
    return () => void dispatch(resetFlow());
  }, [dispatch]);

  return (
    <TransferScreen
      product={PAYMENT_HOLIDAYS}
      step={currentStep ?? BalanceTransferSteps.INTRO}
      moveTo={(step) => dispatch(moveToStep(step))}
      goBack={stepHistory.length > 0 ? () => dispatch(goBack()) : undefined}
    />
  );
}
