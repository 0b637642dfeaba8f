import './texts';
import { useState } from 'react';
import { LocProductType } from '#/core/graphql/schema.generated';
import { ImageType } from '#/designKit/theme/ImageType';
import { LoanType } from '#/domain/loans/loanTypes';
import { BalanceTransferSteps, historyAfter } from '../common/state/balanceTransferSteps';
import { SubmitBalanceTransferApplicationDocument } from './balanceTransfer.generated';
import type { TransferProduct } from './TransferProduct';
import { TransferScreen } from './TransferScreen';

const BALANCE_TRANSFER: TransferProduct = {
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

type Position = { step: BalanceTransferSteps; history: BalanceTransferSteps[] };

export function BalanceTransferApplication() {
  const [{ step, history }, setPosition] = useState<Position>({ step: BalanceTransferSteps.INTRO, history: [] });
  const previous = history.at(-1);
  return (
    <TransferScreen
      product={BALANCE_TRANSFER}
      step={step}
      moveTo={(next) => setPosition({ step: next, history: historyAfter(history, step, next) })}
      goBack={previous && (() => setPosition({ step: previous, history: history.slice(0, -1) }))}
    />
  );
}
