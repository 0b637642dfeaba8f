import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import { DigitalActivationStatus, LatestCardCreationAction } from '#/core/graphql/schema.generated';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { useLatestCard } from '#/domain/cards/data/useCardInfo';

/** A renewed card works online already, while it is still in the post. */
export function useCardRenewalActivation() {
  const { latestCard: card, isLoading } = useLatestCard();
  const marker = useAsyncStorageValue(AsyncStorageKeys.HAS_VIEWED_CARD_RENEWAL_AUTO_ACTIVATION);
  return {
    shouldShowOverlay:
      card?.activatedAt === null &&
      card.createdByAction === LatestCardCreationAction.Renewal &&
      !card.isRenewManually &&
      card.digitalActivationStatus === DigitalActivationStatus.Completed &&
      !marker.isLoading &&
      !marker.value,
    isLoading: isLoading || marker.isLoading,
  };
}
