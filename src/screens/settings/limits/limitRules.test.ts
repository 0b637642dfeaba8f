/*
 * Pins down the rules for limits as tables of cases, without rendering a screen. Most cases start
 * from one set of sample limits and override only what they are about, so a change to a sample
 * amount shifts the expected numbers of several tables. The cases on periods count their days from
 * the present moment.
 */
import { toHongKongDay } from '#/components/dates/hongKongTime';
import type { TransactionLimitCategory } from '#/core/graphql/schema.generated';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import {
  findLimitInTheWay,
  getLimitReminder,
  getLimitToRaiseWith,
  getRestrictionMessage,
  getSuggestedLimit,
  getTooHighMessage,
  type LimitChoice,
} from './edit/limitMessages';
import type { LimitScreenParams } from './feature';
import { isPeriodActive } from './isPeriodActive';
import { getLimitOfToday } from './limitPeriod';

/**
 * Gives the last two parts of the key followed by the parameters, so a case checks both the chosen
 * text and its numbers. Non-breaking spaces become plain ones, or the expected strings would not
 * match.
 */
const t: TranslationFunction = (key, params) =>
  [key.split('.').slice(-2).join('.'), ...Object.values(params ?? {})].join(' ').replaceAll('\u00a0', ' ');

/**
 * Without a period, and with the usual amount equal to the current one. The suggested lower bound
 * of 5000 matters only to the categories of purchases.
 */
const limitOf = (category: TransactionLimitCategory, amount: number, spent = 0) =>
  ({
    __typename: 'CategoryLimit',
    category,
    amount,
    usualAmount: amount,
    spent,
    max: 1e6,
    upperBound: 1e6,
    lowerBoundSuggestion: 5000,
    startDate: null,
    endDate: null,
  }) as const;

/**
 * The local limit has 1000 left, 3000 less the 2000 spent. The table of reminders relies on that,
 * and on the order of the other amounts around it.
 */
const limits = {
  LOCAL_TRANSFER: limitOf('LOCAL_TRANSFER', 3000, 2000),
  OVERSEAS_TRANSFER: limitOf('OVERSEAS_TRANSFER', 1000),
  ATM: limitOf('ATM', 2000),
  ATM_OVERSEAS: limitOf('ATM_OVERSEAS', 1000),
  POS_ECOM_DEBIT: limitOf('POS_ECOM_DEBIT', 9000),
  POS_ECOM_DEBIT_NON_RECURRING_CARD_NOT_PRESENT: limitOf('POS_ECOM_DEBIT_NON_RECURRING_CARD_NOT_PRESENT', 4000),
};

/**
 * Kept apart from the samples above, because a limit for payees who are not registered changes the
 * reminder: at 999 it is the one for both limits instead of the overseas one alone.
 */
const withStrangers = { ...limits, NON_REGISTERED_PAYEE: limitOf('NON_REGISTERED_PAYEE', 2000) };

// A payment of 5000 today needs 7000, as 2000 is already spent, while a future one needs just
// 5000. With no amount, the overseas limit raised to 9000 still leaves 1000, since the local limit
// has no more than that. The pairs 999 and 1000, and 3999 and 4000, show that an equal value is
// not below the other limit.
test.each<[Partial<LimitChoice>, string | undefined]>([
  [{ paymentFlow: 'FUTURE_PAYMENT', amountToTransfer: 5000 }, 'warning.willExceed 3,000.00 5,000.00'],
  [{ paymentFlow: 'PAYMENT', amountToTransfer: 5000 }, 'payment.increaseLimitToContinue 3,000.00 HKD 7,000.00 HKD'],
  [{ paymentFlow: 'APPROVE', amountToTransfer: 5000 }, 'payment.increaseLimitToContinue 3,000.00 HKD 7,000.00 HKD'],
  [{ paymentFlow: 'PAYMENT', limit: limitOf('LOCAL_TRANSFER', 0) }, 'insufficientLimit.newRemainingLimit 4,000.00 HKD'],
  [
    { paymentFlow: 'PAYMENT', limit: limits.OVERSEAS_TRANSFER, value: 9000 },
    'insufficientLimit.newRemainingLimit 1,000.00 HKD',
  ],
  [{ value: 999 }, 'localTransfer.reminder'],
  [{ value: 1000 }, undefined],
  [{ value: 1999, limits: withStrangers }, 'reminder.nonRegisteredPayee'],
  [{ value: 999, limits: withStrangers }, 'reminder.both'],
  [{ value: 0, limits: withStrangers }, 'zeroReminder.description'],
  [{ limit: { ...limitOf('NON_REGISTERED_PAYEE', 0), max: 0 }, value: 0 }, 'limits.aboveLocalLimit 0.00 HKD'],
  [{ limit: limits.ATM_OVERSEAS, value: 2001 }, 'setOverseasATMWithdrawal.reminder'],
  [{ limit: limits.ATM, value: 999 }, 'setATMWithdrawal.reminder'],
  [{ limit: limits.POS_ECOM_DEBIT, value: 3999 }, 'setCNPLimit.reminder'],
  [{ limit: limits.POS_ECOM_DEBIT, value: 4000 }, 'limits.lowerBoundSuggestion 5,000.00 HKD'],
])('the reminder of case %#', (choice, reminder) => {
  expect(getLimitReminder(t, { limit: limits.LOCAL_TRANSFER, limits, value: 4000, ...choice })).toBe(reminder);
});

// The limit for payees who are not registered is 500. Having spent 400, a payment of 101 needs 501
// and is held back; one of 1001 also needs 3001 of the local 3000, which is named first. With all
// 500 spent, a payment without an amount is stopped too, but a future one of 100 is not.
test.each<[number, LimitScreenParams, TransactionLimitCategory | undefined]>([
  [500, { isRegisteredPayee: false }, 'NON_REGISTERED_PAYEE'],
  [500, { isRegisteredPayee: true }, undefined],
  [400, { isRegisteredPayee: false }, undefined],
  [400, { isRegisteredPayee: false, amountToTransfer: 101 }, 'NON_REGISTERED_PAYEE'],
  [400, { isRegisteredPayee: false, amountToTransfer: 1001 }, 'LOCAL_TRANSFER'],
  [500, { isRegisteredPayee: false, amountToTransfer: 100, paymentFlow: 'FUTURE_PAYMENT' }, undefined],
])('with %d sent to payees who are not registered, %j is held back by %s', (spent, params, expected) => {
  const both = { ...limits, NON_REGISTERED_PAYEE: limitOf('NON_REGISTERED_PAYEE', 500, spent) };
  expect(findLimitInTheWay(both, { paymentFlow: 'PAYMENT', ...params })).toBe(expected);
});

// A payment of 5000 needs 7000 of the local limit and 5100.5 of the other, rounded up to 5101.
// Nothing is raised along when the new local limit falls short by half a dollar, when the old one
// was already enough (300 needs 2300, 900 needs 2900), or when 9900 would need 10,000.5, above the
// upper bound of 10,000.
test.each<[number, LimitScreenParams, number | undefined]>([
  [7000, { isRegisteredPayee: false }, 5101],
  [6999.5, { isRegisteredPayee: false }, undefined],
  [7000, { isRegisteredPayee: true }, undefined],
  [7000, { isRegisteredPayee: false, amountToTransfer: 300 }, undefined],
  [2900, { isRegisteredPayee: false, amountToTransfer: 900 }, undefined],
  [13_000, { isRegisteredPayee: false, amountToTransfer: 9900 }, undefined],
])(
  'with a new local limit of %d, %j raises the one for payees who are not registered to %s',
  (value, params, expected) => {
    const both = {
      ...limits,
      NON_REGISTERED_PAYEE: { ...limitOf('NON_REGISTERED_PAYEE', 500, 100.5), upperBound: 10_000 },
    };
    // The params come last, so a case can replace the amount of 5000.
    const choice = { limit: limits.LOCAL_TRANSFER, limits: both, value, amountToTransfer: 5000, ...params };
    expect(getLimitToRaiseWith({ ...choice, paymentFlow: 'PAYMENT' })).toBe(expected);
  },
);

// An amount of 250.5 is rounded up, as 250 would not let it through. The fallback of 10,000 needs
// both a payment flow and a limit of 0: without a flow, or with a limit of 500, the suggestion is
// 0.
test.each<[number, LimitScreenParams, number]>([
  [0, { paymentFlow: 'PAYMENT' }, 10_000],
  [0, { paymentFlow: 'PAYMENT', amountToTransfer: 250.5 }, 251],
  [0, {}, 0],
  [500, { paymentFlow: 'PAYMENT' }, 0],
])('with a limit of %d, %j is offered %d', (amount, need, suggested) => {
  expect(getSuggestedLimit(limitOf('LOCAL_TRANSFER', amount), need)).toBe(suggested);
});

// A maximum of 3000 lies below the upper bound of 200,000, so raising the local limit can help.
// When the two are equal, it cannot.
test.each([
  [3000, 'aboveLocalLimit'],
  [200_000, 'tooHigh'],
])('a limit for payees who are not registered that ends at %d says %s', (max, message) => {
  const limit = { ...limitOf('NON_REGISTERED_PAYEE', 500), max, upperBound: 200_000 };
  expect(getTooHighMessage(t, limit)).toContain(message);
});

// All cases are for an MCV customer. The restriction for new customers wins only while the
// questions tag is unset; otherwise the CNID tag comes before the general one. The last name
// includes "restrictions." because the MCV key contains qaNotCompleted as well.
test.each([
  [[true, false, true], 'ntbNinetyDays'],
  [[true, true, true], 'mcv'],
  [[false, true, true], 'restrictions.qaNotCompleted'],
])('the restriction for the tags %j is %s', ([cnid = false, questions = false, isNew = false], name) => {
  const tags = {
    __typename: 'AggregatedLimitTags',
    qaNotCompletedRestrictionCnid: cnid,
    qaNotCompletedRestriction: questions,
    ntbTransferLimitRestriction: isNew,
  } as const;
  expect(getRestrictionMessage(tags, true)?.description).toContain(name);
});

// The first and the last day both count, so a trip that ends or begins today gives 5000. One that
// starts tomorrow or ended yesterday gives the usual 600.
test.each([
  [-1, 0, 5000],
  [0, 2, 5000],
  [1, 2, 600],
  [-2, -1, 600],
])('with a trip’s limit of 5,000 from day %d to day %d, today’s is %d', (start, end, expected) => {
  const [startDate, endDate] = [start, end].map((days) => toHongKongDay(Date.now() + days * 86_400_000));
  const limit = { ...limitOf('ATM_OVERSEAS', 5000), usualAmount: 600 };
  expect(getLimitOfToday({ ...limit, startDate: startDate ?? null, endDate: endDate ?? null })).toBe(expected);
});

// The second case ends before it starts and is still active, since a start that is not in the past
// settles the answer before the end is looked at.
test.each([
  [undefined, 1, false],
  [1, -1, true],
  [-1, undefined, true],
  [-1, 0, true],
  [-1, -1, false],
])('a period from day %s to day %s is active: %s', (start, end, isActive) => {
  // Compared with undefined and not tested for truth, because an offset of 0 means today.
  const day = (offset?: number) => (offset === undefined ? undefined : Date.now() + offset * 86_400_000);
  expect(isPeriodActive(day(start), day(end))).toBe(isActive);
});
