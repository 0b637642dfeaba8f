import { useState } from 'react';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { WalletVerificationInput } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { AnswerWalletVerificationDocument } from '#/domain/cards/phoneWallet/wallet.generated';

export type WalletDevice = { id: string; deviceName: string; requestedAt: string };

async function send(input: WalletVerificationInput, requestId: string) {
  const { data } = await apolloClient.mutate({
    mutation: AnswerWalletVerificationDocument,
    variables: { input },
    context: { requestId },
  });
  if (!data?.answerWalletVerification) throw new AppError(FrontendErrorCodes.MissingRequiredData);
  return data.answerWalletVerification;
}

/** The home screen would ask about the same device again. */
const refetchWalletDevices = () =>
  apolloClient.refetchQueries({
    include: 'active',
    onQueryUpdated: ({ queryName }) => queryName === 'WalletVerification',
  });

const logFailure = (error: unknown) => Logger.warn(error, {}, { squad: Squad.CARDS, journey: Journey.DASHBOARD });

/** The page that follows is chosen by what the bank has recorded, not by the button. */
export function useAnswerWalletVerification({ id: deviceId, deviceName }: WalletDevice) {
  const runInFront = useRunInFront();
  const [isApproving, setIsApproving] = useState(false);

  const { submit, isSubmitting } = useSubmitOnce(async (input: WalletVerificationInput, requestId) => {
    setIsApproving(input.isApproved);
    const { isApproved, hasMoreDevices } = await send(input, requestId);
    const result = isApproved ? Routes.ForceWalletVerificationApprove : Routes.ForceWalletVerificationReject;
    runInFront(() => NavigationService.replace(result, { deviceName, hasMoreDevices }));
    void refetchWalletDevices().catch(logFailure);
  });

  return {
    answer: (isApproved: boolean) => submit({ deviceId, isApproved }),
    isApproving: isSubmitting && isApproving,
    isRejecting: isSubmitting && !isApproving,
  };
}
