import './texts';
import { floatToPercentNumber } from '#/components/numbers/percentages';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ORIGIN_CASHBACK_RATE, UNLOCKED_CASHBACK_RATE } from '#/domain/rewards/programme/rewardRates';
import { TeaserCarousel } from '../programme/intro/TeaserCarousel';

const TEASERS = [
  ['rate', 'programmeCashbackHigher'],
  ['limit', 'programmeMerchants'],
  ['balance', 'programmeCashback'],
] as const;

export function UnlimitedCashbackIntroScreen() {
  const t = useTranslation();
  const rates = {
    rate: floatToPercentNumber(UNLOCKED_CASHBACK_RATE),
    originalRate: floatToPercentNumber(ORIGIN_CASHBACK_RATE),
  };

  return (
    <TeaserCarousel
      teasers={TEASERS.map(([name, image]) => ({
        image,
        title: t(`cards.cvp.unlimitedIntro.${name}.title`),
        description: t(`cards.cvp.unlimitedIntro.${name}.description`, rates),
      }))}
      lastButton={{
        label: t('cards.cvp.unlimitedIntro.cta'),
        onPress: () => NavigationService.replace(Routes.CashbackDetail),
      }}
      onClose={NavigationService.goBack}
    />
  );
}
