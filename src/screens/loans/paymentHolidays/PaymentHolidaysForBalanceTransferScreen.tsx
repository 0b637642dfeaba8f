/*
 * Sets up the shared `TransferScreen` for payment holidays. All that sets the product apart here
 * is data: its types, the mutation that submits the application, its picture and its text keys.
 */
import './texts';
import { LocProductType } from '#/core/graphql/schema.generated';
import { ImageType } from '#/designKit/theme/ImageType';
import { LoanType } from '#/domain/loans/loanTypes';
import { SubmitPaymentHolidaysApplicationDocument } from '../balanceTransfer/balanceTransfer.generated';
import type { TransferProduct } from '../balanceTransfer/TransferProduct';
import { TransferScreen } from '../balanceTransfer/TransferScreen';

/**
 * `${KEYS}.title`, for one, gives 'lending.paymentHolidaysForBalanceTransfer.title', and each key
 * built this way has to exist in `./texts`.
 */
const KEYS = 'lending.paymentHolidaysForBalanceTransfer';

/**
 * Declared outside the component, so `TransferScreen` gets the same object on each render.
 * `rejections` holds special wording for two kinds of refusal, a wrong amount and a wrong bill
 * account.
 */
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

export const PaymentHolidaysForBalanceTransferScreen = () => <TransferScreen product={PAYMENT_HOLIDAYS} />;
