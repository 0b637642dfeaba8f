import './errorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const MutualFundsErrorCodes = {
  UnhandledGeneric: 'ERR_MF_107',
  TradingClosed: 'ERR_MF_101',
  SideBlocked: 'ERR_MF_102',
  SpecificFundSuspendedBuy: 'ERR_MF_103',
  SpecificFundSuspendedSell: 'ERR_MF_104',
  InvestmentHorizonMismatched: 'ERR_MF_105',
  ProductIneligibleForThisAccount: 'ERR_MF_106',
  AmountOutOfRange: 'ERR_MF_108',
  InsufficientCash: 'ERR_MF_109',
  UnitsOutOfRange: 'ERR_MF_110',
  Declined: 'ERR_MF_111',
  TooLateToCancel: 'ERR_MF_112',
  FeeRose: 'ERR_MF_113',
  CutOffPassed: 'ERR_MF_114',
} as const;
export type MutualFundsErrorCodes = (typeof MutualFundsErrorCodes)[keyof typeof MutualFundsErrorCodes];

const textsOf = <Name extends keyof typeof MutualFundsErrorCodes>(name: Name) =>
  ({
    titleTransKey: `mutualFunds.errors.${name}.title`,
    descriptionTransKey: `mutualFunds.errors.${name}.description`,
  }) as const;

export const MutualFundsErrors: TErrorsMap<MutualFundsErrorCodes> = {
  [MutualFundsErrorCodes.UnhandledGeneric]: textsOf('UnhandledGeneric'),
  [MutualFundsErrorCodes.TradingClosed]: textsOf('TradingClosed'),
  [MutualFundsErrorCodes.SideBlocked]: textsOf('SideBlocked'),
  [MutualFundsErrorCodes.SpecificFundSuspendedBuy]: textsOf('SpecificFundSuspendedBuy'),
  [MutualFundsErrorCodes.SpecificFundSuspendedSell]: textsOf('SpecificFundSuspendedSell'),
  [MutualFundsErrorCodes.InvestmentHorizonMismatched]: textsOf('InvestmentHorizonMismatched'),
  [MutualFundsErrorCodes.ProductIneligibleForThisAccount]: textsOf('ProductIneligibleForThisAccount'),
  [MutualFundsErrorCodes.AmountOutOfRange]: textsOf('AmountOutOfRange'),
  [MutualFundsErrorCodes.InsufficientCash]: textsOf('InsufficientCash'),
  [MutualFundsErrorCodes.UnitsOutOfRange]: textsOf('UnitsOutOfRange'),
  [MutualFundsErrorCodes.Declined]: textsOf('Declined'),
  [MutualFundsErrorCodes.TooLateToCancel]: textsOf('TooLateToCancel'),
  [MutualFundsErrorCodes.FeeRose]: textsOf('FeeRose'),
  [MutualFundsErrorCodes.CutOffPassed]: textsOf('CutOffPassed'),
};
