import type { Feature } from '#/core/features/feature';
import type { ConsumerBank } from '#/store/iads/iadsSlice';

/**
 * Screens that menus, links and notices lead to, but whose features are not built yet. Each shows a page
 * that says so. A feature that arrives takes its routes out of here.
 */
interface PlannedRouteParams {
  ChatV2: undefined;
  FaqHome: undefined;
  ForgotPasscode: undefined;
  Dashboard: undefined;
  DiscoverFeatured: { featuredPostMetadata: { websiteSlug: string }; source?: string };
  DiscoverHome: undefined;
  EditPhoneNumberStack: { screen: 'EditPhoneNumber'; params: { entryRoute: string } };
  IADSAuthorizeScreen: {
    urlParams: Record<
      'consentId' | 'clientId' | 'redirectUri' | 'state' | 'responseType' | 'scope' | 'moduleWorkflowType',
      string
    >;
  };
  IADSConsumerSuccessScreen: { code: string; bank: ConsumerBank };
  InsuranceHub: undefined;
  InsuranceProductDetailsScreen: undefined;
  LumenAccountLinkage: undefined;
  LumenEntry: undefined;
  MarketingAdTrackingModal: undefined;
  PaymentFlow: { syncStep: string; payObjUrl?: string; callbackUrl?: string; isAppToApp?: boolean };
  RewardsHubHome: { source?: string } | undefined;
  TravelInsuranceProductDetailStack: undefined;
  ZephyrAddAccountForCampaignEnrollScreen: { campaignId?: string };
  ZephyrCashbackCampaignDetailScreen: { campaignId: string };
  ZephyrEntry: undefined;
  TimeDepositDetailStack: { screen: 'TimeDepositDetail' | 'TimeDepositDetailAutoRenew'; params: { id: string } };
  PullFundsFlow: { syncStep?: string } | undefined;
  ForeignExchangeStack: {
    screen: 'ForeignExchangeInputs';
    params?: {
      initBuySelection?: { id?: string; currency: string; defaultAmount?: number; isStaticAccount?: boolean };
    };
  };
  ZephyrInvestmentCampaignDetailScreen: { campaignId: string };
}

declare module '#/core/navigation/routes' {
  interface RouteParams extends PlannedRouteParams {}
}

const planned = {
  load: async () => (await import('./fallbacks/NotAvailableScreen')).NotAvailableScreen,
  stacks: 'all',
} as const;

const routes: Record<keyof PlannedRouteParams, typeof planned> = {
  ChatV2: planned,
  FaqHome: planned,
  ForgotPasscode: planned,
  Dashboard: planned,
  DiscoverFeatured: planned,
  DiscoverHome: planned,
  EditPhoneNumberStack: planned,
  IADSAuthorizeScreen: planned,
  IADSConsumerSuccessScreen: planned,
  InsuranceHub: planned,
  InsuranceProductDetailsScreen: planned,
  LumenAccountLinkage: planned,
  LumenEntry: planned,
  MarketingAdTrackingModal: planned,
  PaymentFlow: planned,
  RewardsHubHome: planned,
  TravelInsuranceProductDetailStack: planned,
  ZephyrAddAccountForCampaignEnrollScreen: planned,
  ZephyrCashbackCampaignDetailScreen: planned,
  ZephyrEntry: planned,
  TimeDepositDetailStack: planned,
  PullFundsFlow: planned,
  ForeignExchangeStack: planned,
  ZephyrInvestmentCampaignDetailScreen: planned,
};

export const plannedRoutes: Feature = { name: 'planned', routes };
