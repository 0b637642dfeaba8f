import { accounts } from './accounts/domain.ts';
import { activities } from './activities/domain.ts';
import { activityHistory } from './activities/history/domain.ts';
import { base } from './base/domain.ts';
import { bills } from './bills/domain.ts';
import { cardAlerts } from './cards/alerts/domain.ts';
import { cardOnFile } from './cards/cardOnFile/domain.ts';
import { cards } from './cards/domain.ts';
import { cardReplacement } from './cards/replacement/domain.ts';
import { supplementaryCards } from './cards/supplementary/domain.ts';
import { content } from './content/domain.ts';
import { merchants } from './content/merchants/domain.ts';
import { posts } from './content/posts/domain.ts';
import { published } from './content/published/domain.ts';
import { splash } from './content/splash/domain.ts';
import { stories } from './content/stories/domain.ts';
import { tariffs } from './content/tariffs/domain.ts';
import { creditApplications } from './credit/applying/domain.ts';
import { creditDocuments } from './credit/documents/domain.ts';
import { credit } from './credit/domain.ts';
import { creditLimits } from './credit/limits/domain.ts';
import { repayments } from './credit/repayments/domain.ts';
import { customer } from './customer/domain.ts';
import { profileUpdates } from './customer/updates/domain.ts';
import { deposits } from './deposits/domain.ts';
import type { Domain } from './frame/domain.ts';
import { funds } from './funds/domain.ts';
import { fx } from './fx/domain.ts';
import { exchange } from './fx/exchange/domain.ts';
import { fxHub } from './fx/hub/domain.ts';
import { limitOrders } from './fx/limitOrders/domain.ts';
import { priceAlerts } from './fx/priceAlerts/domain.ts';
import { recurringOrders } from './fx/recurringOrders/domain.ts';
import { identity } from './identity/domain.ts';
import { passcodeChange } from './identity/passcodeChange/domain.ts';
import { insurance } from './insurance/domain.ts';
import { homeCover } from './insurance/home/domain.ts';
import { policyServicing } from './insurance/servicing/domain.ts';
import { travelCover } from './insurance/travel/domain.ts';
import { investmentAccountCare } from './investments/account/domain.ts';
import { investmentCash } from './investments/cash/domain.ts';
import { stockCharts } from './investments/charts/domain.ts';
import { companies } from './investments/company/domain.ts';
import { investmentDocuments } from './investments/documents/domain.ts';
import { investmentEligibility } from './investments/eligibility/domain.ts';
import { investmentEnumerations } from './investments/enumerations/domain.ts';
import { explore } from './investments/explore/domain.ts';
import { instruments } from './investments/instruments/domain.ts';
import { investmentPermissions } from './investments/permissions/domain.ts';
import { portfolio } from './investments/portfolio/domain.ts';
import { investmentProfile } from './investments/profile/domain.ts';
import { investmentSignUp } from './investments/signUp/domain.ts';
import { feeTiers } from './investments/tiers/domain.ts';
import { loans } from './loans/accounts/domain.ts';
import { loansOnCard } from './loans/card/domain.ts';
import { consolidation } from './loans/consolidation/domain.ts';
import { personalLoans } from './loans/personal/domain.ts';
import { loanServicing } from './loans/servicing/domain.ts';
import { splits } from './loans/splits/domain.ts';
import { balanceTransfers } from './loans/transfers/domain.ts';
import { cnpNotifications } from './notifications/cardNotPresent/domain.ts';
import { notificationCentre } from './notifications/centre/domain.ts';
import { notifications } from './notifications/domain.ts';
import { offboarding } from './offboarding/domain.ts';
import { onboarding } from './onboarding/domain.ts';
import { onboardingQuestions } from './onboarding/questions/domain.ts';
import { openbanking } from './openbanking/domain.ts';
import { paymentCodes } from './payments/codes/domain.ts';
import { controls } from './payments/controls/domain.ts';
import { fps } from './payments/fps/domain.ts';
import { limits } from './payments/limits/domain.ts';
import { ownAccounts } from './payments/ownAccounts/domain.ts';
import { payees } from './payments/payees/domain.ts';
import { fundsPulls } from './payments/pulls/domain.ts';
import { paymentRequests } from './payments/requests/domain.ts';
import { paymentRules } from './payments/rules/domain.ts';
import { sameName } from './payments/sameName/domain.ts';
import { transfers } from './payments/transfers/domain.ts';
import { remit } from './remit/domain.ts';
import { campaigns } from './rewards/campaigns/domain.ts';
import { cumulativeSpend } from './rewards/cumulativeSpend/domain.ts';
import { rewards } from './rewards/domain.ts';
import { feeWaivers } from './rewards/feeWaivers/domain.ts';
import { kivPlus } from './rewards/kivPlus/domain.ts';
import { schemeOffers } from './rewards/offers/domain.ts';
import { partnerMemberships } from './rewards/partnerMemberships/domain.ts';
import { rewardProgramme } from './rewards/programme/domain.ts';
import { referral } from './rewards/referral/domain.ts';
import { scratchCards } from './rewards/scratchCards/domain.ts';
import { welcomeBonus } from './rewards/welcomeBonus/domain.ts';
import { chat } from './service/chat/domain.ts';
import { service } from './service/domain.ts';
import { helpArticles } from './service/helpArticles/domain.ts';
import { surveys } from './service/surveys/domain.ts';
import { voice } from './service/voice/domain.ts';
import { sharedAccounts } from './sharedAccounts/domain.ts';
import { statements } from './statements/domain.ts';
import { assetBaskets } from './trading/baskets/domain.ts';
import { corporateActions } from './trading/corporateActions/domain.ts';
import { holdings } from './trading/holdings/domain.ts';
import { ipos } from './trading/ipos/domain.ts';
import { tradingMarket } from './trading/market/domain.ts';
import { investmentOrders } from './trading/orders/domain.ts';
import { investmentPlans } from './trading/plans/domain.ts';
import { stockTransfersOut } from './trading/transferOut/domain.ts';
import { virtualAssetTrading } from './trading/virtualAssets/domain.ts';

/** In the order of their seeds: a domain stands below those that it builds on. */
export const domains: readonly Domain[] = [
  base,
  content,
  published,
  splash,
  stories,
  posts,
  merchants,
  tariffs,
  customer,
  profileUpdates,
  identity,
  passcodeChange,
  notifications,
  cnpNotifications,
  rewards,
  referral,
  scratchCards,
  activities,
  fx,
  accounts,
  deposits,
  ownAccounts,
  fps,
  payees,
  fundsPulls,
  cards,
  openbanking,
  instruments,
  tradingMarket,
  investmentCash,
  holdings,
  investmentEnumerations,
  investmentSignUp,
  investmentProfile,
  investmentPermissions,
  explore,
  feeTiers,
  investmentOrders,
  investmentPlans,
  virtualAssetTrading,
  assetBaskets,
  stockCharts,
  companies,
  funds,
  investmentEligibility,
  investmentDocuments,
  investmentAccountCare,
  ipos,
  corporateActions,
  stockTransfersOut,
  exchange,
  limitOrders,
  recurringOrders,
  priceAlerts,
  fxHub,
  onboarding,
  onboardingQuestions,
  credit,
  repayments,
  loans,
  loansOnCard,
  creditDocuments,
  loanServicing,
  creditApplications,
  creditLimits,
  personalLoans,
  consolidation,
  splits,
  balanceTransfers,
  limits,
  controls,
  sameName,
  transfers,
  paymentRules,
  bills,
  cardReplacement,
  cardAlerts,
  supplementaryCards,
  cardOnFile,
  feeWaivers,
  cumulativeSpend,
  partnerMemberships,
  schemeOffers,
  campaigns,
  welcomeBonus,
  kivPlus,
  rewardProgramme,
  sharedAccounts,
  statements,
  chat,
  surveys,
  service,
  activityHistory,
  voice,
  helpArticles,
  paymentCodes,
  paymentRequests,
  notificationCentre,
  offboarding,
  remit,
  insurance,
  policyServicing,
  travelCover,
  homeCover,
  portfolio,
];
