import './texts';
import { inHkd } from '#/components/numbers/inHkd';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';

const leave = () => NavigationService.popTo(Routes.Dashboard);

export function PersonalLoanOfferAcceptedScreen({ route }: ScreenProps<'PersonalLoanOfferAcceptedScreen'>) {
  const t = useTranslation();
  const { loanId, amount } = route.params;
  useBackHandler({ backHandler: leave });

  function viewLoan() {
    leave();
    NavigationService.navigateWithParams(Routes.PersonalLoanDetailsScreen, { loanId });
  }

  return (
    <SuccessScreen
      image="ploanOfferIntro"
      title={t('personalLoan.offer.accepted.title')}
      subtitle={t('personalLoan.offer.accepted.description', { amount: inHkd(amount) })}
      primaryBtn={{ label: t('personalLoan.offer.accepted.viewLoan'), onPress: viewLoan }}
      secondaryBtn={{ label: t('common.cta.done'), onPress: leave }}
    />
  );
}
