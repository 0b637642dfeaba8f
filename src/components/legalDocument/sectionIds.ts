// The content service's identifiers of the sections that the app opens by name.

export const PicsContentfulSectionIds = { iadsPics: 'iadsPics' } as const;

/** `majorTermsAndConditions` is a section of `TermsAndConditionsKivCredit`. */
export const CreditApplicationContenfulSectionIds = {
  keyFactStatement: 'keyFactStatement',
  keyFactStatementPlusTnC: 'keyFactStatementPlusTnC',
  creditCardTAC: 'creditCardTAC',
  majorTermsAndConditions: 'majorTermsAndConditions',
  privacyPolicy: 'privacyPolicy',
  Pics: 'Pics',
} as const;

/** All but `cardAuthFallbackTnC` are sections of `TermsAndConditionsKivCredit`. */
export const TermsAndConditionsContenfulSectionIds = {
  schedule3TnC: 'schedule3TnC',
  cardAuthFallbackTnC: 'cardAuthFallbackTnC',
  cardRewardsTnC: 'cardRewardsTnC',
  timeDepositTnC: 'timeDepositTnC',
  zephyrLinkageTnC: 'zephyrLinkageTnC',
} as const;

/**
 * The values are compared exactly with a section's sys.id, so a value can be changed only together
 * with the content service. An id that matches nothing yields no section.
 */
export const LoanOnCardContenfulSectionIds = {
  cashLoanKeyFacts: 'cashLoanKeyFacts',
  splitPurchaseKeyFacts: 'splitPurchaseKeyFacts',
  splitStatementKeyFacts: 'splitStatementKeyFacts',
  balanceTransferKeyFacts: 'balanceTransferKeyFacts',
  paymentHolidaysKeyFacts: 'paymentHolidaysKeyFacts',
  loanOnCardTnC: 'loanOnCardTnC',
  cashLoanPromotionTnC: 'cashLoanPromotionTnC',
} as const;

/**
 * An id is looked for within one kind of document, so a general one such as termsAndConditions has
 * to be used with the kind that contains it.
 */
export const PersonalLoanContentfulSectionIds = {
  debtConsolidationKeyFactsStatement: 'debtConsolidationKeyFactsStatement',
  personalInstalmentLoanKeyFactsStatement: 'personalInstalmentLoanKeyFactsStatement',
  termsAndConditions: 'termsAndConditions',
} as const;

/**
 * Keys and values are spelled alike here, and the spelling is part of the lookup:
 * disclaimerPeronalAccident has to stay as it is for as long as the content uses it.
 */
export const InsuranceContentfulSectionIds = {
  disclaimerPeronalAccident: 'disclaimerPeronalAccident',
  accidentBenefits: 'accidentBenefits',
  accidentWording: 'accidentWording',
  accidentDeclarations: 'accidentDeclarations',
  accidentPromotion: 'accidentPromotion',
  lifeDisclaimer: 'lifeDisclaimer',
  lifeWording: 'lifeWording',
  lifeDeclarations: 'lifeDeclarations',
  homeDisclaimer: 'homeDisclaimer',
  homeWording: 'homeWording',
  homeDeclarations: 'homeDeclarations',
  travelDisclaimer: 'travelDisclaimer',
  travelWording: 'travelWording',
  travelDeclarations: 'travelDeclarations',
} as const;

/**
 * An object even for a single id, so that it is used like the other groups.
 */
export const ReverseMarketingConsentContentfulSectionIds = {
  reverseMarketingConsent: 'reverseMarketingConsent',
} as const;

/**
 * Because of as const each value keeps its literal type instead of string, so a mistyped key is a
 * compile error.
 */
export const InvestmentsContenfulSectionIds = {
  cioFundsExplanation: 'cioFundsExplanation',
  cioFundsIntroduction: 'cioFundsIntroduction',
  cioFundsRelatedDisclosure: 'cioFundsRelatedDisclosure',
  cioWeeklyMarketView: 'cioWeeklyMarketView',
  cioWeeklyMarketViewExplanation: 'cioWeeklyMarketViewExplanation',
  cryptoDerivativesEnablementAcknowledgement: 'cryptoDerivativesEnablementAcknowledgement',
  cryptoEnablementAcknowledgement: 'cryptoEnablementAcknowledgement',
  cryptoEnablementEducation: 'cryptoEnablementEducation',
  cryptoEnablementRiskDisclosure: 'cryptoEnablementRiskDisclosure',
  derivativesEnablementAcknowledgement: 'derivativesEnablementAcknowledgement',
  derivativesEnablementEducation: 'derivativesEnablementEducation',
  derivativesEnablementRiskDisclosure: 'derivativesEnablementRiskDisclosure',
  fundPortfolioRiskVaRDetailedExplanation: 'fundPortfolioRiskVaRDetailedExplanation',
  fundsHubModuleDescription: 'fundsHubModuleDescription',
  fundsHubTopDividends: 'fundsHubTopDividends',
  fundsHubTopReturns: 'fundsHubTopReturns',
  investmentTermsAndConditions: 'investmentTermsAndConditions',
  w8BenDeclaration: 'w8BenDeclaration',
} as const;

/** Sections that a customer acknowledges along with an answer. */
export const AcknowledgementContentfulSectionIdType = {
  cryptoAndFund: 'cryptoAndFundAcknowledgement',
} as const;
/**
 * Shares its name with the object above, which TypeScript allows for a type and a value. It is the
 * union of the object's values, not of its keys: at present just 'cryptoAndFundAcknowledgement',
 * and an entry added above widens it.
 */
export type AcknowledgementContentfulSectionIdType =
  (typeof AcknowledgementContentfulSectionIdType)[keyof typeof AcknowledgementContentfulSectionIdType];

/**
 * These ids name sections, not kinds of documents; the kind is passed separately when a section is
 * looked up.
 */
export const LumenContentfulSectionIds = {
  accountLinkageTnC: 'accountLinkageTnC',
  createAccountKivTnC: 'createAccountKivTnC',
  createAccountLumenTnC: 'createAccountLumenTnC',
} as const;
