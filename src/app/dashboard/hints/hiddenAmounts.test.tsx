import { screen } from '@testing-library/react-native';
import { setHasHiddenBalance } from '#/domain/accounts/depositsSlice';
import { createTestStore } from '#testing/createTestStore';
import { renderWithApp } from '#testing/renderWithApp';
import { CreditBlocked } from './CreditBlocked';
import { CreditInsightsBox } from './CreditInsightsBox';
import { HintsContext } from './HintsContext';
import { OverdueLoanReminder } from './OverdueLoanReminder';
import { PaymentReminder } from './PaymentReminder';

it.each(['DUE_SOON', 'OVERDUE', 'DELINQUENT', 'BLOCKED'] as const)(
  'with hidden balances, the hint of a repayment that is %s names no amount',
  async (state) => {
    const store = createTestStore();
    store.dispatch(setHasHiddenBalance(true));
    const credit = { state, amount: 987.65, dueDate: '2026-03-24' };
    await renderWithApp(
      <HintsContext value={{ credit, dismissClosedCredit() {} }}>
        <PaymentReminder />
        <CreditBlocked />
      </HintsContext>,
      { store },
    );
    expect(screen.getByText(/\*\*\* HKD/)).toBeOnTheScreen();
    expect(screen.queryByText(/987/)).toBeNull();
  },
);

it('with hidden balances, the hint of an overdue loan names no amount', async () => {
  const store = createTestStore();
  store.dispatch(setHasHiddenBalance(true));
  await renderWithApp(
    <HintsContext value={{ overdueLoans: [{ id: 'loan', overdueAmount: 987.65 }], dismissClosedCredit() {} }}>
      <OverdueLoanReminder />
    </HintsContext>,
    { store },
  );
  expect(screen.getByText(/\*\*\* HKD/)).toBeOnTheScreen();
  expect(screen.queryByText(/987/)).toBeNull();
});

it('with hidden balances, the hint of a loan that waits names no amount', async () => {
  const store = createTestStore();
  store.dispatch(setHasHiddenBalance(true));
  await renderWithApp(
    <HintsContext value={{ waitingLoan: { amount: 38_000 }, dismissClosedCredit() {} }}>
      <CreditInsightsBox />
    </HintsContext>,
    { store },
  );
  expect(screen.getByText(/\*\*\* HKD/)).toBeOnTheScreen();
  expect(screen.queryByText(/38/)).toBeNull();
});
