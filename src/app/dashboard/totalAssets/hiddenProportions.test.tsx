/*
 * Checks that hidden balances can't be read from the proportions of a drawing, such as the length
 * of a bar. Each case is rendered twice with both hide settings on, once with the amount 20 and
 * once with 900, and the two rendered trees must be identical as text. The amount reaches a
 * component through its props or, for the two summary cards, through mocked queries that read a
 * shared variable.
 */
import { screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { CreditFeatureCardDetail } from '#/app/dashboard/featureCards/credit/CreditFeatureCardDetail';
import { setHasHiddenAccountBalance, setHasHiddenBalance } from '#/domain/accounts/depositsSlice';
import { SubAccountItem } from '#/domain/accounts/pickers/SubAccountItem';
import { MonthlyAverageBalanceView } from '#/screens/accounts/averageBalances/MonthlyAverageBalanceView';
import { StatementFigures } from '#/screens/accounts/statements/credit/StatementFigures';
import { CreditProgressBar } from '#/screens/credit/account/CreditProgressBar';
import { getProgressHeader } from '#/screens/investments/account/cash/getProgressHeader';
import { HeaderProgressCash } from '#/screens/investments/common/HeaderProgressCash';
import { createTestStore } from '#testing/createTestStore';
import { renderWithApp } from '#testing/renderWithApp';
import { CashFlowSummaryCard } from './CashFlowSummaryCard';
import { SpendingSummaryCard } from './SpendingSummaryCard';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with mock, so the prefix must stay. The hooks read the value when they are called,
 * so it can change between renders.
 */
let mockAmount = 0;
const mockAnswer = <Data,>(data: Data) => ({ data, loading: false });
jest.mock('#/domain/activities/summary/summaries.generated', () => ({
  // With moneyOut fixed at 100, both bars would change if drawn: at 20 money out is the highest
  // and gets the full 132, at 900 it shrinks to about 14.7.
  useCashFlowQuery: () => mockAnswer({ cashFlow: [{ month: '2026-03', moneyIn: mockAmount, moneyOut: 100 }] }),
  // The share moves with the amount, from 2 percent at 20 to 90 percent at 900.
  useSpendingByCategoryQuery: () =>
    mockAnswer({ spendingByCategory: [{ category: 'ATM', totalAmount: mockAmount, percentage: mockAmount / 10 }] }),
}));
jest.mock('#/screens/accounts/averageBalances/useKivEntryCardsOutside', () => ({
  useKivEntryCardsOutside: () => ({}),
}));

/**
 * Renders in a fresh store and returns the tree as a string. Two settings are switched on because
 * components may follow either one. Unmounting before the return keeps one drawing from lingering
 * into the next.
 */
async function draw(element: ReactElement) {
  const store = createTestStore();
  store.dispatch(setHasHiddenBalance(true));
  store.dispatch(setHasHiddenAccountBalance(true));
  const { unmount } = await renderWithApp(element, { store });
  const picture = JSON.stringify(screen.toJSON());
  await unmount();
  return picture;
}

const averageOf = (month: number, amount: number) => ({
  year: 2026,
  month,
  amount,
  currencyCode: 'HKD' as const,
  currencyBalances: [],
});

/**
 * Against the limit of 1000, the amounts 20 and 900 stand for a nearly empty and a nearly full
 * bar.
 */
const credit = { hasCredit: true, isLoading: false, hasError: false, onRetry() {}, limit: 1000, isKivPlus: false };

// The first two cases ignore the amount passed in, as their components take it from the mocked
// queries. In the chart of averages the other month stays at 500, so the varied month is once the
// lower and once the higher of the two.
test.each<[string, (amount: number) => ReactElement]>([
  ['the cash flow', () => <CashFlowSummaryCard />],
  ['the spending', () => <SpendingSummaryCard />],
  ['the credit card', (amount) => <CreditFeatureCardDetail {...credit} used={amount} />],
  [
    'the credit account',
    (amount) => <CreditProgressBar isHidden creditUsed={amount} loanLeft={5} availableToSpend={500} />,
  ],
  [
    'the credit statement',
    (amount) => (
      <StatementFigures
        summary={{
          currentAmountDue: amount,
          statementBalance: amount,
          creditPaymentsMade: amount,
          repaidBySplitBalance: amount,
          minimumAmountDue: amount,
          currentStatementCutOffDate: '2026-03-15',
          currentStatementDueDate: '2026-04-09',
          nextStatementDate: '2026-04-15',
          currentStatementId: undefined,
        }}
      />
    ),
  ],
  [
    'the investment cash',
    (amount) => (
      <HeaderProgressCash
        {...getProgressHeader((key) => key, {
          ...{ primaryCurrency: 'HKD', buyingPower: amount, transferableOut: 10, total: amount + 50 },
          ...{ incoming: 50, incomingBlocked: amount / 2, defaultBlocked: 7 },
        })}
      />
    ),
  ],
  [
    'the chart of monthly averages',
    (amount) => (
      <MonthlyAverageBalanceView
        title=""
        backIcon="close"
        loadingType="boxes"
        isLoading={false}
        hasError={false}
        refetch={async () => {}}
        monthlyAverageBalances={[averageOf(2, amount), averageOf(1, 500)]}
      />
    ),
  ],
  [
    'a goal',
    (amount) => (
      <SubAccountItem title="Trip" balance={amount} targetAmount={1000} currency="HKD" hasHiddenAccountBalance />
    ),
  ],
])('with hidden balances, %s looks the same whatever the amounts', async (_name, elementFor) => {
  // Has to be set before drawing, since the mocked hooks read it during the render.
  mockAmount = 20;
  const ofLittle = await draw(elementFor(20));
  mockAmount = 900;
  expect(await draw(elementFor(900))).toBe(ofLittle);
});
