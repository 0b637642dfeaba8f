import { PersonalLoanOfferAcceptedScreen } from '../offer/PersonalLoanOfferAcceptedScreen';
import { PersonalLoanOfferIntroScreen } from '../offer/PersonalLoanOfferIntroScreen';
import { PersonalLoanOfferReviewScreen } from '../offer/PersonalLoanOfferReviewScreen';
import { PersonalLoanApplicationDetailsScreen } from './details/PersonalLoanApplicationDetailsScreen';
import { PersonalLoanApplicationEligibilityErrorScreen } from './PersonalLoanApplicationEligibilityErrorScreen';

export const screens = {
  PersonalLoanApplicationDetailsScreen,
  PersonalLoanApplicationEligibilityErrorScreen,
  PersonalLoanOfferIntroScreen,
  PersonalLoanOfferReviewScreen,
  PersonalLoanOfferAcceptedScreen,
};
