/*
 * Checks which message the purchase and sale rules give, and above all which one wins when several
 * rules are broken. Purchases run through a table in which each row overrides a few fields of a
 * shared base order; sales have a test of their own. An expected `undefined` means that the order
 * is accepted.
 */
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { getBuyStockOrderMethodInputError, getSellStockOrderMethodInputError } from './orderErrors';

const { Hk, Us } = InvestmentExchangeCountryCode;
/**
 * Only the open quantity matters to the rules tested here; the id and the price just complete the
 * type.
 */
const openOrder = (unexecutedQuantity: number) => ({ orderId: '1', unexecutedQuantity, priceLimit: 10 });
const lots = { selectedStockOrderMethod: 'Lots', lotSize: 400, totalAvailableBalanceToBuy: 6000 } as const;
/**
 * Without a lot size, the check for whole lots is skipped.
 */
const shares = { ...lots, selectedStockOrderMethod: 'Shares', lotSize: undefined } as const;
const buyError = (name: string) => `investments.order.orderMethodInput.buy.error.${name}`;

// With 400 to a lot, 600 shares leave a remainder of 200. A cost of 6000 uses up the balance
// exactly and passes, so the lot error shows; at 6001 the missing cash is told first. For a change
// only the extra cost counts: 9000 in total passes while the extra is 6000, and fails at 6000.01.
test.each([
  ['half a lot', { ...lots, numberOfShares: 600, totalEstimatedCost: 6000 }, buyError('evenLotSize')],
  ['half a lot and too dear', { ...lots, numberOfShares: 600, totalEstimatedCost: 6001 }, buyError('lotSizeExceeded')],
  ['all the cash', { ...shares, numberOfShares: 6, totalEstimatedCost: 6000 }, undefined],
  ['a cent more', { ...shares, numberOfShares: 6, totalEstimatedCost: 6000.01 }, buyError('insufficientBuyingPower')],
  [
    'the bank’s word before all',
    {
      ...lots,
      numberOfShares: 600,
      totalEstimatedCost: 9000,
      totalEstimatedCostQuantitiesValidationError: 'ERR_INVEST_OMS_102',
    } as const,
    'investments.errors.ERR_INVEST_OMS_102.title',
  ],
  [
    'more lots than are open',
    { ...lots, numberOfShares: 800, editModeParams: openOrder(400), exchangeCountryCode: Hk },
    buyError('edit.lotsExceedRemainingLots'),
  ],
  [
    'more shares than are open',
    { ...shares, numberOfShares: 5, editModeParams: openOrder(3), exchangeCountryCode: Us },
    buyError('edit.sharesExceedRemainingShares'),
  ],
  [
    'whole shares that become fractions',
    { ...shares, numberOfShares: 2.5, editModeParams: openOrder(3), exchangeCountryCode: Us },
    buyError('edit.wholeSharesToFractionalShares'),
  ],
  [
    'a change whose extra cost is there',
    { ...shares, numberOfShares: 3, totalEstimatedCost: 9000, totalDeltaCost: 6000, editModeParams: openOrder(3) },
    undefined,
  ],
  [
    'a change whose extra cost is not',
    { ...shares, numberOfShares: 3, totalEstimatedCost: 9000, totalDeltaCost: 6000.01, editModeParams: openOrder(3) },
    buyError('insufficientBuyingPower'),
  ],
])('a purchase: %s', (_, order, error) => {
  expect(getBuyStockOrderMethodInputError(order)).toBe(error);
});

test('a sale is held against what is free, and its change against what is open', () => {
  // 5 shares are more than the 4 that are free, but fit an open order of 5; 6 do not.
  const sale = { ...shares, numberOfShares: 5, stockSellingPower: 4, isOddLotOrder: false };
  const error = 'investments.order.orderMethodInput.sell.error.insufficientShares';
  expect(getSellStockOrderMethodInputError(sale)).toBe(error);
  expect(getSellStockOrderMethodInputError({ ...sale, editModeParams: openOrder(5) })).toBeUndefined();
  expect(getSellStockOrderMethodInputError({ ...sale, numberOfShares: 6, editModeParams: openOrder(5) })).toBe(error);
});
