import './texts';
import '#/components/moreMenu/texts';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';

export const showFaq = () =>
  NavigationService.navigateWithParams(Routes.FaqFiltered, {
    primaryTags: [FaqMainTags.PAYMENTS],
    relatedTags: [FaqMainTags.ACCOUNTS],
  });

export function CashLocDecline({ onPressClose }: { onPressClose: () => void }) {
  const t = useTranslation();
  return (
    <SorryScreen
      title={t('loanOnCard.cashLoc.decline.title')}
      description={t('loanOnCard.cashLoc.decline.description')}
      primaryBtn={{ label: t('common.cta.close'), onPress: onPressClose }}
      tertiaryBtn={{ label: t('common.moreMenu.cta.FAQ'), onPress: showFaq }}
    />
  );
}
