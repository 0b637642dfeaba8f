/*
 * Runs queries against a test bank to check that the portfolio figures agree with each other. The
 * first test adds up the parts that different fields report and compares them with the totals, for
 * two customers. The others follow one holding through a price change, and a payment from the main
 * account to the credit account.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { post } from '../../activities/ledger.ts';
import { ownCreditAccount } from '../../credit/creditAccounts.ts';
import { CAST } from '../../customer/cast.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { addUnits } from '../../trading/holdings/holdings.ts';
import { setPrice } from '../instruments/prices.ts';

const PORTFOLIO = `{
  customer { assets balance }
  investmentBalanceV2 { balances { hkdEquivalent } }
  investmentPortfolioLatestValue {
    stock { totalHoldingsValue } singleFund { totalHoldingsValue } crypto { totalHoldingsValue }
  }
  portfolioSummary { totalHoldingsValue }
  sameNameTransferLimits { aumBalance }
  stockHoldingsBySector { holdings { marketValueHkd } }
}`;

/**
 * Adds in Decimal, since plain floating-point sums could miss an exact match by a tiny fraction.
 */
const add = (values: number[]) => values.reduce((total, value) => total.plus(value), new Decimal(0)).toNumber();

for (const name of ['ada', 'carmen'] as const) {
  test(`the portfolio of ${name} is one sum on every screen`, async (t) => {
    const { as, practice } = await startTestBank(t);
    await practice.scenario(name, 'transfer-restricted');
    const { customer, investmentBalanceV2, investmentPortfolioLatestValue, ...answer } = await as(name).read(PORTFOLIO);
    const { stock, singleFund, crypto } = investmentPortfolioLatestValue;
    const holdings = answer.portfolioSummary.totalHoldingsValue;
    const cash = investmentBalanceV2.balances.map((balance: { hkdEquivalent: number }) => balance.hkdEquivalent);
    const stocks = answer.stockHoldingsBySector.flatMap((sector: { holdings: { marketValueHkd: number }[] }) =>
      sector.holdings.map(({ marketValueHkd }) => marketValueHkd),
    );

    // The sector list and the stock class convert the same holdings one by one, so their sums must
    // match to the cent.
    assert.equal(add(stocks), stock.totalHoldingsValue);
    assert.equal(add([stock, singleFund, crypto].map(({ totalHoldingsValue }) => totalHoldingsValue)), holdings);
    // Assets are holdings, investment cash and the balance together. The balance is taken to the
    // other side, which leaves holdings plus cash to compare.
    assert.equal(add([holdings, ...cash]), add([customer.assets, -customer.balance]));
    assert.equal(answer.sameNameTransferLimits.aumBalance, customer.assets);
  });
}

test('a holding gains with its price, and its owner alone sees it', async (t) => {
  const { bank, as } = await startTestBank(t);
  // 500 is the cost of the whole lot, so a unit cost 50. At a price of 55 the lot is worth 550, a
  // gain of 50, or 10 percent of 500.
  addUnits(bank, CAST.frankie.id, 'PBLC.N', 10, 500);
  setPrice(bank, 'PBLC.N', '55');
  const query = `{ stockHoldingDetailsV2(input: { ric: "PBLC.N" }) {
    sharesQuantity averageBuyCostPerShare totalMarketValue unrealizedPnl unrealizedPnlPercentage realizedPnl } }`;
  assert.deepEqual((await as('frankie').read(query)).stockHoldingDetailsV2, {
    sharesQuantity: 10,
    averageBuyCostPerShare: 50,
    totalMarketValue: 550,
    unrealizedPnl: 50,
    unrealizedPnlPercentage: 10,
    realizedPnl: 0,
  });
  // The same query from a customer without this holding gets null, not an error.
  assert.equal((await as('ben').read(query)).stockHoldingDetailsV2, null);
});

test('money that a customer moves onto their credit line stays theirs', async (t) => {
  const { bank, as } = await startTestBank(t);
  const { id } = CAST.carmen;
  const owned = async () => (await as('carmen').read('{ customer { assets balance } }')).customer;
  const before = await owned();
  // The money leaves one account and arrives as the customer's own on the credit account.
  // totalAssetsOf adds that part separately, so neither assets nor balance may move.
  const order = { from: mainAccountOf(bank, id).id, to: ownCreditAccount(bank, id).id, unit: 'HKD' } as const;
  post(bank, { ...order, amount: 200_000 });
  assert.deepEqual(await owned(), before);
});
