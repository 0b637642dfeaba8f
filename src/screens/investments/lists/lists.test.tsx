/*
 * Tests the parts behind the stock lists: recently viewed stocks, signals, the check before a
 * purchase, and the grouping and ordering of holdings. Plain functions are called directly, while
 * components, hooks and stored state run inside the app's test wrapper or a test store.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import { getHoldingSections } from './holdings/holdingSections';
import type { StockHoldingFragment } from './holdings/stockHoldings.generated';
import { useStockSorting } from './holdings/useStockSorting';
import { addToRecentlyViewedStocks, clearRecentlyViewedStocks } from './recent/recentStocks';
import { InvestmentStockListItem } from './rows/InvestmentStockListItem';
import { TradingSignalSimplified } from './signals/TradingSignalSimplified';
import { judgePurchase } from './trade/enablement';

/**
 * The number makes each stock distinct, so an expected list can be written as numbers alone.
 */
const stock = (number: number) => ({
  ric: `0000${number}.HK`,
  ticker: String(number),
  stockNameEn: `Company ${number}`,
  stockNameZhHk: '',
});
const KEY = AsyncStorageKeys.INVESTMENTS_RECENT_VIEWED_STOCKS;

describe('the stocks last viewed', () => {
  it('keeps ten, the newest first, when several are added before the stored list is read', async () => {
    // Stored before the store is created, so the additions meet a list that is full but not yet
    // read.
    await setItem(
      KEY,
      Array.from({ length: 10 }, (_, index) => stock(index)),
    );
    const { dispatch, getState } = createTestStore();
    // Neither addition waits for the other, so one that overwrote the list instead of building on
    // it would lose a stock.
    await Promise.all([dispatch(addToRecentlyViewedStocks(stock(11))), dispatch(addToRecentlyViewedStocks(stock(5)))]);

    // Stock 5 was stored already and moves to the front without a duplicate. With 11 new, that
    // makes eleven stocks, and 9, the oldest, drops out.
    const expected = [5, 11, 0, 1, 2, 3, 4, 6, 7, 8].map(stock);
    expect(getState().recentStocks.stocks).toEqual(expected);
    expect(await getItem(KEY)).toEqual(expected);

    await dispatch(clearRecentlyViewedStocks());
    expect(await getItem(KEY)).toBeNull();
  });

  it('takes in a pressed row, and nothing from one without a ticker', async () => {
    const onPress = jest.fn();
    const { store } = await renderWithApp(
      <>
        <InvestmentStockListItem ric="00700.HK" ticker="700" stockNameEn="Lanternfish" price={1} onPress={onPress} />
        <InvestmentStockListItem ric="00005.HK" stockNameEn="Nameless" price={1} onPress={onPress} />
      </>,
    );
    // Both rows have a handler, but the final check expects a call for the first alone: a row
    // without a ticker must not open either.
    for (const row of screen.getAllByRole('button')) await fireEvent.press(row);
    // Adding is asynchronous, hence the wait. The Chinese name that the row lacks is kept as an
    // empty string.
    await waitFor(() =>
      expect(store.getState().recentStocks.stocks).toEqual([
        { ric: '00700.HK', ticker: '700', stockNameEn: 'Lanternfish', stockNameZhHk: '' },
      ]),
    );
    expect(onPress.mock.calls).toEqual([['00700.HK']]);
  });
});

test('a stock without signals says so for each horizon', async () => {
  await renderWithApp(<TradingSignalSimplified />);
  // One text for each of the three horizons.
  expect(screen.getAllByText('No signal')).toHaveLength(3);
});

describe('the gate before a purchase', () => {
  // A block that enabling can lift, in contrast to `barred`, which no step by the customer
  // removes.
  const crypto = { permissionName: 'BUY_CRYPTO_ETF', reasonCode: 'NO_ACTIVE_PERMISSION' } as const;
  const barred = {
    permissionName: 'MF_BUY',
    reasonCode: 'INVESTMENT_OBJECTIVE_PRESERVE_CAPITAL_WITH_NO_LOSS',
  } as const;
  const permission = { __typename: 'InvestmentProductPermission', needsTradingExperience: false } as const;
  // Being generic, it keeps the literal types of the permission name and reason, which a plain
  // object parameter would lose.
  const block = <Block extends object>(one: Block) => ({ __typename: 'InvestmentPermissionBlock' as const, ...one });

  // The last case holds both kinds of block, and one that cannot be lifted is enough to refuse.
  // Liquidity is answered with YES throughout, so it does not affect these verdicts.
  it.each([
    ['lets a customer through whom nothing blocks', { ...permission, blocks: [] }, 'allowed'],
    ['takes a permission that could not be read for none', undefined, 'blocked'],
    ['refuses what no enablement can mend', { ...permission, blocks: [block(crypto), block(barred)] }, 'blocked'],
  ])('%s', (_, given, verdict) => {
    expect(judgePurchase(given, 'YES')).toBe(verdict);
  });

  // The question about savings is left out only after a YES; no answer counts like NO.
  it.each([
    [undefined, true],
    ['NO', true],
    ['YES', false],
  ])('names what has to be enabled and answered: savings besides, %p', (liquidity, isAsked) => {
    expect(judgePurchase({ ...permission, blocks: [block(crypto)] }, liquidity)).toEqual({
      requireCryptoEtfPermission: true,
      requireDerivativesEtfPermission: false,
      requireSufficientLiquidityQuestion: isAsked,
      requireTradingExperienceQuestion: false,
    });
  });
});

describe('the holdings', () => {
  // The cast allows a holding with just the fields that sorting and grouping read.
  const holding = (ric: string, market: 'HK' | 'US', marketValueHkd: number, unrealizedPnlPercentage: number) =>
    ({
      ric,
      exchangeCountryCode: market,
      marketValueHkd,
      unrealizedPnlPercentage,
      industrySector: null,
    }) as StockHoldingFragment;
  const holdings = [holding('a', 'HK', 100, 5), holding('b', 'US', 250, -3), holding('c', 'HK', 50, 9)];

  it('groups by market with shares that add up, the most valuable first', () => {
    // HK holds 100 and 50, together 150, and so comes after US with 250, though it has more
    // holdings.
    const sections = getHoldingSections(holdings, 'ALL', 'TOP_MARKETS');
    expect(sections.map(({ data }) => data.map(({ ric }) => ric))).toEqual([['b'], ['a', 'c']]);
    expect(sections.map(({ share }) => share?.toFixed(1))).toEqual(['62.5', '37.5']);
    // The US holding at -3 would lead the losers but is filtered out, which leaves 5 before 9.
    expect(getHoldingSections(holdings, 'HK', 'TOP_LOSERS')[0]?.data.map(({ ric }) => ric)).toEqual(['a', 'c']);
    expect(getHoldingSections([], 'ALL', 'TOP_GAINERS')).toEqual([]);
  });

  it('forgets the order by market once a single market is chosen', async () => {
    const { result, rerender } = await renderHookWithApp(
      (market: 'ALL' | 'HK') => useStockSorting(market, 'TOP_MARKETS'),
      { initialProps: 'ALL' as 'ALL' | 'HK' },
    );
    expect(result.current.selectedOption.key).toBe('TOP_MARKETS');
    // Passing through HK drops the order by market. Back at ALL it is on offer again as one of
    // five, but the selection stays at the default.
    await rerender('HK');
    await rerender('ALL');
    expect(result.current.selectedOption.key).toBe('TOP_GAINERS');
    expect(result.current.options).toHaveLength(5);
  });
});
