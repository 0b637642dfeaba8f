/*
 * Confirms that an offer was accepted, showing the amount passed in by the route, and offers two
 * ways out: the dashboard or the new loan.
 */
import './texts';
import { inHkd } from '#/components/numbers/inHkd';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

const leave = () => NavigationService.popTo(Routes.Dashboard);

export function PersonalLoanOfferAcceptedScreen({ route }: ScreenProps<'PersonalLoanOfferAcceptedScreen'>) {
  const t = useTranslation();
  const { loanId, amount } = route.params;
  // The back handler shares the exit of the Done button, so going back doesn't return to the offer
  // that was just accepted.
  useBackHandler({ backHandler: leave });

  function viewLoan() {
    // Leaving first puts the dashboard beneath the loan details, so back from there skips this
    // confirmation.
    leave();
    NavigationService.navigateWithParams(Routes.PersonalLoanDetailsScreen, { loanId });
  }

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('personalLoan.offer.accepted.title'),
        description: t('personalLoan.offer.accepted.description', { amount: inHkd(amount) }),
      }}
      primaryBtn={{ label: t('personalLoan.offer.accepted.viewLoan'), onPress: viewLoan }}
      secondaryBtn={{ label: t('common.cta.done'), onPress: leave }}
    />
  );
}
