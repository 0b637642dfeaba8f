import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { paysOnlineOnly } from '#/domain/cards/data/cardUses';
import { useLatestCard } from '#/domain/cards/data/useCardInfo';
import { useSeenRenewal } from './useSeenRenewal';

/** A renewed card works online already, while it is still in the post. */
export function useCardRenewalActivation() {
  const { latestCard: card, isLoading } = useLatestCard();
  const marker = useSeenRenewal(AsyncStorageKeys.HAS_VIEWED_CARD_RENEWAL_AUTO_ACTIVATION);
  return {
    shouldShowOverlay:
      card !== undefined && card !== null && paysOnlineOnly(card) && !marker.isLoading && !marker.isSeen,
    isLoading: isLoading || marker.isLoading,
  };
}
