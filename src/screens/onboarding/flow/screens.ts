import { CreditTermsAndKeyFactsScreen } from '../confirmation/CreditTermsAndKeyFactsScreen';
import { ReverseMarketingConsentDocumentScreen } from '../consents/ReverseMarketingConsentDocumentScreen';
import { OnboardingLoanEstimationCalculatorScreen } from '../loan/OnboardingLoanEstimationCalculatorScreen';
import { AppUnavailable } from '../start/AppUnavailable';
import { OnboardingIdDocumentTypesScreen } from '../start/OnboardingIdDocumentTypesScreen';
import { OnboardingJourneyTypesScreen } from '../start/OnboardingJourneyTypesScreen';
import { SignupTnCDocumentsScreen } from '../start/SignupTnCDocumentsScreen';
import { SignupTnCScreen } from '../start/SignupTnCScreen';
import { SignupFlowScreen } from './SignupFlowScreen';
import { SignupStack } from './SignupStack';

export const stacks = { SignupStack };

export const screens = {
  OnboardingIdDocumentTypesScreen,
  OnboardingJourneyTypesScreen,
  OnboardingLoanEstimationCalculatorScreen,
  SignupTnCScreen,
  SignupTnCDocumentsScreen,
  AppUnavailable,
  SignupFlowScreen,
  SignupCreditTermsAndKeyFactsScreen: CreditTermsAndKeyFactsScreen,
  SignupReverseMarketingConsentDocumentScreen: ReverseMarketingConsentDocumentScreen,
};
