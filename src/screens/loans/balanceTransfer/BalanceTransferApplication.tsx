import './texts';
import { LocProductType } from '#/core/graphql/schema.generated';
import { ImageType } from '#/designKit/theme/ImageType';
import { LoanType } from '#/domain/loans/loanTypes';
import { SubmitBalanceTransferApplicationDocument } from './balanceTransfer.generated';
import type { TransferProduct } from './TransferProduct';
import { TransferScreen } from './TransferScreen';

export const BALANCE_TRANSFER: TransferProduct = {
  loanType: LoanType.BALANCE_TRANSFER,
  productType: LocProductType.Bt,
  mutation: SubmitBalanceTransferApplicationDocument,
  title: 'lending.balanceTransfer.title',
  image: ImageType.paymentSwitchBill,
  intro: {
    title: 'lending.balanceTransfer.application.intro.title',
    description: 'lending.balanceTransfer.application.intro.description',
  },
  decline: {
    title: 'lending.balanceTransfer.application.decline.title',
    description: 'lending.balanceTransfer.application.decline.description',
  },
  rejections: {
    billPaymentInvalidAmount: {
      title: 'lending.balanceTransfer.error.billPaymentInvalidAmount.title',
      description: 'lending.balanceTransfer.error.billPaymentInvalidAmount.description',
    },
    billPaymentInvalidBillAccount: {
      title: 'lending.balanceTransfer.error.billPaymentInvalidBillAccount.title',
      description: 'lending.balanceTransfer.error.billPaymentInvalidBillAccount.description',
    },
  },
};

export const BalanceTransferApplication = () => <TransferScreen product={BALANCE_TRANSFER} />;
