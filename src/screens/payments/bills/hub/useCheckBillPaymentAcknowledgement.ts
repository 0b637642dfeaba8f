/*
 * Finds out whether the bill payment disclaimer has been recorded on this device, and turns its
 * state false just once, when nothing is stored yet.
 */
import { useState } from 'react';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    BILL_PAYMENT_DISCLAIMER_DISMISSED: true;
  }
}

export function useCheckBillPaymentAcknowledgement() {
  // Starts true and stays so until storage has answered, so a returning customer never sees it
  // flip.
  const [isBillPaymentAcknowledged, setIsAcknowledged] = useState(true);

  async function checkAndSetBillPaymentAcknowledgementFlag() {
    if ((await getItem(AsyncStorageKeys.BILL_PAYMENT_DISCLAIMER_DISMISSED)) !== null) return;
    // The write isn't awaited. Once it has landed, a later call returns early and leaves the state
    // alone.
    void setItem(AsyncStorageKeys.BILL_PAYMENT_DISCLAIMER_DISMISSED, true);
    setIsAcknowledged(false);
  }

  return { checkAndSetBillPaymentAcknowledgementFlag, isBillPaymentAcknowledged };
}
