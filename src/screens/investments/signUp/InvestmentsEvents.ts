/** What the log's breadcrumbs say of the application. */
export const InvestmentsEvents = {
  OnboardingExit: 'Investment onboarding exit',
  OnboardingESignatureTipsNext: 'Investment onboarding e-signature tips next',
} as const;
