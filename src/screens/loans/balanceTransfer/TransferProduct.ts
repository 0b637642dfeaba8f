import './texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { type BalanceTransferApplicationInput, Event, type LocProductType } from '#/core/graphql/schema.generated';
import { Journey } from '#/core/log/Logger';
import type { TextKey } from '#/core/texts/defineTexts';
import type { ImageType } from '#/designKit/theme/ImageType';
import type { LoanType } from '#/domain/loans/loanTypes';
import type { LoanApplication } from '../common/application/useApplyOnLine';
import type { SubmitBalanceTransferApplicationDocument } from './balanceTransfer.generated';

type Message = { title: TextKey; description: TextKey };

/** All that tells a balance transfer with payment holidays from one without. */
export type TransferProduct = {
  loanType: LoanType;
  productType: LocProductType;
  mutation: typeof SubmitBalanceTransferApplicationDocument;
  title: TextKey;
  image: ImageType;
  intro: Message;
  decline: Message;
  rejections: Record<'billPaymentInvalidAmount' | 'billPaymentInvalidBillAccount', Message>;
};

export const transferApplicationOf = ({
  mutation,
  productType,
}: TransferProduct): LoanApplication<Omit<BalanceTransferApplicationInput, 'requestId'>> => ({
  name: `SubmitBalanceTransfer ${productType}`,
  tellsApart: {
    merchantNo: true,
    billTypeCode: true,
    billAccount: true,
    amount: true,
    tenor: false,
    pricing: false,
    loanName: false,
    keyFactStatementConsent: false,
    termsAndConditionsConsent: false,
  },
  mutate: (order, requestId) =>
    apolloClient.mutate({ mutation, variables: { input: { ...order, requestId } }, context: { requestId } }),
  events: [Event.CashLoanSetupEvent, Event.CashLoanRejectedEvent],
  journey: Journey.BALANCE_TRANSFER,
  failure: 'Creating balance transfer failed.',
  isRejection: isPaymentRejection,
});

export const isPaymentRejection = (errorCode: string | undefined) => errorCode?.startsWith('ERR_PAY_') ?? false;
