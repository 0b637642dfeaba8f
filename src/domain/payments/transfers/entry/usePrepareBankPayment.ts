import { useState } from 'react';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { Logger } from '#/core/log/Logger';
import type { BankAccount } from '../../payees/model/Payee';
import { TransferErrorCodes } from '../errors/TransferErrors';
import { type HandleError, PAYMENT_LOG_TAG } from '../errors/usePaymentErrors';
import type { PayeeFacts } from '../PaymentData';
import { PrepareBankPaymentDocument } from './entry.generated';
import { type NewHolder, readNewHolder } from './meetNewHolder';
import { renewAfterNewHolder } from './renewAfterNewHolder';

type BankPayeeFacts = Required<Pick<PayeeFacts, 'isRegisteredPayee'>> &
  Pick<PayeeFacts, 'payeeKey' | 'payeeCurrencies' | 'isKivMyself'> & {
    /** Whom the customer has accepted at the account, if they were asked. */
    newHolder?: NewHolder;
  };
type Request = {
  payeeId?: string | null;
  bankAccount: BankAccount;
  /** The customer has said that they mean whoever has the account now. */
  acceptsNewHolder?: boolean;
};

const UNKNOWN: BankPayeeFacts = {
  isRegisteredPayee: false,
  payeeKey: undefined,
  payeeCurrencies: undefined,
  isKivMyself: undefined,
};

async function askAbout({ payeeId, bankAccount, acceptsNewHolder }: Request): Promise<BankPayeeFacts> {
  const { accountNumber, bankCode, accountHolderName } = bankAccount;
  const { data } = await apolloClient.mutate({
    mutation: PrepareBankPaymentDocument,
    variables: {
      input: {
        payeeId: payeeId || undefined,
        bankAccount: { accountNumber, bankCode, accountHolderName: accountHolderName ?? '' },
        acceptsNewHolder,
      },
    },
  });
  if (acceptsNewHolder) renewAfterNewHolder();
  if (data?.prepareBankPayment) {
    const { isRegisteredPayee, payeeKey, currencies, kivMyself } = data.prepareBankPayment;
    return { isRegisteredPayee, payeeKey, payeeCurrencies: currencies, isKivMyself: kivMyself };
  }
  throw new AppError(FrontendErrorCodes.MissingRequiredData, {
    debugMessage: 'Failed to prepare bank transfer to external customer',
  });
}

export function usePrepareBankPayment(handleError: HandleError) {
  const [isLoading, setIsLoading] = useState(false);

  /** The account of people who share it can lead to others than the customer knew there. */
  const askAboutHolder = (error: AppError, request: Request) =>
    new Promise<BankPayeeFacts | undefined>((resolve) => {
      handleError({
        error,
        identifier: { account: request.bankAccount },
        async onAccept() {
          const facts = await prepareBankPayment({ ...request, acceptsNewHolder: true });
          resolve(facts && { ...facts, newHolder: readNewHolder(error) });
        },
        actionOnClose: () => resolve(undefined),
      });
    });

  /**
   * Nothing if the customer doesn't mean who has the account now. After a failure the payment goes on, and the payee
   * counts as not registered: an alert would wait beneath the flow, and be read after the payment.
   */
  async function prepareBankPayment(request: Request): Promise<BankPayeeFacts | undefined> {
    setIsLoading(true);
    const facts = await askAbout(request).catch((failure: unknown) => {
      const error = toAppError(failure);
      if (error.errorCode === TransferErrorCodes.NewHolder) return askAboutHolder(error, request);
      Logger.warn(error.errorCode, {}, PAYMENT_LOG_TAG);
      return UNKNOWN;
    });
    setIsLoading(false);
    return facts;
  }

  return { prepareBankPayment, isLoading };
}
