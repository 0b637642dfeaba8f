/*
 * Checks which account is offered to cover a shortfall, how much it would give, and when an
 * exchange is offered instead. The cases share a buying power of 150 and mostly a cost of 200, so
 * the bare shortfall is 50.
 */
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { getAmountShortfall, needsExchange, type ShortfallAccounts } from './useAmountShortfallInsight';

/**
 * Holds Hong Kong dollars alone, so its balance and its equivalent are the same number.
 */
const account = (id: string, balance: number) => ({
  id,
  currencyBalances: [{ currencyCode: CurrencyCode.HKD, balance, balanceHkdEquivalent: balance }],
});

const accountsWith = (main: number, sub: number): ShortfallAccounts => ({
  mainAccount: account('main', main),
  subAccounts: [account('sub', sub)],
});

// With the margin the need is 200 × 1.1 − 150 = 70. An account with 60 covers the bare 50 but not
// the 70, so it gives its 60; one with 80 gives 70. In the exchange row neither 30 nor 40 covers
// 50, so there is no source, yet the full 70 is asked for.
test.each([
  ['the first account that covers the bare shortfall gives what it has', 30, 60, false, 'sub', 60],
  ['with room for the price to rise', 30, 80, false, 'sub', 70],
  ['the main account comes first', 80, 80, false, 'main', 70],
  ['with an exchange, all of it from wherever', 30, 40, true, undefined, 70],
])('%s', (_, main, sub, isFxFlowEnabled, source, amount) => {
  const shortfall = getAmountShortfall({
    totalEstimatedCost: 200,
    totalAvailableBalanceToBuy: 150,
    bufferRate: 0.1,
    accounts: accountsWith(main, sub),
    currencyCode: CurrencyCode.HKD,
    isFxFlowEnabled,
  });
  expect([shortfall.isVisible, shortfall.source?.id, shortfall.amountToTransfer]).toEqual([true, source, amount]);
});

// A shortfall of 50 US dollars is 50 × 7.75 = 387.5 Hong Kong dollars, which 400 covers and 350
// does not. With 500 in the wanted currency the account can simply transfer, and with 10 there is
// no other currency to sell.
test('whoever has enough, but in another currency alone, is offered an exchange', () => {
  const offered = (main: number, currencyCode: CurrencyCode) =>
    needsExchange({
      totalEstimatedCost: 200,
      totalAvailableBalanceToBuy: 150,
      bufferRate: 0,
      accounts: accountsWith(main, 0),
      currencyCode,
    });
  expect([
    offered(400, CurrencyCode.USD),
    offered(350, CurrencyCode.USD),
    offered(500, CurrencyCode.HKD),
    offered(10, CurrencyCode.HKD),
    offered(0, CurrencyCode.USD),
  ]).toEqual([true, false, false, false, false]);
});

// In turn: 40 is less than the missing 50, a cost of 150 leaves nothing missing, and an undefined
// cost counts as 0.
test.each([
  ['no account covers it', 200, 40],
  ['the cash is there', 150, 500],
  ['nothing is ordered yet', undefined, 500],
])('nothing is offered when %s', (_, totalEstimatedCost, balance) => {
  const { isVisible } = getAmountShortfall({
    totalEstimatedCost,
    totalAvailableBalanceToBuy: 150,
    bufferRate: 0.1,
    accounts: accountsWith(balance, 0),
    currencyCode: CurrencyCode.HKD,
  });
  expect(isVisible).toBe(false);
});
