import { useState } from 'react';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useTypedDispatch } from '#/core/state/hooks';
import {
  GetScheduledRemitTransferDocument,
  useDeleteScheduledRemitTransferMutation,
} from '#/domain/remit/instructions/instructions.generated';
import { cancelForSure, refetchInstructions } from './instructionData';

export function useDeleteScheduledRemitTransfer() {
  const dispatch = useTypedDispatch();
  const [remove] = useDeleteScheduledRemitTransferMutation();
  const [isLoading, setIsLoading] = useState(false);

  async function cancel(id: string) {
    await dispatch(performTmxProfiling());
    const read = () =>
      apolloClient.query({ query: GetScheduledRemitTransferDocument, variables: { id }, fetchPolicy: 'network-only' });
    await cancelForSure(
      async () => {
        const { data } = await remove({ variables: { recurringRemittanceId: id } });
        if (!data)
          throw new AppError(FrontendErrorCodes.MissingRequiredData, {
            debugMessage: 'Delete scheduled remit mutation failed',
          });
      },
      async () => (await read()).data?.internationalScheduledRemit,
    );
    // The answer, or the reading after a lost one, has told every page that it is cancelled.
    void refetchInstructions();
    return id;
  }

  function deleteScheduledRemitTransfer(recurringRemittanceId: string): Promise<string> {
    setIsLoading(true);
    return cancel(recurringRemittanceId).finally(() => setIsLoading(false));
  }
  return { deleteScheduledRemitTransfer, isLoading };
}
