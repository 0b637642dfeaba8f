/*
 * Tells the customer that the transfer limits are locked, and offers a button that leads to the
 * setting that unlocks them. It decides nothing itself: whoever renders it has checked the lock.
 */
import '#/domain/payments/limits/texts';
import { PageNote } from '#/components/groundPage/PageNote';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import './texts';

export function LimitLockNote() {
  const t = useTranslation();
  return (
    <PageNote
      isVisible
      type="yellow"
      title={t('settings.limits.errors.ERR_PAY_802.title')}
      description={t('settings.limits.errors.ERR_PAY_802.description')}
      primaryBtn={{
        label: t('settings.limits.locked.cta'),
        // The type tells the entry route which payment feature is meant.
        onPress: () =>
          NavigationService.navigateWithParams(Routes.PaymentFeatureSettingEntry, { type: 'transferLimitAdjust' }),
      }}
    />
  );
}
