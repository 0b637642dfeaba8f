export type EnvName = 'dev' | 'test' | 'local' | 'DEFAULT' | 'stg' | 'prod';

type AdjustEventName =
  | 'repeatFundsPull'
  | 'onboardingStarted'
  | 'accountCreated'
  | 'appLoggedIn'
  | 'kivCreditApply'
  | 'kivCreditAccepted'
  | 'receiveMobileUpdateEnabledZephyrTD'
  | 'receiveMobileUpdateEnabledBillPayment'
  | 'receiveMobileUpdateEnabledFps'
  | 'receiveMobileUpdateEnabledHelpCenter'
  | 'receiveMobileUpdateEnabledInstantClear'
  | 'receiveMobileUpdateEnabledInstantLoans'
  | 'receiveMobileUpdateEnabledInvestmentOverview'
  | 'receiveMobileUpdateEnabledLoansOverview'
  | 'receiveMobileUpdateEnabledKivCreditRepayment'
  | 'receiveMobileUpdateEnabledNewFundCampaign'
  | 'receiveMobileUpdateEnabledSplitPurchase'
  | 'kivInvestApply'
  | 'buyStock'
  | 'buyFund'
  | 'groupedCampaignScreenView'
  | 'groupedCampaignClickPost';

export interface Config {
  envName: EnvName;
  appVersion: string;
  /** The deep-link prefix, with its "://". */
  appScheme: string;
  /** The bank's web site, whose links open in the app. */
  universalLinkHost: string;
  /** Whether a facility without its vendor's module may run on our own stand-in. */
  allowStandIns: boolean;

  enableActionLogger: boolean;
  enableKeycloak: boolean;
  enableDynamicTheme: boolean;
  enableAppsFlyer: boolean;
  enableMoEngage: boolean;
  /** Payments to other banks that are made now go through the newer mutation. */
  enablePaymentV5: boolean;
  enableCardActivationLongInput: boolean;
  /** The processor's test cards have no real CVV. */
  enableMockCardCvv: boolean;
  enableRequestMoneyWithBankAccount: boolean;
  /** After a report of fraud the bank places the call itself. */
  enableSpikeDataCall: boolean;
  enableResumeChatAfterLogin: boolean;
  /** Keeps the sid and the last message of a chat that has just ended. */
  enableHandleChatListAfterEnding: boolean;
  /** How many ended chats are kept for a second look. */
  maxSavedConversations: number;
  /** How long an attachment may wait for the bank's check, in milliseconds. */
  conversationUploadFileWaitingTime: number;
  /** Whether an application for new shares can be changed in the app. */
  investments: { isIpoEditOrderEnabled: boolean };
  /** Whether an open fund order can be cancelled in the app. */
  mutualFunds: { enableCancelOrder: boolean };
  /** Whether a story offers to pay a purchase at a merchant by instalments. */
  credit: { enableMerchantInstalment: boolean };
  skipVersionCheck: boolean;
  skipMaintenanceCheck: boolean;

  /** Milliseconds without a touch until the customer is logged out. */
  loggedOutIdleTime: number;
  /** How many milliseconds before that the count-down shows. */
  sessionTimeoutAlertTime: number;

  oauthClientId: string;
  oauthState: string;
  authUrls: { authenticateUrl: string; authorizeUrl: string; accessTokenUrl: string; redirectUri: string };
  keycloakAuthUrls: {
    baseUrl: string;
    authenticateUrl: string;
    accessTokenUrl: string;
    redirectUri: string;
    forgotPasscodeUrl: string;
    logoutUrl: string;
  };
  gqlUrls: { apiHost: string; apiHostWs: string };
  contentUrl: string;
  insurerClaimUrl: string;
  /** With the preview on, the content service also answers with what is not published yet. */
  contentful: { enablePreview: boolean };
  androidNotificationChannelId: string;
  androidNotificationPromoChannelId: string;
  /** Milliseconds until a reminder. */
  localNotification: { resumeOnboardingNotificationTimer?: number };

  adjust: {
    appToken: string;
    appSecret: {
      enableAppSecret: boolean;
      secretId: string;
      info1: string;
      info2: string;
      info3: string;
      info4: string;
    };
    enableDebugLogging: boolean;
    events: Record<AdjustEventName, string>;
    universalLinkScheme: string;
    brandedDomainScheme: string;
  };
  /** `firstPartyHosts` is a comma-separated list. */
  datadog: { firstPartyHosts: string };
  /** Without `refreshedDesign` the product is chosen on a screen of its own, before the terms. */
  onboarding: { refreshedDesign: boolean };
  /** Takes a cancelled identity check for passed, but only where stand-ins are allowed. */
  jumio: { enableSkip: boolean };
  daon: { extendedLog: boolean };
}

declare global {
  /** Lets a test run the development build with other settings, without building it again. */
  var kivConfigOverrides: Partial<Config> | undefined;
}
