import { useCardInfo, useLatestCard } from '#/domain/cards/data/useCardInfo';

/** Whether a payment was made with a card that another one has replaced since, so that the case touches neither. */
export function useIsEarlierCard(last4: string | null | undefined): boolean {
  const { mainCard } = useCardInfo();
  const { latestCard } = useLatestCard();
  const isInUse = Boolean(mainCard?.activatedAt) && mainCard?.canUnblock === true;
  return Boolean(last4 && latestCard) && isInUse && mainCard.last4 !== last4 && latestCard?.last4 !== last4;
}
