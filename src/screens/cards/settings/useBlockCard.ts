import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useTypedDispatch } from '#/core/state/hooks';
import { BlockCardDocument, UnblockCardDocument } from '#/domain/cards/data/cardData.generated';
import { useLoading } from '#/domain/cards/data/useLoading';

/** Both give null when the bank did not confirm. Locking waits for no profiling: it must be quick. */
export function useBlockCard() {
  const dispatch = useTypedDispatch();
  const { isLoading, track } = useLoading();

  const blockCard = (variables: { cardId: string }) =>
    track(async () => {
      const { data } = await apolloClient.mutate({ mutation: BlockCardDocument, variables });
      return data?.blockCard?.blockId ?? null;
    });

  const unblockCard = (variables: { cardId: string }) =>
    track(async () => {
      await dispatch(performTmxProfiling());
      const { data } = await apolloClient.mutate({ mutation: UnblockCardDocument, variables });
      return data?.unblockCard?.status ?? null;
    });

  return [{ isLoading }, { blockCard, unblockCard }] as const;
}
