import { useNow } from '#/components/dates/useNow';
import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { useCardRenewalInfo } from '#/screens/cards/renewal/useCardRenewalInfo';

export function useCardRenewalAddressConfirmation() {
  const { confirmationRecord: record, addressConfirmationQuery, cardQuery } = useCardRenewalInfo();
  const marker = useAsyncStorageValue(AsyncStorageKeys.HAS_VIEWED_CARD_RENEWAL_ADDRESS_CONFIRMATION);
  const now = useNow(record?.addressConfirmationDeadline);
  return {
    shouldShowOverlay:
      Boolean(record && !record.confirmed && now <= Date.parse(record.addressConfirmationDeadline)) &&
      !marker.isLoading &&
      !marker.value,
    isLoading: cardQuery.isLoading || addressConfirmationQuery.isLoading || marker.isLoading,
  };
}
