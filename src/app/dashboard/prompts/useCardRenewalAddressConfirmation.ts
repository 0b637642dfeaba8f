import { useNow } from '#/components/dates/useNow';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { useCardRenewalInfo } from '#/screens/cards/renewal/useCardRenewalInfo';
import { useSeenRenewal } from './useSeenRenewal';

export function useCardRenewalAddressConfirmation() {
  const { confirmationRecord: record, addressConfirmationQuery, cardQuery } = useCardRenewalInfo();
  const marker = useSeenRenewal(AsyncStorageKeys.HAS_VIEWED_CARD_RENEWAL_ADDRESS_CONFIRMATION);
  const now = useNow(record?.addressConfirmationDeadline);
  return {
    shouldShowOverlay:
      Boolean(record && !record.confirmed && now <= Date.parse(record.addressConfirmationDeadline)) &&
      !marker.isLoading &&
      !marker.isSeen,
    isLoading: cardQuery.isLoading || addressConfirmationQuery.isLoading || marker.isLoading,
  };
}
