/*
 * Pins down three checks with tables of cases: the first rule that an amount breaks, the fee of a
 * transfer on credit, and what is wrong with a message. Nothing is rendered. The amounts go
 * through a helper that fills in usual limits, and the expected values are codes, figures or text
 * keys.
 */
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { getCreditUsageStatus } from '#/domain/payments/transfers/creditUsageStatus';
import { getDescriptionError } from '#/domain/payments/transfers/usePaymentDescriptionTextErrors';
import { type AmountCheck, getAmountError } from './getAmountError';

type Spent = { spent?: number; spentUnregistered?: number };

/**
 * A case names only its differences: rest is spread last and so overrides the usual values. The
 * 0.1 already sent by default makes the sums land on cents.
 */
function check(amountInHkd: number, { spent = 0.1, spentUnregistered = 0, ...rest }: Partial<AmountCheck> & Spent) {
  const local = { dailyLimit: 1000, spent, maxLimit: 5000 };
  // For a payee who is not registered, upperBound lies above the present maxLimit. The cases from
  // 500 to 2000.01 walk across all three figures.
  const nonRegisteredPayeeLimits = { dailyLimit: 500, spent: spentUnregistered, maxLimit: 1000, upperBound: 2000 };
  const limits = { ...local, nonRegisteredPayeeLimits, overseasTransferLimits: local, hkdRates: [] };
  const usual = { fee: 0, isCreditAccount: false, exceedsSource: false, isRegisteredPayee: true, isSavedPayee: false };
  return getAmountError({ ...usual, amountInHkd, limits, ...rest });
}

const stranger = { isRegisteredPayee: false };

// At the edge, 999.9 and the 0.1 already sent make exactly 1000 and pass, while 999.91 makes
// 1000.01. Some cases break several rules and so fix their order: 9000 from a short account
// reports the balance, not the maximum.
test.each([
  [999.9, {}, undefined],
  [999.91, {}, 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT'],
  [5000, {}, 'AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT'],
  [0, { spent: 5000, exceedsSource: true }, 'SPENT_EQUALS_MAX_LIMIT'],
  [0, { spent: 1000 }, 'SPENT_EQUALS_DAILY_LIMIT'],
  [0, { spent: 1200 }, 'SPENT_EXCEEDS_DAILY_LIMIT'],
  [9000, { exceedsSource: true }, 'AMOUNT_EXCEEDS_ACCOUNT_BALANCE_WITH_FEE'],
  [10, { exceedsSource: true, isCreditAccount: true }, 'AMOUNT_EXCEEDS_CREDIT_LIMIT'],
  [10, { exceedsSource: true, isCreditAccount: true, fee: 5 }, 'AMOUNT_EXCEEDS_CREDIT_LIMIT_WITH_FEE'],
  [500, stranger, undefined],
  [500.01, stranger, 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT_NON_REGISTERED_PAYEE'],
  [2000, stranger, 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT_NON_REGISTERED_PAYEE'],
  [2000.01, stranger, 'AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT_NON_REGISTERED_PAYEE'],
  [2000.01, { ...stranger, isSavedPayee: true }, 'AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT_SAVED_PAYEE'],
  [300, { ...stranger, spent: 800 }, 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT'],
  [300, { ...stranger, spent: 4800 }, 'AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT'],
  [0, { ...stranger, spentUnregistered: 500 }, 'SPENT_EQUALS_DAILY_LIMIT_NON_REGISTERED_PAYEE'],
])('%d with %j gives %s', (amount, differences, expected) => {
  expect(check(amount, differences)).toBe(expected);
});

// Sending 1300 leaves 300 to charge: 1% is 3, raised to the least fee of 5. minFee supposes the
// whole allowance of 10,000 and maxFee none of it, so 12,000 gives 20 and 120. Fractions of a cent
// are dropped: 113.4567 becomes 113.45.
test.each([
  [1000, 5, { fee: 0, minFee: 0, maxFee: 10 }],
  [1300, 5, { fee: 5, subjectedAmount: 300 }],
  [2000.99, 5, { fee: 10, isOverMonthlyLimit: false }],
  [1116, null, { fee: 1.16 }],
  [12_000, 5, { fee: 110, minFee: 20, maxFee: 120 }],
  [12_345.67, 5, { fee: 113.45, minFee: 23.45, maxFee: 123.45 }],
])('sending %d on credit with 1,000 left free and a least fee of %s', (amount, fixedFee, expected) => {
  const allowance = { monthlyFreeOfChargeTransferLimit: 10_000, accumulatedAmountTransferredThisMonth: 9000 };
  expect(getCreditUsageStatus({ ...allowance, chargeRate: 0.01, fixedFee }, amount)).toMatchObject(expected);
});

/**
 * Returns the key itself, so the cases can expect keys whatever the wording is.
 */
const t: TranslationFunction = (key) => key;

// The same emoji passes in an internal payment and fails by fps. The rtgs cases pass false as the
// second argument of getDescriptionError and meet a rule of their own.
test.each([
  ['租金 🏠', 'internal', undefined],
  ['租金 🏠', 'fps', 'payment.payment.description.emoji.error'],
  ['🏠 https://example.com', 'internal', 'payment.payment.description.link.error'],
  ['x'.repeat(141), 'fps', 'payment.payment.description.lengthExceeded.error'],
  ['<b>', 'fps', 'payment.payment.description.regex.error'],
  ['租金', 'rtgs', 'payment.rtgs.description.regex.error'],
  ['Invoice 12/3 (rest)', 'rtgs', undefined],
])('the message %j by %s', (description, rail, expected) => {
  expect(getDescriptionError(t, rail !== 'rtgs', { description, paymentIsInternal: rail === 'internal' })).toBe(
    expected,
  );
});
