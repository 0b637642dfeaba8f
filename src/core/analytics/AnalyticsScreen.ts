/** The names under which the logger tracks the steps as views. */
export const OnboardingScreens = {
  OnboardingAccountType: 'OnboardingAccountType',
  OnboardingAccountPurpose: 'OnboardingAccountPurpose',
  OnboardingResidentialAddress: 'OnboardingResidentialAddress',
  OnboardingMailingAddress: 'OnboardingMailingAddress',
  OnboardingAnticipatedTransaction: 'OnboardingAnticipatedTransaction',
  OnboardingCardNamePreference: 'OnboardingCardNamePreference',
  OnboardingBirthplaceNationality: 'OnboardingBirthplaceNationality',
  OnboardingTaxInfo: 'OnboardingTaxInfo',
  OnboardingOccupation: 'OnboardingOccupation',
  OnboardingSourceOfFund: 'OnboardingSourceOfFund',
  OnboardingSourceOfIncome: 'OnboardingSourceOfIncome',
  OnboardingMarketingConsent: 'OnboardingMarketingConsent',
  OnboardingTravelRecord: 'OnboardingTravelRecord',
  OnboardingInvitationCodeRewardType: 'OnboardingInvitationCodeRewardType',
} as const;
export type OnboardingScreens = (typeof OnboardingScreens)[keyof typeof OnboardingScreens];

export const ForeignExchangeScreens = {
  ForeignExchangeInputSum: 'ForeignExchangeInputSum',
} as const;

/** The names under which the log keeps the pages' views. */
export const InvestmentsScreens = {
  OnboardingInvestmentBackground: 'investment-onboarding-background',
  OnboardingFinancialSituation: 'investment-onboarding-financial-situation',
  OnboardingCurrentCompany: 'investment-onboarding-current-company',
  OnboardingChineseMainlandDeclaration: 'investment-onboarding-mainland-declaration',
  OnboardingW8Ben: 'investment-onboarding-w8ben',
  OnboardingLoadingCustomerData: 'investment-onboarding-loading-customer-data',
  OnboardingESignatureTips: 'investment-onboarding-e-signature-tips',
  OnboardingESignature: 'investment-onboarding-e-signature',
  OnboardingConfirmation: 'investment-onboarding-confirmation',
} as const;

/** The screen names of all domains. */
export const AnalyticsScreen = { ...OnboardingScreens, ...ForeignExchangeScreens, ...InvestmentsScreens };
