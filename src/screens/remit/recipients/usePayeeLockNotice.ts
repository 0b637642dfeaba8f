import '../texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { usePaymentFeatureLock } from '#/domain/payments/controls/usePaymentFeatureLock';

/** The screen renders `lockNotice`. A lock that could not be read lets the customer on: the bank checks it when it saves. */
export function usePayeeLockNotice() {
  const t = useTranslation();
  const { paymentFeatureLock, isLoading, error } = usePaymentFeatureLock();
  const { errorAlert, openErrorAlert } = useErrorAlert();

  function checkUnlocked(): boolean {
    if (paymentFeatureLock.isCreatePayeeEnable || isLoading || error) return true;
    openErrorAlert({
      title: t('remit.payeeLock.title'),
      description: t('remit.payeeLock.description'),
      primaryButton: {
        label: t('remit.payeeLock.cta'),
        onPress: () => NavigationService.navigateWithParams(Routes.PaymentFeatureSetting),
      },
      secondaryButton: { label: t('common.notNow') },
    });
    return false;
  }
  return { checkUnlocked, lockNotice: errorAlert };
}
