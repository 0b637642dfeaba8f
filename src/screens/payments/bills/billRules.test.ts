import { identify as identifyOrder } from '#/core/submission/tellApart';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { BillMerchant, EPSCOMerchantBill } from '#/domain/bills/merchants/merchantTerms';
import type { SourceAccount } from '#/domain/payments/transfers/PaymentData';
import { createTestStore } from '#testing/createTestStore';
import { passTime } from '#testing/passTime';
import { renderHookWithApp } from '#testing/renderWithApp';
import { checkBillAmount, getBillBoundsError } from './flow/amountChecks';
import { billPaymentInitialState, chooseMerchant, setData } from './flow/billPaymentSlice';
import { toBillSchedule } from './flow/billSchedule';
import { makeBillPaymentV3, toBillOrder } from './flow/makeBillPaymentV3';
import { useFrozenRule } from './rules/useFrozenRule';
import { isPaymentOf } from './saved/useGetBillRecord';

const t: TranslationFunction = (key) => key.replace('payment.billPayment.details.', '');

const billOf = (terms: Partial<EPSCOMerchantBill>): EPSCOMerchantBill => ({
  __typename: 'EpscoBill',
  typeCode: null,
  typeDescription: null,
  accountDescription: null,
  minAmount: 10,
  maxAmount: 5000,
  isCreditCardSupported: true,
  creditFeeRate: 0.01,
  ...terms,
});

const money = (amount: number) => ({ __typename: 'Money', amount, currency: 'HKD' }) as const;

const credit: SourceAccount = {
  __typename: 'CreditAccount',
  id: 'credit',
  status: 'ACCOUNT_STATUS_OPEN',
  creditLimit: 1010,
  isDrp: false,
  creditAccountDpd: { __typename: 'CreditAccountDpd', currentDpd: 0 },
  balances: {
    __typename: 'CreditAccountBalances',
    availableBalance: money(1010),
    outstandingBalance: money(0),
    creditSpentBalance: money(0),
  },
};

test.each([
  [9.99, {}, 'belowLimit'],
  [10, {}, undefined],
  [5000, {}, undefined],
  [5000.01, {}, 'exceedsBillLimit'],
  [0, {}, undefined],
  [999_999, { maxAmount: 0 }, undefined],
  [1_000_000, { maxAmount: null }, undefined],
  [0.5, { minAmount: 0 }, undefined],
])('%d for a bill of 10 to 5,000 with %j: %s', (amount, terms, error) => {
  expect(getBillBoundsError(t, billOf(terms), amount, 'HKD')).toBe(error);
});

test.each([
  [1000, {}, undefined, undefined],
  [1000.01, {}, undefined, 'AMOUNT_EXCEEDS_CREDIT_LIMIT_WITH_FEE'],
  [1010.01, {}, undefined, 'AMOUNT_EXCEEDS_CREDIT_LIMIT'],
  [0.2, { spent: 0.1, dailyLimit: 0.3 }, undefined, undefined],
  [500.01, { spent: 1500 }, undefined, 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT'],
  [1, { spent: 2000 }, undefined, 'SPENT_EQUALS_DAILY_LIMIT'],
  [1, { spent: 2500 }, undefined, 'SPENT_EXCEEDS_DAILY_LIMIT'],
  [600, { spent: 2500 }, undefined, 'AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT'],
  [1, { spent: 3000 }, undefined, 'SPENT_EQUALS_MAX_LIMIT'],
  [1000, { spent: 3000 }, '2030-01-01', undefined],
  [2000, {}, '2030-01-01', 'FUTURE_AMOUNT_EXCEEDS_BALANCE'],
  [2000.01, {}, '2030-01-01', 'FUTURE_AMOUNT_EXCEEDS_DAILY_LIMIT'],
  [3000.01, {}, '2030-01-01', 'AMOUNT_EXCEEDS_MAX_LIMIT'],
])('%d from a credit of 1,010 with %j on %s: %s', (amount, limits, dateToTransfer, kind) => {
  const payment = { amount, dateToTransfer, currency: 'HKD', fromAccount: credit, bill: billOf({}) } as const;
  expect(checkBillAmount(payment, { spent: 0, dailyLimit: 2000, maxLimit: 3000, ...limits })).toBe(kind);
});

test.each([
  ['2030-01-31', 'WEEKLY', '2030-02-14'],
  ['2030-01-30', 'MONTHLY', '2030-03-30'],
  ['2030-11-30', 'MONTHLY', '2031-01-31'],
  ['2030-02-28', 'YEARLY', '2032-02-29'],
] as const)('three payments from %s, %s, end on %s', (startDate, frequency, endDate) => {
  const recurringEndCondition = { type: 'NUMBER_OF_TRANSACTIONS', count: 3 } as const;
  expect(toBillSchedule({ frequency, recurringEndCondition }, startDate)).toEqual({ startDate, frequency, endDate });
});

test.each([
  [{ billTypeCode: null }, true],
  [{ billTypeCode: '02' }, false],
  [{ billAccount: '8' }, false],
  [{ __typename: 'ActivityOtherTransaction' }, false],
])('a payment with %j belongs to the saved bill: %s', (difference, belongs) => {
  const bill = { merchantNo: '1', billAccount: '7', billTypeCode: '01' };
  expect(isPaymentOf(bill, { __typename: 'ActivityBillPaymentTransaction', ...bill, ...difference })).toBe(belongs);
});

test('a rule that has begun freezes a minute before the Hong Kong day of its next payment', async () => {
  jest.useFakeTimers({ now: Date.parse('2030-03-14T23:58:30+08:00') });
  const scheduleDetails = {
    __typename: 'BillScheduleDetails',
    scheduleStartDate: '2030-01-15',
    nextPaymentDate: '2030-03-15',
    recurringDetails: { __typename: 'RecurringDetails', frequency: 'MONTHLY', endDate: null },
  } as const;
  const { result } = await renderHookWithApp(() => useFrozenRule({ rule: { scheduleDetails } }));
  expect(result.current.isFrozen).toBe(false);

  await passTime(60_000);
  expect(result.current).toMatchObject({ isRecurringRuleFrozen: true, isScheduledRuleFrozen: false });
  jest.useRealTimers();
});

const merchant: BillMerchant = {
  __typename: 'BillMerchant',
  merchantNo: '9105',
  merchantName: { __typename: 'EpscoText', en: 'Beacon Broadband', zh: '燈塔寬頻' },
  categoryCode: '1',
  kivCategoryCode: 'BillsUtilities',
  merchantLogoId: null,
  bills: [],
};

test('the bill of another merchant starts without the plan of the one before', () => {
  const { dispatch, getState } = createTestStore();
  const data = () => getState().billPayment.data;
  dispatch(chooseMerchant(merchant));
  dispatch(setData('fromAccount', credit));
  dispatch(setData('amount', 198));
  dispatch(setData('frequency', 'MONTHLY'));
  dispatch(chooseMerchant(merchant));
  expect(data()).toMatchObject({ amount: 198, frequency: 'MONTHLY' });

  dispatch(chooseMerchant({ ...merchant, merchantNo: '9106' }));
  expect(data()).toMatchObject({ merchant: { merchantNo: '9106' }, fromAccount: credit });
  expect([data().amount, data().frequency]).toEqual([undefined, undefined]);
});

test('a bill that repeats from today is the same order after midnight, and another one when it starts later', () => {
  jest.useFakeTimers();
  const data = { ...billPaymentInitialState.data, merchant, fromAccount: credit, amount: 198, toBillNumber: '8055' };
  const recurringEndCondition = { type: 'NUMBER_OF_TRANSACTIONS', count: 3 } as const;
  function identify(now: string, dateToTransfer?: string) {
    jest.setSystemTime(Date.parse(now));
    const order = toBillOrder({ ...data, dateToTransfer, frequency: 'MONTHLY', recurringEndCondition });
    return order && [0, 1].map((daysAgo) => identifyOrder(makeBillPaymentV3.tellsApart, order, daysAgo));
  }
  const [before] = identify('2030-03-14T23:59:00+08:00') ?? [];
  expect(identify('2030-03-15T00:01:00+08:00')).toContainEqual(before);
  expect(identify('2030-03-15T00:01:00+08:00', '2030-03-20')).not.toContainEqual(before);
  jest.useRealTimers();
});
