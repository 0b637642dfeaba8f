import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

type Need = {
  amountToTransfer?: number;
  isLater?: boolean;
  isRegisteredPayee?: boolean;
  onUpdateLimitSuccess?: () => void;
};

/** Opens the limits above a payment, which goes on afterwards. */
export function openTransferLimits({
  amountToTransfer,
  isLater,
  isRegisteredPayee,
  onUpdateLimitSuccess,
}: Need = {}): void {
  NavigationService.navigateWithParams(Routes.SetTransactionLimitModal, {
    screen: 'SetTransferLimits',
    params: {
      amountToTransfer,
      isRegisteredPayee,
      paymentFlow: isLater ? 'FUTURE_PAYMENT' : 'PAYMENT',
      onCancelClose() {
        onUpdateLimitSuccess?.();
        NavigationService.goBack();
      },
    },
  });
}
