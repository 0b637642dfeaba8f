import { apolloClient } from '#/core/graphql/apolloClient';
import { refreshCards } from '../data/cardQueries';
import { useBlockCard } from '../data/useBlockCard';
import { confirmed, useCardErrorAlert } from '../data/useCardErrorAlert';

export function useCardLock(cardId: string) {
  const [{ isLoading }, { blockCard, unblockCard }] = useBlockCard();
  const { errorAlert, report } = useCardErrorAlert();

  async function send(isBlocked: boolean) {
    confirmed(await (isBlocked ? blockCard({ cardId }) : unblockCard({ cardId })));
    // The screen follows the bank's word, also when the card cannot be read again.
    const { cache } = apolloClient;
    cache.modify({ id: cache.identify({ __typename: 'Card', id: cardId }), fields: { isBlocked: () => isBlocked } });
    return true;
  }

  /** Says whether the bank confirmed it. */
  async function setLocked(isBlocked: boolean): Promise<boolean> {
    const isDone = await send(isBlocked).catch(report);
    void refreshCards();
    return isDone === true;
  }

  return { setLocked, isLoading, errorAlert };
}
