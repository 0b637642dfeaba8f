import { useEffect } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { setForceWalletVerification } from '#/domain/cards/cardsSlice';
import { useWalletVerificationQuery } from '#/domain/cards/phoneWallet/wallet.generated';

/** A device waits for the customer's word before it may pay with their card. */
export function useForceWalletVerification() {
  const dispatch = useTypedDispatch();
  const shouldShowOverlay = useTypedSelector((state) => state.cards.forceWalletVerification);
  const { data, loading } = useWalletVerificationQuery({ fetchPolicy: 'cache-and-network' });
  const devices = data?.customer.mainCard?.pendingApprovalDeviceItem;

  useEffect(() => {
    // An answer without the list says nothing.
    if (devices) dispatch(setForceWalletVerification(devices.length > 0));
  }, [devices, loading, dispatch]);

  return { shouldShowOverlay, loading, deviceId: devices?.[0]?.id };
}
