import { useState } from 'react';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { payeeToIdentifier } from '../../payees/model/identifiers';
import type { PayeeIdentifier } from '../../payees/model/Payee';
import type { CustomErrorActions, HandleError } from '../errors/usePaymentErrors';
import type { PayeeFacts } from '../PaymentData';
import { type PreparedPaymentFragment, PreparePaymentDocument } from './entry.generated';

export type PreparedPayment = PreparedPaymentFragment;

type Request = {
  payeeId?: string | null;
  identifier: PayeeIdentifier;
  /** Left to the bank, it is the one chosen last. */
  bankCode?: string;
};

async function lookUp({ payeeId, identifier, bankCode }: Request): Promise<PreparedPayment> {
  const { data } = await apolloClient.mutate({
    mutation: PreparePaymentDocument,
    variables: { input: { payeeId: payeeId || undefined, identifier: payeeToIdentifier(identifier), bankCode } },
  });
  if (!data?.preparePayment) throw new AppError(FrontendErrorCodes.MissingRequiredData);
  return data.preparePayment;
}

export const toPayeeFacts = (prepared: PreparedPayment): PayeeFacts => ({
  kivCustomerName: prepared.kivCustomerName || undefined,
  fpsCustomerName: prepared.fpsCustomerName || undefined,
  fpsMerchantName: prepared.fpsMerchantName || undefined,
  proxyLookupId: prepared.proxyLookupId ?? undefined,
  chosenBankCode: prepared.bankCode,
  payeeKey: prepared.payeeKey,
  payeeCurrencies: prepared.currencies,
  isKivMyself: prepared.kivMyself,
  isRealTime: prepared.fpsReceiptModeIsRealTime || undefined,
  isSuspicious: prepared.isSuspicious,
  isRegisteredPayee: prepared.isRegisteredPayee,
  isMerchantParticipant: prepared.isMerchantParticipant,
  isBillNumberValidationEnabled: prepared.isBillNumberValidationEnabled,
  isTopupParticipant: prepared.isTopupParticipant,
});

export function usePreparePayment(handleError: HandleError, customErrorActions?: CustomErrorActions) {
  const [isLoading, setIsLoading] = useState(false);

  /** Looks up a phone number, an e-mail address or an FPS id. Nothing after a failure, which is reported. */
  async function preparePayment(request: Request): Promise<PreparedPayment | undefined> {
    setIsLoading(true);
    const prepared = await lookUp(request).catch((error: unknown) => {
      handleError({ error, customErrorActions, identifier: request.identifier });
      return undefined;
    });
    setIsLoading(false);
    return prepared;
  }

  return { preparePayment, isLoading };
}
