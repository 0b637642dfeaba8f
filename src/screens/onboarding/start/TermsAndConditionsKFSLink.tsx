/*
 * Puts the two legal links of a loan into one sentence on the terms page. Each link opens a screen
 * from outside the sign-up, and the wording around them comes from the translations.
 */
import './texts';
import { KeyFactsAndTermsAndConditionsLinks } from '#/components/legalDocument/KeyFactsAndTermsAndConditionsLinks';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';

/**
 * Both links pass this among the route parameters, so the two documents arrive in the same way.
 */
const navAnimation = NavigationAnimation.FromBottom;

export function TermsAndConditionsKFSLink() {
  const t = useTranslation();

  return (
    <KeyFactsAndTermsAndConditionsLinks
      contentTheme="light"
      linkText={t('onboarding.loanOnboarding.creditAndCashLoan.kfs.text')}
      kfsTextLink={{
        text: t('onboarding.confirmation.loanEstimationKfsText.keyFactStatementLinkText'),
        onPress: () => NavigationService.navigateWithParams(Routes.CreditKeyFactStatements, { navAnimation }),
      }}
      tncTextLink={{
        text: t('lending.confirmation.kfsV2Link'),
        // The target is told by its parameters what to show: here a cash loan, without the
        // progress button.
        onPress: () =>
          NavigationService.navigateWithParams(Routes.LoanOnCardLegalScreen, {
            legalScreenType: 'KEY_FACT_STATEMENT',
            loanType: 'CASH',
            navAnimation,
            isSchedule3TnC: true,
            hasProgressButton: false,
          }),
      }}
    />
  );
}
