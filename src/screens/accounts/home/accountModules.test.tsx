/*
 * Checks which state the account cards show for different query results, and the small rules
 * behind them: how many flags are counted, which balances are folded and which interest rate is
 * highest. The card tests build a section from shared query states, render it and reduce the
 * screen to one of four words. The last two tests call plain functions and render nothing.
 */
import { screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { CasaNewFundEnrolmentStatus, CurrencyCode } from '#/core/graphql/schema.generated';
import { renderWithApp } from '#testing/renderWithApp';
import { FlagsPreview } from './FlagsPreview';
import { InvestmentAccountsModule } from './investments/InvestmentAccountsModule';
import { arrangeBalances } from './mainAccount/arrangeBalances';
import { MainAccountModule } from './mainAccount/MainAccountModule';
import { NewFundsEnrolmentModule, NewFundsEnrolmentsModule } from './modules/newFundsModules';
import { TimeDepositAccountsModule } from './timeDeposits/TimeDepositAccountsModule';
import { getHighestRate } from './useHighestCasaInterestRate';

/**
 * The base for the other query states. The mock `refetch` is shared between them, and no test
 * looks at its calls.
 */
const loaded = { isLoading: false, hasError: false, refetch: jest.fn() };
const failed = { ...loaded, hasError: true };
/**
 * A retry keeps the old error while it loads, so a card has to decide which of the two flags wins.
 */
const retrying = { ...failed, isLoading: true };

/**
 * `never[]` keeps the empty list from becoming a readonly tuple under `as const`.
 */
const enrolment = {
  __typename: 'CasaNewFundEnrolment',
  id: 'first',
  status: CasaNewFundEnrolmentStatus.Active,
  denomination: CurrencyCode.HKD,
  balance: 25000,
  rewardType: 'CASH',
  rewardAmount: 70,
  earnedAmount: 10,
  enrolledAt: '2026-12-17T08:00:00Z',
  expiresAt: '2027-01-15T08:00:00Z',
  phases: [] as never[],
} as const;

/**
 * The order of the checks matters: a skeleton wins over an error, and an error over a heading, so
 * a failed card that still has its title counts as an error. The English label of the retry button
 * is what marks an error.
 */
function whatShows() {
  if (screen.queryByTestId('LoadingAccountList')) return 'a skeleton';
  if (screen.queryByText('Try again')) return 'an error';
  return screen.queryAllByRole('heading').length > 0 ? 'its card' : 'nothing';
}

const one = (query: Parameters<typeof NewFundsEnrolmentModule>[0]['enrolmentsQuery']) => (
  <NewFundsEnrolmentModule enrolmentsQuery={query} />
);
const several = (query: Parameters<typeof one>[0]) => <NewFundsEnrolmentsModule enrolmentsQuery={query} />;
const mainAccount = (query: typeof loaded) => <MainAccountModule {...query} />;
const investments = (query: typeof loaded, isActive: boolean) => (
  <InvestmentAccountsModule {...query} isInvestmentAccountActive={isActive} />
);
/**
 * Called without an argument, it passes an undefined list, which the table keeps apart from an
 * empty one: a missing list is an error, and an empty list still shows the card.
 */
const deposits = (list?: []) => <TimeDepositAccountsModule {...loaded} timeDepositAccounts={list} />;

test.each<[string, string, ReactElement]>([
  ['a main account that loads after a failure', 'a skeleton', mainAccount(retrying)],
  ['an answer without a main account', 'an error', mainAccount(loaded)],
  ['a failure without an investment account', 'nothing', investments(failed, false)],
  ['an investment account without balances', 'an error', investments(loaded, true)],
  ['an enrolment that is not known yet', 'nothing', one(retrying)],
  ['a known enrolment that fails', 'an error', one({ ...failed, enrolments: [enrolment] })],
  ['no enrolments', 'nothing', several({ ...loaded, enrolments: [] })],
  ['enrolments that fail', 'an error', several({ ...failed, enrolments: [] })],
  ['two enrolments', 'its card', several({ ...loaded, enrolments: [enrolment, { ...enrolment, id: 'second' }] })],
  ['no deposits', 'its card', deposits([])],
  ['an answer without a list of deposits', 'an error', deposits()],
])('for %s the section shows %s', async (_, expected, section) => {
  await renderWithApp(section);
  expect(whatShows()).toBe(expected);
});

// The undefined limit exercises the default of 5, and the 0 shows that a limit of zero is not
// taken for a missing one.
test.each([
  [9, undefined, '4+'],
  [5, undefined, undefined],
  [3, 0, '3+'],
])('%d flags with a limit of %s count %s more', async (count, maxShownFlags, counter) => {
  const currencies = Object.values(CurrencyCode).slice(0, count);
  await renderWithApp(<FlagsPreview currencies={currencies} flagSize={24} maxShownFlags={maxShownFlags} />);
  // The row is hidden from accessibility, so the query must include hidden elements. Without a
  // counter the optional chain gives undefined, as the second case expects.
  expect(screen.queryByText(/\+$/, { includeHiddenElements: true })?.props.children).toBe(counter);
});

// HKD is expected first even at 0, then the rest by falling worth, with an unknown worth last.
// Four balances all stay visible, while five show three and fold two.
test.each([
  [{ JPY: 900, HKD: 0, USD: 5, EUR: null }, 'HKD JPY USD EUR', ''],
  [{ CNY: 1, JPY: 900, HKD: 0, USD: 5, EUR: null }, 'HKD JPY USD', 'CNY EUR'],
])('of the balances %j the card shows "%s" and folds "%s"', (worth, shown, folded) => {
  const arranged = arrangeBalances(
    Object.entries(worth).map(([currencyCode, balanceHkdEquivalent]) => ({ currencyCode, balanceHkdEquivalent })),
  );
  const codes = (list: typeof arranged.shown) => list.map(({ currencyCode }) => currencyCode).join(' ');
  expect([codes(arranged.shown), codes(arranged.folded)]).toEqual([shown, folded]);
});

// No filter looks at all currencies and finds 0.02, but an empty filter finds nothing. HKD gives
// the higher of its two tiers. A rate of 0 counts as no rate, just like a currency that is not in
// the list.
test.each([
  [undefined, 0.02],
  [['HKD'], 0.012],
  [['JPY'], null],
  [['EUR'], null],
  [[], null],
])('the highest rate among %j is %s', (denominations, rate) => {
  const rates = Object.entries({ HKD: [0.005, 0.012], USD: [0.02], JPY: [0] }).map(([denomination, tiers]) => ({
    denomination,
    tiers: tiers.map((effectiveRate) => ({ effectiveRate })),
  }));
  expect(getHighestRate(rates, denominations)).toBe(rate);
});
