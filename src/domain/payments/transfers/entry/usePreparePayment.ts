import { useState } from 'react';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { payeeToIdentifier } from '../../payees/model/identifiers';
import type { PayeeIdentifier } from '../../payees/model/Payee';
import { TransferErrorCodes } from '../errors/TransferErrors';
import type { CustomErrorActions, HandleError } from '../errors/usePaymentErrors';
import type { PayeeFacts } from '../PaymentData';
import { type PreparedPaymentFragment, PreparePaymentDocument } from './entry.generated';
import { type NewHolder, readNewHolder } from './meetNewHolder';
import { renewAfterNewHolder } from './renewAfterNewHolder';

export type PreparedPayment = PreparedPaymentFragment & {
  /** Whom the customer has accepted at the address, if they were asked. */
  newHolder?: NewHolder;
};

type Request = {
  payeeId?: string | null;
  identifier: PayeeIdentifier;
  /** Left to the bank, it is the one chosen last. */
  bankCode?: string;
  /** The customer has said that they mean whoever has the address now. */
  acceptsNewHolder?: boolean;
};

async function lookUp({ payeeId, identifier, ...choices }: Request): Promise<PreparedPayment> {
  const { data } = await apolloClient.mutate({
    mutation: PreparePaymentDocument,
    variables: { input: { payeeId: payeeId || undefined, identifier: payeeToIdentifier(identifier), ...choices } },
  });
  if (choices.acceptsNewHolder) renewAfterNewHolder();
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

  /** Goes on with the new holder of an address if the customer means them. */
  const askAboutHolder = (error: AppError, request: Request) =>
    new Promise<PreparedPayment | undefined>((resolve) => {
      handleError({
        error,
        identifier: request.identifier,
        async onAccept() {
          const prepared = await preparePayment({ ...request, acceptsNewHolder: true });
          resolve(prepared && { ...prepared, newHolder: readNewHolder(error) });
        },
        actionOnClose: () => resolve(undefined),
      });
    });

  /** Looks up a phone number, an e-mail address or an FPS id. Nothing after a failure, which is reported. */
  async function preparePayment(request: Request): Promise<PreparedPayment | undefined> {
    setIsLoading(true);
    const prepared = await lookUp(request).catch((failure: unknown) => {
      const error = toAppError(failure);
      if (error.errorCode === TransferErrorCodes.NewHolder) return askAboutHolder(error, request);
      handleError({ error, customErrorActions, identifier: request.identifier });
      return undefined;
    });
    setIsLoading(false);
    return prepared;
  }

  return { preparePayment, isLoading };
}
