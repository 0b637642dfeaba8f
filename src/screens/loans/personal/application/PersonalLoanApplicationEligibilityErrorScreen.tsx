import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';

export function PersonalLoanApplicationEligibilityErrorScreen() {
  const t = useTranslation();
  return (
    <SorryScreen
      title={t('personalLoan.sorryScreen.eligibility.personalInstalmentLoan.title')}
      description={t('personalLoan.sorryScreen.eligibility.personalInstalmentLoan.description')}
      primaryBtn={{ label: t('personalLoan.sorryScreen.eligibility.button'), onPress: NavigationService.goBack }}
    />
  );
}
