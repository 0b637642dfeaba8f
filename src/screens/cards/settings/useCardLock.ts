import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { apolloClient } from '#/core/graphql/apolloClient';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { readMainCardAgain, refetchCardAccountInfo } from '#/domain/cards/data/cardQueries';
import { confirmed, useCardErrorAlert } from '#/domain/cards/data/useCardErrorAlert';
import { useLoading } from '#/domain/cards/data/useLoading';
import { useBlockCard } from './useBlockCard';

type Options = {
  /** Says whether it has dealt with the refusal, which is then not shown. */
  onRefused?: (errorCode: string | undefined) => Promise<boolean>;
};

export function useCardLock(cardId: string, { onRefused }: Options = {}) {
  const [, { blockCard, unblockCard }] = useBlockCard();
  const { isLoading, track } = useLoading();
  const { errorAlert, report } = useCardErrorAlert();

  async function send(isBlocked: boolean) {
    confirmed(await (isBlocked ? repeatIfUnanswered(() => blockCard({ cardId })) : unblockCard({ cardId })));
    // The screen follows the bank's word, also when the card cannot be read again.
    const { cache } = apolloClient;
    cache.modify({ id: cache.identify({ __typename: 'Card', id: cardId }), fields: { isBlocked: () => isBlocked } });
  }

  /** Says whether the bank confirmed it. */
  async function setLocked(isBlocked: boolean): Promise<boolean> {
    try {
      await send(isBlocked);
      void refetchCardAccountInfo();
    } catch (error) {
      // Perhaps only the answer was lost.
      const card = await readMainCardAgain();
      if (card?.id === cardId && card.isBlocked === isBlocked) return true;
      if (!(await onRefused?.(errorCodeOf(error)).catch(() => false))) report(error);
      return false;
    }
    return true;
  }

  return { setLocked: (isBlocked: boolean) => track(() => setLocked(isBlocked)), isLoading, errorAlert };
}
