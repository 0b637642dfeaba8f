/*
 * Runs the mapping from blockage to error code once per row. A suspension depends on the side, a
 * horizon mismatch has a code of its own, and a type without special handling ends in the generic
 * code.
 */
import type { MutualFundByIsinBlockageType, MutualFundOrderSide } from '#/core/graphql/schema.generated';
import { MutualFundsErrorCodes } from '../MutualFundsErrors';
import { getFundBlockagesErrorCodes } from './fundBlockages';

test.each<[MutualFundByIsinBlockageType, MutualFundOrderSide, keyof typeof MutualFundsErrorCodes]>([
  ['FUND_SUSPENSION', 'BUY', 'SpecificFundSuspendedBuy'],
  ['FUND_SUSPENSION', 'SELL', 'SpecificFundSuspendedSell'],
  ['INVESTMENT_HORIZON_MISMATCHED', 'BUY', 'InvestmentHorizonMismatched'],
  ['UNKNOWN', 'BUY', 'UnhandledGeneric'],
])('%s tells whoever wants to %s: %s', (blockage, side, code) => {
  expect(getFundBlockagesErrorCodes([blockage], side)).toEqual([MutualFundsErrorCodes[code]]);
});
