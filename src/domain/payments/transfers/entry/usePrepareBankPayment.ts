import { useState } from 'react';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { BankAccount } from '../../payees/model/Payee';
import type { CustomErrorActions, HandleError } from '../errors/usePaymentErrors';
import type { PayeeFacts } from '../PaymentData';
import { PrepareBankPaymentDocument } from './entry.generated';

type BankPayeeFacts = Required<Pick<PayeeFacts, 'isRegisteredPayee'>> &
  Pick<PayeeFacts, 'payeeKey' | 'payeeCurrencies' | 'isKivMyself'>;
type Request = { payeeId?: string | null; bankAccount: BankAccount };

async function askAbout({ payeeId, bankAccount }: Request): Promise<BankPayeeFacts> {
  const { accountNumber, bankCode, accountHolderName } = bankAccount;
  const { data } = await apolloClient.mutate({
    mutation: PrepareBankPaymentDocument,
    variables: {
      input: {
        payeeId: payeeId || undefined,
        bankAccount: { accountNumber, bankCode, accountHolderName: accountHolderName ?? '' },
      },
    },
  });
  if (data?.prepareBankPayment) {
    const { isRegisteredPayee, payeeKey, currencies, kivMyself } = data.prepareBankPayment;
    return { isRegisteredPayee, payeeKey, payeeCurrencies: currencies, isKivMyself: kivMyself };
  }
  throw new AppError(FrontendErrorCodes.MissingRequiredData, {
    debugMessage: 'Failed to prepare bank transfer to external customer',
  });
}

export function usePrepareBankPayment(handleError: HandleError, customErrorActions?: CustomErrorActions) {
  const [isLoading, setIsLoading] = useState(false);

  /** After a failure, which is reported, the payee counts as not registered. */
  async function prepareBankPayment(request: Request): Promise<BankPayeeFacts> {
    setIsLoading(true);
    const facts = await askAbout(request).catch((error: unknown) => {
      handleError({ error, customErrorActions, identifier: { account: request.bankAccount } });
      return { isRegisteredPayee: false, payeeKey: undefined, payeeCurrencies: undefined, isKivMyself: undefined };
    });
    setIsLoading(false);
    return facts;
  }

  return { prepareBankPayment, isLoading };
}
