import { useState } from 'react';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    PAYMENT_WITH_KIV_CREDIT_DISCLAIMER_DISMISSED: true;
  }
}

export function useCheckPaymentWithKivCreditAcknowledgement() {
  const [isPaymentWithKivCreditAcknowledged, setIsAcknowledged] = useState(true);

  /** Notes the offer before it is seen, so that it comes once on a phone whatever happens next. */
  async function checkAndSetPaymentWithKivCreditAcknowledgementFlag() {
    const key = AsyncStorageKeys.PAYMENT_WITH_KIV_CREDIT_DISCLAIMER_DISMISSED;
    if (await getItem<boolean>(key)) return;
    await setItem(key, true);
    setIsAcknowledged(false);
  }

  return { checkAndSetPaymentWithKivCreditAcknowledgementFlag, isPaymentWithKivCreditAcknowledged };
}
