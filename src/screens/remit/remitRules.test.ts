import { identify } from '#/core/submission/tellApart';
import { findLimitStop } from '#/domain/remit/gate/remitLimits';
import { getProgressSteps } from '#/domain/remit/progress/progressSteps';
import type { FeeFields } from '#/domain/remit/quote/fees';
import {
  getFeeRateSum,
  getFeeSum,
  getOriginalFeeRateSum,
  getOriginalFeeSum,
  getPromotionalFeePercentage,
  hasKivPlusFeeDiscount,
} from '#/domain/remit/quote/fees';
import { mapAvailableRemitFromCurrencies } from '#/domain/remit/remitCurrencies';
import { fitToPattern, isValueValidInRegexp } from '#/domain/remit/requirements/requirementFields';
import { renderHookWithApp } from '#testing/renderWithApp';
import { checkOverseaLimits, checkPayeeLimits } from './crossBorder/flow/amountChecks';
import { useValidateInputAmount } from './crossBorder/flow/useValidateInputAmount';
import { changeExpiryType, type InstructionSchedule, toScheduleInput } from './instructions/instructionSchedule';
import { useScheduleTexts } from './instructions/useScheduleTexts';
import { getCountdown } from './quote/useFreshQuote';
import { usePriceComparison } from './quote/usePriceComparison';
import { remitSubmission } from './transfer/remitSubmission';
import {
  type AmountCheck,
  getLimitsAbroad,
  getOverseaSpentAmount,
  useRemitInputError,
} from './transfer/useRemitInputError';

test.each<[FeeFields, number, number]>([
  [
    { remittanceFeeType: 'FIXED', remittanceFeeAmount: 20, recipientFeeType: 'QUOTE', recipientFeeAmount: 5 },
    35,
    0.035,
  ],
  [{ remittanceFeeType: 'PERCENTAGE', remittanceFeeAmount: 20, remittanceFeeRate: 0.002 }, 30, 0.012],
  [{ remittanceFeeAmount: 20, remittanceFeeRate: 0.02 }, 10, 0.01],
  [{ remittanceFeeType: 'FIXED', remittanceFeeAmount: 20, sourceAmount: 0 }, 30, 0.01],
  [{ remittanceFeeType: 'FIXED', remittanceFeeAmount: 20, feeAmount: 37 }, 37, 0.037],
])('the fees %j add up to %p at %p', (fees, amount, rate) => {
  const quote = { sourceAmount: 1000, fxFeeAmount: 10, fxFeeRate: 0.01, ...fees };
  expect([getFeeSum(quote), getFeeRateSum(quote)]).toEqual([amount, rate]);
  const original = { ...quote, originalFxFeeAmount: 25, originalFxFeeRate: 0.025 };
  expect([getOriginalFeeSum(original), getOriginalFeeRateSum(original)]).toEqual([amount + 15, rate + 0.015]);
});

test.each<[FeeFields, number | undefined]>([
  [{ fxFeeRate: 0.004 }, 60],
  [{}, 100],
  [{ fxFeeRate: null }, undefined],
  [{ originalFxFeeRate: 0 }, undefined],
  [{ fxFeeRate: 0.004, promotionalFxFeeDiscountDetails: {} }, undefined],
])('a promotion with %j is %p percent off', (fees, percent) => {
  expect(
    getPromotionalFeePercentage({ originalFxFeeRate: 0.01, promotionalFxFeeDiscountDetails: { override: 0 }, ...fees }),
  ).toBe(percent);
});

test('a KivPlus discount is above nothing and at most everything', () => {
  expect([0, 1, 1.5].map((discountRate) => hasKivPlusFeeDiscount({ kivPlusFxFeeDiscount: { discountRate } }))).toEqual([
    false,
    true,
    false,
  ]);
});

test('the saving is that against the dearest provider, and never minus zero', async () => {
  const entries = [5, -3, -12].map((amountDelta) => ({ amounts: { amountDelta } }));
  const { result } = await renderHookWithApp(() => [
    usePriceComparison({ comparisons: [null, ...entries] }),
    usePriceComparison({}),
  ]);
  expect(result.current[0]).toMatchObject({
    amountSaved: 12,
    sortedComparisons: [entries[2], entries[1], entries[0]],
    highestNegativeComparison: entries[1],
    positiveComparison: entries[0],
  });
  expect(result.current[1]?.amountSaved).toBe(0);
});

test.each([
  [65, 0, 60_000],
  [65, 20, 40_000],
  [2, 0, 3000],
])('a quote for %p seconds, answered in %p, counts down %p ms, whatever the phone’s clock says', (life, wait, left) => {
  const quote = { createdAt: new Date(0).toISOString(), expirationTime: new Date(life * 1000).toISOString() };
  expect(getCountdown(quote, wait * 1000)).toBe(left);
});

test.each([
  [true, undefined, ['HKD', 'USD']],
  [true, 'THB', ['HKD', 'USD', 'THB']],
  [false, 'JPY', ['HKD', 'JPY']],
] as const)('with flagged balances admitted: %p and %p selected, %p can pay', (admits, selected, paying) => {
  const balances = (['HKD', 'USD', 'JPY', 'THB'] as const).map((currencyCode) => ({
    __typename: 'DepositAccountBalance',
    currencyCode,
  }));
  const others = ['Header', { __typename: 'InvestmentBalance', currencyCode: 'HKD' }] as const;
  expect(
    mapAvailableRemitFromCurrencies([...others, ...balances], { From: { USD: true, THB: true } }, admits, selected),
  ).toMatchObject(paying.map((currencyCode) => ({ currencyCode })));
});

test.each([
  [800, 300],
  [400, 100],
])('with %p spent locally, %p counts as spent abroad', (spent, counted) => {
  expect(getOverseaSpentAmount({ dailyLimit: 1000, spent }, { dailyLimit: 500, spent: 100 })).toBe(counted);
});

test('a low local limit leaves less for a day abroad, but does not pass for the highest limit', () => {
  const oversea = { dailyLimit: 500, spent: 100, maxLimit: 500 };
  const local = { dailyLimit: 150, spent: 120, maxLimit: 1000 };
  expect(getLimitsAbroad(local, oversea)).toEqual({ ...oversea, dailyLimit: 130 });
  const highest = { ...local, maxLimit: 150 };
  expect(getLimitsAbroad(highest, oversea)).toEqual({ ...oversea, dailyLimit: 130, maxLimit: 130 });
});

test.each<[Partial<AmountCheck>, RegExp | undefined]>([
  [{ sellAmount: 50, limitAmount: 9999 }, /least you can send is 100.00/],
  [{ limitAmount: 1.12 }, undefined],
  [{ limitAmount: 1.13 }, /daily limit, which leaves 1\.12\sHKD/],
  [{ limitAmount: 5 }, /leave 1\.12\sHKD to send abroad/],
  [{ buyAmount: 500.1 }, /0.10\sGBP over/],
])('the amount %j gives %p', async (check, message) => {
  const limits = { spent: 0.01, dailyLimit: 1.13, maxLimit: 5 };
  const { result } = await renderHookWithApp(() =>
    useRemitInputError({
      sellCurrency: 'HKD',
      buyCurrency: 'GBP',
      minSellAmount: 100,
      maxBuyAmount: 500,
      limits,
      limitAmount: 0,
      ...check,
    }),
  );
  expect(result.current?.message).toEqual(message && expect.stringMatching(message));
});

test.each([
  [{ spent: 100 }, { dailyLimit: 0 }, true, 'noOverseaLimit'],
  [{}, { dailyLimit: 0 }, false, 'noLocalLimit'],
  [{ spent: 200 }, {}, true, 'maxLimit'],
  [{ spent: 100 }, {}, true, 'dailyLimit'],
  [{}, { spent: 100 }, true, 'overseaLimit'],
  [{}, { spent: 100, maxLimit: 100 }, true, 'maxLimit'],
  [{ spent: 100 }, { spent: 100, maxLimit: 100 }, true, 'maxLimit'],
  [{ spent: 99 }, { spent: 99 }, true, undefined],
])('the gate with local %j and oversea %j (a local limit was set: %p) stops at %p', (local, oversea, hasSet, stop) => {
  const usual = { spent: 0, dailyLimit: 100, maxLimit: 200 };
  expect(findLimitStop({ ...usual, ...local, overseasTransferLimits: { ...usual, ...oversea } }, hasSet)).toBe(stop);
});

const order = {
  recipient: { id: 'lena', payeeKey: 'first account', accountHolderName: 'Lena' },
  terms: { sourceCurrency: 'HKD', side: 'source', amount: 2000 },
  input: { quoteId: 'first', transferOptions: [{ key: 'reference', value: 'Rent' }] },
};

test.each<[string, boolean, object]>([
  ['another quote and reference', true, { input: { quoteId: 'second', transferOptions: [] } }],
  ['a corrected name', true, { recipient: { ...order.recipient, accountHolderName: 'Lena Adler' } }],
  ['a corrected account', false, { recipient: { ...order.recipient, payeeKey: 'second account' } }],
  ['another amount', false, { terms: { ...order.terms, amount: 2001 } }],
  ['the same figure for them to get', false, { terms: { ...order.terms, side: 'target' } }],
  ['money from another currency', false, { terms: { ...order.terms, sourceCurrency: 'USD' } }],
])('%s: the same order is %s', (_, isSame, change) => {
  const identifyChanged = (each: object) => identify(remitSubmission.tellsApart, { ...order, ...each } as never);
  if (isSame) expect(identifyChanged(change)).toEqual(identifyChanged({}));
  else expect(identifyChanged(change)).not.toEqual(identifyChanged({}));
});

test.each([
  [100, 0, undefined, undefined],
  [0, 100, 'SPENT_EQUALS_DAILY_LIMIT_NON_REGISTERED_PAYEE', 'SPENT_EQUALS_OVER_SEA_DAILY_LIMIT'],
  [101, 0, 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT', 'AMOUNT_EXCEEDS_REMAINING_OVER_SEA_DAILY_LIMIT'],
  [1, 101, 'SPENT_EXCEEDS_DAILY_LIMIT', 'SPENT_EXCEEDS_OVER_SEA_DAILY_LIMIT'],
  [299, 0, 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT_NON_REGISTERED_PAYEE', 'SPENT_EXCEEDS_OVER_SEA_DAILY_LIMIT'],
  [300, 0, 'AMOUNT_EXCEEDS_REMAINING_DAILY_LIMIT_NON_REGISTERED_PAYEE', 'AMOUNT_WITH_SPENT_EXCEEDS_OVER_SEA_MAX_LIMIT'],
  [301, 0, 'AMOUNT_WITH_SPENT_EXCEEDS_MAX_LIMIT_SAVED_PAYEE', 'AMOUNT_WITH_SPENT_EXCEEDS_OVER_SEA_MAX_LIMIT'],
  [0, 200, 'SPENT_EQUALS_MAX_LIMIT', 'SPENT_EQUALS_OVER_SEA_MAX_LIMIT'],
])('%p to the mainland with %p spent gives %p and %p', (amount, spent, payeeCode, overseaCode) => {
  const limits = { spent, dailyLimit: 100, maxLimit: 200, upperBound: 300 };
  expect([
    checkPayeeLimits(amount, limits, { isSaved: true, isRegistered: true }),
    checkOverseaLimits(amount, limits),
  ]).toEqual([payeeCode, overseaCode]);
});

type MainlandCase = { amount: number; isRegisteredPayee?: true; spent?: number; payee?: number; oversea?: number };

test.each<[string, MainlandCase, RegExp | undefined, canRaise: boolean]>([
  ['nothing', { amount: 100 }, undefined, false],
  ['nothing, since a registered payee gets more', { amount: 900, isRegisteredPayee: true }, undefined, false],
  ['the payee’s limit', { amount: 100, payee: 150 }, /this payee leaves 50\.00/, true],
  ['a payee’s limit that the customer’s own keeps low', { amount: 0, payee: 200 }, /leaves 0\.00/, true],
  ['the highest limit of the payee', { amount: 1901, payee: 100 }, /aren’t registered.* leave 100\.00/, false],
  ['the limit of all transfers', { amount: 100, spent: 950 }, /this payee leaves 50\.00/, true],
  ['the highest limit abroad', { amount: 4901, oversea: 100 }, /leave 200\.00\sHKD to send abroad/, false],
  ['the highest limit of all transfers', { amount: 100, spent: 8950 }, /leave 0\.00\sHKD to send abroad/, false],
  ['the highest limit, which is used up', { amount: 0, spent: 9000 }, /^You’ve reached today’s maximum/, false],
  ['the highest limit of the payee, which is used up', { amount: 0, payee: 2000 }, /^You’ve reached today’s/, false],
  ['the highest limit abroad, which is used up', { amount: 0, oversea: 5000 }, /^You’ve reached today’s max/, false],
  ['the daily limit abroad', { amount: 100, oversea: 950 }, /overseas limit leaves 50\.00/, true],
  ['the tightest limit, that abroad', { amount: 300, oversea: 950 }, /overseas limit leaves 50\.00/, true],
  ['the tightest limit, the payee’s', { amount: 300, payee: 160, oversea: 950 }, /this payee leaves 40\.00/, true],
])('a payment to the mainland is held back by %s', async (_, { spent = 0, payee = 0, ...rest }, message, canRaise) => {
  const { oversea = 0, ...payment } = rest;
  const limits = {
    ...{ dailyLimit: 1000, spent, maxLimit: 9000 },
    nonRegisteredPayeeLimits: { dailyLimit: 200, spent: payee, maxLimit: 200, upperBound: 2000 },
    overseasTransferLimits: { dailyLimit: 1000, spent: oversea, maxLimit: 5000 },
    hkdRates: [],
  };
  const data = { ...payment, currency: 'CNY', payee: { name: 'Li Na', currency: 'CNY' } } as const;
  const { result } = await renderHookWithApp(() => useValidateInputAmount(data, limits, () => {}));
  expect(result.current.errorMessage).toEqual(message && expect.stringMatching(message));
  expect(result.current.navigateToRaiseDailyLimit !== undefined).toBe(canRaise);
});

test('an instruction is sent only with the end that was chosen', () => {
  const toInput = (schedule: InstructionSchedule) => toScheduleInput(schedule, '2027-03-02');
  const untilMay = { frequency: 'WEEKLY', expiryType: 'EXPIRE_ON_DATE', endDate: '2027-05-01' } as const;
  expect(toInput(untilMay)).toEqual({
    startDate: '2027-03-02',
    frequency: 'WEEKLY',
    endDate: '2027-05-01',
    totalCount: null,
  });
  expect(toInput({ ...untilMay, endDate: undefined })).toBeUndefined();
  expect(toInput({ ...untilMay, startDate: '2027-05-02' })).toBeUndefined();
  expect(toInput(changeExpiryType(untilMay, 'EXPIRE_ON_EXECUTIONS'))).toBeUndefined();
  expect(toInput(changeExpiryType(untilMay, 'NEVER_EXPIRES'))).toMatchObject({ endDate: null });
  expect(toInput({ ...untilMay, frequency: 'ONCE' })).toMatchObject({ frequency: 'ADHOC', endDate: null });
});

test.each([
  ['123', '\\d{3}|x', true],
  ['1234', '\\d{3}|x', false],
  ['any', '([', true],
])('%p against the pattern %p is valid: %p', (value, pattern, isValid) => {
  expect(isValueValidInRegexp(value, pattern)).toBe(isValid);
});

const NAME = "[A-Za-z][A-Za-z .'-]{1,9}";
test.each([
  ['José Díaz', NAME, 'Jose Diaz'],
  ['Søren Łoś', NAME, 'Soren Los'],
  ['Tom O’Re', NAME, "Tom O'Re"],
  ['Li Mei Fong', NAME, 'Li Mei Fong'],
  ['Gb82 west 1234', '[A-Z]{2}\\d{2}[A-Z\\d]{8}', 'GB82WEST1234'],
  ['40–12–76', '\\d{6}', '401276'],
  ['40-12-7', '\\d{6}', '40-12-7'],
  ['an-na@example.com ', '\\d{11}|[^\\s@]+@[^\\s@]+', 'an-na@example.com'],
  ['٠١٢३४५', '\\d{6}', '012345'],
  ['Zürich', null, 'Zürich'],
  ['jo\u2006se', NAME, 'jo\u2006se'],
  ['Jos´', NAME, 'Jos´'],
  ['Ann-Mary Li', NAME, 'Ann-Mary Li'],
])('%p, typed for %p, becomes %p', (typed, pattern, text) => {
  expect(fitToPattern(typed, pattern)).toBe(text);
});

test.each([
  [['PROCESSING'], 'PROCESSING Active, IN_TRANSIT Inactive, COMPLETED Inactive'],
  [['PROCESSING', 'COMPLETED'], 'PROCESSING Tick, COMPLETED End'],
  [['PROCESSING', 'IN_TRANSIT', 'REFUNDED'], 'PROCESSING Tick, IN_TRANSIT Tick, REFUNDED Fail'],
])('a remittance that was %p shows %p', (statuses, shown) => {
  const steps = getProgressSteps(
    statuses.map((status) => ({ status, at: '' })),
    '',
  );
  expect(steps.map(({ stage, status }) => `${stage} ${status}`).join(', ')).toBe(shown);
});

test.each([
  ['MONTHLY', { startDate: '2027-06-28' }, 'On the 28th of each month'],
  ['MONTHLY', { startDate: '2027-06-30' }, 'On the 30th of each month or the last day of a shorter one'],
  ['MONTHLY', { startDate: '2027-06-30', keepsMonthEnd: true }, 'On the last day of each month'],
  ['YEARLY', { startDate: '2027-02-28' }, 'Every year on 28 Feb'],
  ['YEARLY', { startDate: '2027-02-28', keepsMonthEnd: true }, 'Every year on the last day of February'],
  ['YEARLY', { startDate: '2028-02-29' }, 'Every year on the last day of February'],
] as const)('a %s remittance %j is described by the days on which it runs', async (frequency, rhythm, expected) => {
  const { result } = await renderHookWithApp(useScheduleTexts);
  expect(result.current.getDescriptionByFrequency({ frequency, ...rhythm })).toBe(`${expected}, until you cancel`);
});
