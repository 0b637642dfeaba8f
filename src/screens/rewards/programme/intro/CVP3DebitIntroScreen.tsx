import '#/domain/rewards/texts';
import '../selection/texts';
import { useEffect } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { useTranslation } from '#/core/texts/useTranslation';
import { TeaserCarousel } from './TeaserCarousel';
import { useLeaveOnceChosen } from './useLeaveOnceChosen';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    /** Set once the introduction has been seen on this phone. */
    IS_CVP3_DEBIT_SPLASH_AD_DISPLAYED: true;
  }
}

const TEASERS = [
  ['choose', 'programmeDebitCard'],
  ['cashback', 'programmeCashback'],
  ['zephyr', 'programmeMiles'],
] as const;

/** For a customer whose card spends from the main account. */
export function CVP3DebitIntroScreen({ route }: ScreenProps<'CVP3DebitIntro'>) {
  const t = useTranslation();
  const onDismiss = route.params?.onDismiss;
  useLeaveOnceChosen(route);

  useEffect(() => void setItem(AsyncStorageKeys.IS_CVP3_DEBIT_SPLASH_AD_DISPLAYED, true), []);

  return (
    <TeaserCarousel
      teasers={TEASERS.map(([name, image]) => ({
        image,
        title: t(`cards.cvp3.debitIntro.${name}.title`),
        description: t(`cards.cvp3.debitIntro.${name}.description`),
      }))}
      lastButton={{
        label: t('cards.cvp3.intro.cta'),
        onPress: () => NavigationService.replace(Routes.CVP3Selection, { onDismiss }),
      }}
      onClose={onDismiss ?? NavigationService.goBack}
    />
  );
}
