/*
 * Turns a refused transfer's error code into alert buttons. The hooks run while the component
 * renders and the function they feed can then be called from an error handler, since it calls no
 * hook itself.
 */
import './texts';
import type { ErrorAlertOptions } from '#/core/errors/useErrorAlert';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { SAME_NAME_LIMIT_EXCEEDED } from '../limits/LimitErrors';

/** For the alert about a refused transfer: the way to the same-name limit, if that is what refused it. */
export function useSameNameLimitButtons() {
  const t = useTranslation();
  const canUnlock = useIsCustomerFeatureFlagEnabled('mcv_same_name_transfer_limit');

  return (errorCode: string): ErrorAlertOptions | undefined => {
    // With `undefined` the caller has no options from here, either for another error or while the
    // customer's flag is off.
    if (errorCode !== SAME_NAME_LIMIT_EXCEEDED || !canUnlock) return undefined;
    return {
      primaryButton: {
        label: t('payment.sameNameTransfer.see'),
        onPress: () => NavigationService.navigateWithParams(Routes.MCVSameNameTransferStack),
      },
      secondaryButton: { label: t('common.cta.close') },
    };
  };
}
