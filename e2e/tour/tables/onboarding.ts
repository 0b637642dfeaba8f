/*
 * Lists stops for the sign-up application, for retaking its identity photos, and for the credit
 * documents. Shared settings are spread into the entries: one set starts from the application as
 * ben, the other places a screen inside the retake stack. The last three stops use neither.
 */
import type { Tour } from '../Tour.ts';

/**
 * Spread last in the entries, so these two values would win over a `from` or `customer` written
 * before it.
 */
const applicant = { from: 'application', customer: 'ben' } as const;
const inRetake = { within: 'RetakeApplicationStack' } as const;

export const tour: Tour = [
  { route: 'SignupFlowScreen', ...applicant },
  { route: 'OnboardingIdDocumentTypesScreen', ...applicant, isFlagged: true },
  { route: 'OnboardingJourneyTypesScreen', params: { idDocumentType: 'HKID' }, ...applicant },
  { route: 'OnboardingLoanEstimationCalculatorScreen', ...applicant },
  {
    route: 'SignupTnCScreen',
    params: { idDocumentType: 'HKID', creditConsent: true, journeyType: 'LOAN' },
    ...applicant,
  },
  { route: 'SignupTnCDocumentsScreen', ...applicant },
  { route: 'AppUnavailable', ...applicant },
  { route: 'SignupCreditTermsAndKeyFactsScreen', ...applicant },
  { route: 'SignupReverseMarketingConsentDocumentScreen', ...applicant },
  { route: 'RetakeApplication', ...inRetake },
  { route: 'RetakeApplicationHKIDTips', ...inRetake },
  { route: 'RetakeApplicationSelfieTips', ...inRetake },
  { route: 'RetakeApplicationSelfieTipsTwo', ...inRetake },
  { route: 'RetakeApplicationSubmitted', ...inRetake },
  { route: 'CreditKeyFactStatements' },
  { route: 'CreditTermsAndConditions' },
  { route: 'CashLoanPromotionLegalScreen' },
];
