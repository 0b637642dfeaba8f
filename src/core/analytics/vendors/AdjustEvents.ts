import { config } from '#/core/config/config';

const { events } = config.adjust;

/** The tokens of the events that go to Adjust alone, without a definition. */
export const AdjustEvents = {
  OnboardingStarted: events.onboardingStarted,
  AccountCreated: events.accountCreated,
  AppLoggedIn: events.appLoggedIn,
  KivCreditApply: events.kivCreditApply,
  KivCreditAccepted: events.kivCreditAccepted,
  ReceiveMobileUpdateEnabledZephyrTD: events.receiveMobileUpdateEnabledZephyrTD,
  ReceiveMobileUpdateEnabledBillPayment: events.receiveMobileUpdateEnabledBillPayment,
  ReceiveMobileUpdateEnabledFps: events.receiveMobileUpdateEnabledFps,
  ReceiveMobileUpdateEnabledHelpCenter: events.receiveMobileUpdateEnabledHelpCenter,
  ReceiveMobileUpdateEnabledInstantClear: events.receiveMobileUpdateEnabledInstantClear,
  ReceiveMobileUpdateEnabledInstantLoans: events.receiveMobileUpdateEnabledInstantLoans,
  ReceiveMobileUpdateEnabledInvestmentOverview: events.receiveMobileUpdateEnabledInvestmentOverview,
  ReceiveMobileUpdateEnabledLoansOverview: events.receiveMobileUpdateEnabledLoansOverview,
  ReceiveMobileUpdateEnabledKivCreditRepayment: events.receiveMobileUpdateEnabledKivCreditRepayment,
  ReceiveMobileUpdateEnabledNewFundCampaign: events.receiveMobileUpdateEnabledNewFundCampaign,
  ReceiveMobileUpdateEnabledSplitPurchase: events.receiveMobileUpdateEnabledSplitPurchase,
  KivInvestApply: events.kivInvestApply,
  BuyStock: events.buyStock,
  BuyFund: events.buyFund,
} as const;
