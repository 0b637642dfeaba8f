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
