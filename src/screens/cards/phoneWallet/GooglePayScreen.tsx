import { useEffect, useEffectEvent } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { useAddToGooglePay, useGooglePay } from '#/domain/cards/phoneWallet/walletHooks';
import { GooglePaySupportStatus } from '#/domain/cards/phoneWallet/walletStatus';

/** Starts once the status is known, and goes back once. */
export function GooglePayScreen({ route }: ScreenProps<'GooglePay'>) {
  const runInFront = useRunInFront();
  const { googlePayStatus } = useGooglePay(route.params.cardId);
  const addToGooglePay = useAddToGooglePay(route.params.cardId);
  const isKnown = googlePayStatus !== GooglePaySupportStatus.Loading;

  const addAndLeave = useEffectEvent(async () => {
    if (googlePayStatus !== GooglePaySupportStatus.Added) await addToGooglePay();
    runInFront(NavigationService.goBack);
  });
  useEffect(() => {
    if (isKnown) void addAndLeave();
  }, [isKnown]);

  return <FullScreenLoadingOverlay isVisible />;
}
