/*
 * Introduces unlimited cashback in three teasers, then hands over to the cashback detail screen.
 */
import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { TeaserCarousel } from '../programme/intro/TeaserCarousel';
import { useCashbackRates } from './useCashbackRates';

/**
 * Each name completes two text keys, `.title` and `.description`, so renaming one means renaming
 * its texts too. The order here is the order shown.
 */
const TEASERS = [
  ['rate', 'programmeCashbackHigher'],
  ['limit', 'programmeMerchants'],
  ['balance', 'programmeCashback'],
] as const;

export function UnlimitedCashbackIntroScreen() {
  const t = useTranslation();
  const rates = useCashbackRates();

  return (
    <TeaserCarousel
      teasers={TEASERS.map(([name, image]) => ({
        image,
        title: t(`cards.cvp.unlimitedIntro.${name}.title`),
        description: t(`cards.cvp.unlimitedIntro.${name}.description`, rates),
      }))}
      lastButton={{
        label: t('cards.cvp.unlimitedIntro.cta'),
        // Replaces this screen, so going back from the details does not return to the intro.
        onPress: () => NavigationService.replace(Routes.CashbackDetail),
      }}
      onClose={NavigationService.goBack}
    />
  );
}
