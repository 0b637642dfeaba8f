/*
 * Runs GraphQL queries as named customers against a bank that each test starts for itself. The
 * tests reach into that same bank between requests, moving prices or enabled products, and then
 * check what the next answer makes of it. Expected listings come from the catalogue, so they
 * follow it when securities are added.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { CAST } from '../../customer/cast.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { instrumentsOf } from '../instruments/catalogue.ts';
import { previousCloseOf, priceOf, setPrice } from '../instruments/prices.ts';

const EXPLORE = `query ($input: InvestmentEtfExploreInput!) {
  investmentEtfExplore(input: $input) { totalCount etfs { ric technicalSummary { longTerm { score } } } }
}`;
const RANKED = `query ($rankType: InvestmentTopStocksRankType!) {
  topRankedStocks(input: { exchangeCountryCode: HK, limit: 50, rankType: $rankType }) { stocks { ric } }
}`;
const SEARCH = 'query ($text: String!) { searchStocks(input: { text: $text }) { ric } }';
const PERMISSIONS = `query ($ric: String!) {
  productPermissions(input: { ric: $ric, exchangeCountryCode: HK, isUsTradingActivated: true }) {
    BUY { blocks { permissionName } } SELL { blocks { permissionName } }
  }
}`;

test('the pages of a listing hold every security once while prices move, and a filter its matches alone', async (t) => {
  const { as, bank } = await startTestBank(t);
  const explore = async (input: object) => {
    const { data } = await as('ada').send(EXPLORE, { input: { exchangeCountryCode: 'US', size: 20, ...input } });
    return data.investmentEtfExplore as {
      totalCount: number;
      etfs: { ric: string; technicalSummary: { longTerm: { score: number } } }[];
    };
  };

  // Page numbers start at 0 and the 20 in the loop has to equal the default `size` above: 45 funds
  // would take pages 0, 1 and 2.
  const all = instrumentsOf('US', 'etf').map(({ ric }) => ric);
  const listed: string[] = [];
  for (let page = 0; page * 20 < all.length; page++) {
    const { etfs } = await explore({ page });
    listed.push(...etfs.map(({ ric }) => ric));
    // Doubles the price of a fund that no page has shown yet. If each page were cut from a fresh
    // ranking by live prices, that fund could jump to a page already read and go missing, while
    // another came twice.
    const lastRanked = all.find((ric) => !listed.includes(ric));
    if (lastRanked) setPrice(bank, lastRanked, priceOf(bank, lastRanked).times(2));
  }
  assert.deepEqual(listed.sort(), [...all].sort());

  const falling = { marketDirection: 'BEARISH', timeFrame: 'LONG' };
  // The size has to exceed the number of matches, or the page would be shorter than `totalCount`.
  const { totalCount, etfs } = await explore({ ...falling, size: 100 });
  assert.equal(totalCount, etfs.length);
  assert.ok(etfs.length > 0 && etfs.every(({ technicalSummary }) => technicalSummary.longTerm.score < 0));
  const triangles = await explore({ ...falling, eventType: ['TRIANGLE'] });
  assert.ok(triangles.totalCount < totalCount);
});

test('a stock that has fallen is no gainer, however few have risen', async (t) => {
  const { as, bank } = await startTestBank(t);
  for (const { ric } of instrumentsOf('HK', 'stock')) setPrice(bank, ric, previousCloseOf(bank, ric).times(0.9));
  // Has to follow the loop, which lowers this stock too. It ends 10% up and all the others 10%
  // down.
  setPrice(bank, '00700.HK', previousCloseOf(bank, '00700.HK').times(1.1));
  const ranked = async (rankType: string) => {
    const { topRankedStocks } = await as('ada').read(RANKED, { rankType });
    return topRankedStocks.stocks.map(({ ric }: { ric: string }) => ric);
  };
  // The query allows 50 stocks, yet one comes back: free places are not filled with losers.
  assert.deepEqual(await ranked('PERCENTAGE_GAIN'), ['00700.HK']);
  assert.ok(!(await ranked('PERCENTAGE_LOSS')).includes('00700.HK'));
});

test('a stock is found by its code, with or without zeros, and by part of its name in either language', async (t) => {
  const { as } = await startTestBank(t);
  for (const text of ['700', '00700', 'lanternf', 'interactive', '燈魚']) {
    const { data } = await as('ada').send(SEARCH, { text });
    assert.equal(data.searchStocks[0]?.ric, '00700.HK', text);
  }
  // Spaces trim to nothing, and every code starts with nothing, so without the early return in
  // `searchInstruments` 30 arbitrary securities would come back.
  const { data } = await as('ada').send(SEARCH, { text: '  ' });
  assert.deepEqual(data.searchStocks, []);
});

test('a crypto fund can be bought only once that is enabled, and sold at any time', async (t) => {
  const { as, bank } = await startTestBank(t);
  const permissionsOf = async (name: 'ada' | 'carmen' | 'ben', type = 'VA_SPOT_ETF') => {
    const fund = instrumentsOf('HK', 'etf').find(({ etfTypeByKiv }) => etfTypeByKiv === type);
    return (await as(name).send(PERMISSIONS, { ric: fund?.ric })).data.productPermissions;
  };

  assert.deepEqual(await permissionsOf('ada'), {
    BUY: { blocks: [{ permissionName: 'BUY_CRYPTO_ETF' }] },
    SELL: { blocks: [] },
  });
  assert.deepEqual((await permissionsOf('carmen')).BUY.blocks, []);
  // A fund of futures is a derivative as well.
  bank.state.enabledInvestmentProducts[CAST.carmen.id] = ['CRYPTO_ETF'];
  // The crypto permission is there now, so the block that remains is the one for derivatives.
  assert.deepEqual((await permissionsOf('carmen', 'VA_DERIVATIVES_ETF')).BUY.blocks, [
    { permissionName: 'BUY_DERIVATIVES_ETF' },
  ]);
  // Null for a side differs from an empty list of blocks, which is how an allowed side looks
  // above.
  assert.deepEqual(await permissionsOf('ben'), { BUY: null, SELL: null });
});
