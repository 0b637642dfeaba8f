import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { paysOnlineOnly } from '#/domain/cards/data/cardUses';
import { useLatestCard } from '#/domain/cards/data/useCardInfo';

/** A renewed card works online already, while it is still in the post. */
export function useCardRenewalActivation() {
  const { latestCard: card, isLoading } = useLatestCard();
  const marker = useAsyncStorageValue(AsyncStorageKeys.HAS_VIEWED_CARD_RENEWAL_AUTO_ACTIVATION);
  return {
    shouldShowOverlay:
      card !== undefined && card !== null && paysOnlineOnly(card) && !marker.isLoading && !marker.value,
    isLoading: isLoading || marker.isLoading,
  };
}
