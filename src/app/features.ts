import { dashboardFeature } from '#/app/dashboard/feature';
import { biometricsFeature } from '#/auth/biometrics/feature';
import { historyFeature } from '#/auth/history/feature';
import { selfieFeature } from '#/auth/selfie/feature';
import type { Feature } from '#/core/features/feature';
import { filesFeature } from '#/core/files/feature';
import { accountsFeature } from '#/screens/accounts/feature';
import { activityFeature } from '#/screens/activity/feature';
import { transactionReviewFeature } from '#/screens/cards/alerts/fraud/feature';
import { cardCareFeature } from '#/screens/cards/careFeature';
import { cardsFeature } from '#/screens/cards/feature';
import { identityCallFeature } from '#/screens/contactService/calls/identity/feature';
import { voiceCallFeature } from '#/screens/contactService/calls/voice/feature';
import { chatFeature } from '#/screens/contactService/chat/feature';
import { helpFeature } from '#/screens/contactService/help/feature';
import { creditApplyFeature } from '#/screens/credit/applyFeature';
import { creditFeature } from '#/screens/credit/feature';
import { creditLegalFeature } from '#/screens/credit/legal/feature';
import { discoverFeature } from '#/screens/discover/feature';
import { foreignExchangeFeature } from '#/screens/foreignExchange/feature';
import { foreignExchangeHubFeature } from '#/screens/foreignExchange/hub/feature';
import { priceAlertsFeature } from '#/screens/foreignExchange/priceAlerts/feature';
import { insuranceFeature } from '#/screens/insurance/feature';
import { homeInsuranceFeature } from '#/screens/insurance/home/feature';
import { insurancePoliciesFeature } from '#/screens/insurance/policies/feature';
import { travelInsuranceFeature } from '#/screens/insurance/travel/feature';
import { investmentsFeature } from '#/screens/investments/feature';
import { mutualFundsFeature } from '#/screens/investments/funds/feature';
import { borrowingFeature } from '#/screens/loans/borrowingFeature';
import { cashLoanFeature } from '#/screens/loans/feature';
import { consolidationFeature } from '#/screens/loans/personal/consolidation/feature';
import { personalLoansFeature } from '#/screens/loans/personal/feature';
import { splitsAndTransfersFeature } from '#/screens/loans/splitsAndTransfers';
import { notificationsFeature } from '#/screens/notifications/feature';
import { offboardingFeature } from '#/screens/offboarding/feature';
import { identityCheckFeature } from '#/screens/onboarding/identity/feature';
import { loanOpeningFeature } from '#/screens/onboarding/loanOpening/feature';
import { onboardingQuestionsFeature } from '#/screens/onboarding/questions/feature';
import { signupFeature } from '#/screens/onboarding/signupFeature';
import { billsFeature } from '#/screens/payments/bills/feature';
import { paymentCodesFeature } from '#/screens/payments/codes/feature';
import { dataSharingFeature } from '#/screens/payments/dataSharing/feature';
import { paymentErrorsFeature } from '#/screens/payments/errorsFeature';
import { paymentsFeature } from '#/screens/payments/feature';
import { fpsFeature } from '#/screens/payments/fps/feature';
import { transferHubFeature } from '#/screens/payments/hub/feature';
import { laiseeFeature } from '#/screens/payments/laisee/feature';
import { ownAccountsFeature } from '#/screens/payments/ownAccounts/feature';
import { payeesFeature } from '#/screens/payments/payees/feature';
import { pullFundsFeature } from '#/screens/payments/pullFunds/feature';
import { paymentPushesFeature } from '#/screens/payments/push/feature';
import { paymentRequestsFeature } from '#/screens/payments/requests/feature';
import { paymentRulesFeature } from '#/screens/payments/rules/feature';
import { sameNameLimitFeature } from '#/screens/payments/sameNameLimit/feature';
import { remitFeature } from '#/screens/remit/feature';
import { rewardsFeature } from '#/screens/rewards/feature';
import { settingsFeature } from '#/screens/settings/general/feature';
import { legalFeature } from '#/screens/settings/legal/feature';
import { limitsFeature } from '#/screens/settings/limits/feature';
import { paymentControlsFeature } from '#/screens/settings/paymentControls/feature';
import { profileFeature } from '#/screens/settings/profile/feature';
import { loggedInFeature } from './loggedIn/feature';
import './homeCode';

// Written out, so that the bundler leaves the developer menu out of every other build. An `import` would stay.
const playground: typeof import('#/app/playground/feature') | undefined =
  __DEV__ || process.env.EXPO_PUBLIC_APP_ENV === 'dev' ? require('#/app/playground/feature') : undefined;

/** Loaded during the login, or when a link, a push or a screen asks for one of them earlier. */
export const features: readonly Feature[] = [
  // One line for each feature.
  filesFeature,
  selfieFeature,
  biometricsFeature,
  historyFeature,
  foreignExchangeFeature,
  foreignExchangeHubFeature,
  priceAlertsFeature,
  creditFeature,
  creditApplyFeature,
  borrowingFeature,
  cashLoanFeature,
  loanOpeningFeature,
  personalLoansFeature,
  consolidationFeature,
  splitsAndTransfersFeature,
  offboardingFeature,
  transactionReviewFeature,
  identityCheckFeature,
  onboardingQuestionsFeature,
  signupFeature,
  creditLegalFeature,
  voiceCallFeature,
  identityCallFeature,
  paymentErrorsFeature,
  dataSharingFeature,
  transferHubFeature,
  payeesFeature,
  fpsFeature,
  ownAccountsFeature,
  dashboardFeature,
  accountsFeature,
  activityFeature,
  cardsFeature,
  cardCareFeature,
  chatFeature,
  discoverFeature,
  helpFeature,
  legalFeature,
  insuranceFeature,
  homeInsuranceFeature,
  travelInsuranceFeature,
  insurancePoliciesFeature,
  investmentsFeature,
  mutualFundsFeature,
  notificationsFeature,
  paymentsFeature,
  paymentCodesFeature,
  paymentRequestsFeature,
  paymentPushesFeature,
  laiseeFeature,
  paymentRulesFeature,
  billsFeature,
  remitFeature,
  rewardsFeature,
  settingsFeature,
  profileFeature,
  limitsFeature,
  paymentControlsFeature,
  pullFundsFeature,
  sameNameLimitFeature,
  loggedInFeature,
  ...(playground ? [playground.playgroundFeature] : []),
];
