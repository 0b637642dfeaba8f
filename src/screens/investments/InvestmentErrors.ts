import './corporateActions/errorTexts';
import './ipos/errorTexts';
import './transferOut/errorTexts';
import './investmentErrorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

/** What the bank refuses an order, a plan or an account with. */
export const InvestmentGqlErrorCodes = {
  remainingQuantityBelowMinimumSellableQuantity: 'ERR_INVEST_OMS_078',
  estimatedQuantitiesHKLotQuantitiesOutOfRange: 'ERR_INVEST_OMS_101',
  estimatedTotalCostHKLotQuantitiesOutOfRange: 'ERR_INVEST_OMS_102',
  estimatedTotalCostHKPriceOutOfRange: 'ERR_INVEST_OMS_103',
  insufficientCash: 'ERR_INVEST_OMS_104',
  insufficientShares: 'ERR_INVEST_OMS_105',
  orderTypeNotOffered: 'ERR_INVEST_OMS_106',
  tradingSuspended: 'ERR_INVEST_OMS_107',
  orderNotOpen: 'ERR_INVEST_OMS_108',
  previewExpired: 'ERR_INVEST_OMS_109',
  invalidExpiry: 'ERR_INVEST_OMS_110',
  orderDeclined: 'ERR_INVEST_OMS_111',
  usTradingOff: 'ERR_INVEST_OMS_112',
  amountTooSmall: 'ERR_INVEST_OMS_113',
  notListedYet: 'ERR_INVEST_OMS_114',
  tradingDayOver: 'ERR_INVEST_OMS_115',
  feesRose: 'ERR_INVEST_OMS_116',
  changedSince: 'ERR_INVEST_OMS_117',
  planEnded: 'ERR_INVEST_OMS_118',
  virtualAssetOutOfRange: 'ERR_INVEST_OMS_121',
  virtualAssetNotSuitable: 'ERR_INVEST_OMS_122',
  virtualAssetLimitExceeded: 'ERR_INVEST_OMS_123',
  virtualAssetLimitOutOfRange: 'ERR_INVEST_OMS_124',
  investmentRuleUpdateUnavailable: 'ERR_IAMS_098',
  duplicateDigitalAssetProductCodeForInvestmentRule: 'ERR_IAMS_099',
  noInvestmentAccount: 'ERR_IAMS_140',
  usTradingNotActivated: 'ERR_IAMS_141',
  consentRevoked: 'ERR_IAMS_142',
  productNotEnabled: 'ERR_IAMS_143',
  emailNotVerified: 'ERR_IAMS_144',
  residentialAddressAbroad: 'ERR_IAMS_145',
  educationBlocksProduct: 'ERR_IAMS_146',
  objectiveBlocksProduct: 'ERR_IAMS_147',
  accountNotEmpty: 'ERR_IAMS_148',
  answerLocked: 'ERR_IAMS_149',
  usTaxpayer: 'ERR_IAMS_150',
} as const;
export type InvestmentGqlErrorCodes = (typeof InvestmentGqlErrorCodes)[keyof typeof InvestmentGqlErrorCodes];

const textsOf = <Code extends Exclude<InvestmentGqlErrorCodes, 'ERR_INVEST_OMS_078'>>(code: Code) =>
  ({
    titleTransKey: `investments.errors.${code}.title`,
    descriptionTransKey: `investments.errors.${code}.description`,
  }) as const;

export const InvestmentGqlErrors: TErrorsMap<InvestmentGqlErrorCodes> = {
  [InvestmentGqlErrorCodes.remainingQuantityBelowMinimumSellableQuantity]: {
    titleTransKey: 'investments.errors.ERR_INVEST_OMS_078.title',
    descriptionTransKey: 'investments.errors.ERR_INVEST_OMS_078.general.description',
  },
  [InvestmentGqlErrorCodes.estimatedQuantitiesHKLotQuantitiesOutOfRange]: textsOf(
    InvestmentGqlErrorCodes.estimatedQuantitiesHKLotQuantitiesOutOfRange,
  ),
  [InvestmentGqlErrorCodes.estimatedTotalCostHKLotQuantitiesOutOfRange]: textsOf(
    InvestmentGqlErrorCodes.estimatedTotalCostHKLotQuantitiesOutOfRange,
  ),
  [InvestmentGqlErrorCodes.estimatedTotalCostHKPriceOutOfRange]: textsOf(
    InvestmentGqlErrorCodes.estimatedTotalCostHKPriceOutOfRange,
  ),
  [InvestmentGqlErrorCodes.insufficientCash]: textsOf(InvestmentGqlErrorCodes.insufficientCash),
  [InvestmentGqlErrorCodes.insufficientShares]: textsOf(InvestmentGqlErrorCodes.insufficientShares),
  [InvestmentGqlErrorCodes.orderTypeNotOffered]: textsOf(InvestmentGqlErrorCodes.orderTypeNotOffered),
  [InvestmentGqlErrorCodes.tradingSuspended]: textsOf(InvestmentGqlErrorCodes.tradingSuspended),
  [InvestmentGqlErrorCodes.orderNotOpen]: textsOf(InvestmentGqlErrorCodes.orderNotOpen),
  [InvestmentGqlErrorCodes.previewExpired]: textsOf(InvestmentGqlErrorCodes.previewExpired),
  [InvestmentGqlErrorCodes.invalidExpiry]: textsOf(InvestmentGqlErrorCodes.invalidExpiry),
  [InvestmentGqlErrorCodes.orderDeclined]: textsOf(InvestmentGqlErrorCodes.orderDeclined),
  [InvestmentGqlErrorCodes.usTradingOff]: textsOf(InvestmentGqlErrorCodes.usTradingOff),
  [InvestmentGqlErrorCodes.amountTooSmall]: textsOf(InvestmentGqlErrorCodes.amountTooSmall),
  [InvestmentGqlErrorCodes.notListedYet]: textsOf(InvestmentGqlErrorCodes.notListedYet),
  [InvestmentGqlErrorCodes.tradingDayOver]: textsOf(InvestmentGqlErrorCodes.tradingDayOver),
  [InvestmentGqlErrorCodes.feesRose]: textsOf(InvestmentGqlErrorCodes.feesRose),
  [InvestmentGqlErrorCodes.changedSince]: textsOf(InvestmentGqlErrorCodes.changedSince),
  [InvestmentGqlErrorCodes.planEnded]: textsOf(InvestmentGqlErrorCodes.planEnded),
  [InvestmentGqlErrorCodes.virtualAssetOutOfRange]: textsOf(InvestmentGqlErrorCodes.virtualAssetOutOfRange),
  [InvestmentGqlErrorCodes.virtualAssetNotSuitable]: textsOf(InvestmentGqlErrorCodes.virtualAssetNotSuitable),
  [InvestmentGqlErrorCodes.virtualAssetLimitExceeded]: textsOf(InvestmentGqlErrorCodes.virtualAssetLimitExceeded),
  [InvestmentGqlErrorCodes.virtualAssetLimitOutOfRange]: textsOf(InvestmentGqlErrorCodes.virtualAssetLimitOutOfRange),
  [InvestmentGqlErrorCodes.investmentRuleUpdateUnavailable]: textsOf(
    InvestmentGqlErrorCodes.investmentRuleUpdateUnavailable,
  ),
  [InvestmentGqlErrorCodes.duplicateDigitalAssetProductCodeForInvestmentRule]: textsOf(
    InvestmentGqlErrorCodes.duplicateDigitalAssetProductCodeForInvestmentRule,
  ),
  [InvestmentGqlErrorCodes.noInvestmentAccount]: textsOf(InvestmentGqlErrorCodes.noInvestmentAccount),
  [InvestmentGqlErrorCodes.usTradingNotActivated]: textsOf(InvestmentGqlErrorCodes.usTradingNotActivated),
  [InvestmentGqlErrorCodes.consentRevoked]: textsOf(InvestmentGqlErrorCodes.consentRevoked),
  [InvestmentGqlErrorCodes.productNotEnabled]: textsOf(InvestmentGqlErrorCodes.productNotEnabled),
  [InvestmentGqlErrorCodes.emailNotVerified]: textsOf(InvestmentGqlErrorCodes.emailNotVerified),
  [InvestmentGqlErrorCodes.residentialAddressAbroad]: textsOf(InvestmentGqlErrorCodes.residentialAddressAbroad),
  [InvestmentGqlErrorCodes.educationBlocksProduct]: textsOf(InvestmentGqlErrorCodes.educationBlocksProduct),
  [InvestmentGqlErrorCodes.objectiveBlocksProduct]: textsOf(InvestmentGqlErrorCodes.objectiveBlocksProduct),
  [InvestmentGqlErrorCodes.accountNotEmpty]: textsOf(InvestmentGqlErrorCodes.accountNotEmpty),
  [InvestmentGqlErrorCodes.answerLocked]: textsOf(InvestmentGqlErrorCodes.answerLocked),
  [InvestmentGqlErrorCodes.usTaxpayer]: textsOf(InvestmentGqlErrorCodes.usTaxpayer),
};
