import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { showFaq } from './CashLocDecline';

/** For a purchase and for a statement. */
export function SplitDecline() {
  const t = useTranslation();
  return (
    <SorryScreen
      title={t('loanOnCard.splitPurchase.decline.title')}
      description={t('loanOnCard.splitPurchase.decline.description')}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: NavigationService.goBack }}
      tertiaryBtn={{ label: t('loanOnCard.splitPurchase.decline.learnMore'), onPress: showFaq }}
    />
  );
}
