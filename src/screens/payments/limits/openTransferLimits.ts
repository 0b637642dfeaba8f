/*
 * Opens the transfer limits as a modal and hands over the amount and the kind of payment.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

type Need = { amountToTransfer?: number; isLater?: boolean; onUpdateLimitSuccess?: () => void };

/** Opens the limits above a payment, which goes on afterwards. */
export function openTransferLimits({ amountToTransfer, isLater, onUpdateLimitSuccess }: Need = {}): void {
  // Called without arguments, it passes no amount and the flow 'PAYMENT'; `isLater: true` makes it
  // 'FUTURE_PAYMENT'.
  NavigationService.navigateWithParams(Routes.SetTransactionLimitModal, {
    screen: 'SetTransferLimits',
    params: {
      amountToTransfer,
      paymentFlow: isLater ? 'FUTURE_PAYMENT' : 'PAYMENT',
      onCancelClose() {
        onUpdateLimitSuccess?.();
        NavigationService.goBack();
      },
    },
  });
}
