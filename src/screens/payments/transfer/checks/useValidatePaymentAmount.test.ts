/*
 * Renders the hook with invented limits and checks which code or message comes out, above all
 * where the limit for non-registered payees and the general one disagree. Messages are matched as
 * English text, and \s accepts a no-break space before HKD as well as a plain one.
 */
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { testGoal } from '#/domain/accounts/testAccounts';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useValidatePaymentAmount } from './useValidatePaymentAmount';

const local = { dailyLimit: 100_000, spent: 20_000, maxLimit: 100_000 };

test.each([
  [
    'a stranger at the ceiling',
    {},
    100_000,
    /^Your limits leave 0\.00\sHKD for non-registered payees\. Save and register/,
  ],
  ['a saved payee at the ceiling', { isSavedPayee: true }, 100_000, /non-registered payees\. Register this payee/],
  ['a stranger below the ceiling', {}, 10_000, /^Today’s limit for non-registered payees is used up/],
])('%s learns which limit is used up, since others can still be paid', async (_name, payee, dailyLimit, expected) => {
  // The 20,000 for such payees is used up, so getAmountError gives SPENT_EQUALS_MAX_LIMIT in all
  // three cases. The message then turns on the general daily limit: 100,000 is not below the
  // upperBound of 20,000 and leads to advice to register, while 10,000 is below it and reads as a
  // daily limit.
  const nonRegisteredPayeeLimits = { dailyLimit: 20_000, spent: 20_000, maxLimit: 20_000, upperBound: 20_000 };
  const limits = { ...local, dailyLimit, nonRegisteredPayeeLimits, overseasTransferLimits: local, hkdRates: [] };
  const payment = { amount: 0, currency: PaymentCurrency.Hkd, fromAccount: undefined, limits, ...payee };
  const { result } = await renderHookWithApp(() => useValidatePaymentAmount(payment));
  expect(result.current.errorMessage).toMatch(expected);
});

test.each([
  [false, 20_000, 'AMOUNT_EXCEEDS_ACCOUNT_BALANCE_WITH_FEE'],
  [true, 100_000, undefined],
])(
  'a payment that is for later (%s), with %d sent today, needs money and limit only then',
  async (isLater, spent, expected) => {
    const today = { ...local, spent };
    const limits = { ...today, nonRegisteredPayeeLimits: { ...today, upperBound: 0 }, overseasTransferLimits: today };
    // Without a source account the balance counts as 0, so 100 is too much today. For a later day
    // neither that nor the 100,000 already sent is held against the payment.
    const payment = { amount: 100, currency: PaymentCurrency.Hkd, fromAccount: undefined, isRegisteredPayee: true };
    const { result } = await renderHookWithApp(() =>
      useValidatePaymentAmount({ ...payment, isLater, limits: { ...limits, hkdRates: [] } }),
    );
    expect(result.current.errorCode).toBe(expected);
  },
);

test.each([
  [0, false, /leave 20,000\.00\sHKD.* in a day is 100,000\.00/],
  [0, true, /leave 90,000\.00\sHKD.* in a day is 100,000\.00/],
  [20_000, true, /leave 70,000\.00\sHKD/],
  [100_000, false, /^You’ve reached the most you can send today/],
])(
  'with %d sent to registered payees, whoever wants too much reads what is left',
  async (spent, isRegisteredPayee, expected) => {
    const nonRegisteredPayeeLimits = { dailyLimit: 20_000, spent: 0, maxLimit: 20_000, upperBound: 20_000 };
    const today = { ...local, dailyLimit: 90_000, spent };
    const limits = { ...today, nonRegisteredPayeeLimits, overseasTransferLimits: local, hkdRates: [] };
    // Holds enough for the amount, because a short balance would be reported before these limits.
    const fromAccount = testGoal('Savings', 500_000);
    // One dollar over the general maximum, so each case breaks that rule. With 20,000 sent, the
    // daily limit of 90,000 leaves 70,000.
    const payment = { amount: 100_001, currency: PaymentCurrency.Hkd, fromAccount, isRegisteredPayee, limits };
    const { result } = await renderHookWithApp(() => useValidatePaymentAmount(payment));
    expect(result.current.errorMessage).toMatch(expected);
  },
);
