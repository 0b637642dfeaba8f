import { useState } from 'react';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { CustomErrorActions, HandleError } from '../errors/usePaymentErrors';
import type { BankAccount } from '../Payee';
import { PrepareBankPaymentDocument } from './entry.generated';

type Request = { payeeId?: string | null; bankAccount: BankAccount };

async function askWhetherRegistered({ payeeId, bankAccount }: Request): Promise<boolean> {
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
  if (data?.prepareBankPayment) return data.prepareBankPayment.isRegisteredPayee;
  throw new AppError(FrontendErrorCodes.MissingRequiredData, {
    debugMessage: 'Failed to prepare bank transfer to external customer',
  });
}

export function usePrepareBankPayment(handleError: HandleError, customErrorActions?: CustomErrorActions) {
  const [isLoading, setIsLoading] = useState(false);

  /** After a failure, which is reported, the payee counts as not registered. */
  async function prepareBankPayment(request: Request): Promise<{ isRegisteredPayee: boolean }> {
    setIsLoading(true);
    const isRegisteredPayee = await askWhetherRegistered(request).catch((error: unknown) => {
      handleError({ error, customErrorActions, identifier: { account: request.bankAccount } });
      return false;
    });
    setIsLoading(false);
    return { isRegisteredPayee };
  }

  return { prepareBankPayment, isLoading };
}
