/*
 * Checks the rules behind balance transfers, refusals and top-ups as plain functions, without
 * rendering a screen. The amount checks share `limitsWith`, which fixes the limits and varies the
 * fee rate and what was spent today. The later tests cover the choice of a bill, the history and
 * direction of steps, the ending that a refusal leads to, and the order of the top-up steps.
 */
import type { BillPayeeFragment } from '#/domain/bills/billRecords.generated';
import type { BillMerchant, EPSCOMerchantBill } from '#/domain/bills/merchants/merchantTerms';
import { checkAmount, type TransferLimits } from './balanceTransfer/amount/amountChecks';
import { chooseBill } from './balanceTransfer/transferChoices';
import { endingOfRefusal } from './common/application/loanEndings';
import { LoanOnCardErrorCodes } from './common/errors/loanErrorCodes';
import { getDirection, historyAfter } from './common/state/balanceTransferSteps';
import { firstStepOf, nextStepOf, previousStepOf } from './topUp/topUpSteps';

/**
 * The loan's maximum of 20,000 lies below the available credit of 20,400, so the two limits can be
 * told apart. Of the daily limits, 50,000 is the current one and 60,000 the highest.
 */
const limitsWith = (feeRate: number, spent: number): TransferLimits => ({
  daily: { dailyLimit: 50_000, spent, maxLimit: 60_000 },
  loan: {
    __typename: 'BalanceTransferLimits',
    minAmount: 1_000,
    maxAmount: 20_000,
    availableCredit: 20_400,
    feeRate,
    holidayMonths: 0,
    tenors: [3],
    firstInstalmentDate: '',
    rejectionCodes: [],
  },
});

// With a fee of 0.025, 19,902.44 plus 497.56 comes to exactly 20,400, and one cent more goes over.
// With 45,000 spent, 5,000 is left today and 15,000 up to the highest limit, hence the two daily
// codes. With 30,000 spent, the 20,000 left equals the loan's maximum, and the credit limit is
// reported instead. With 49,500 spent, the 500 left is below the minimum of 1,000, which is an
// error even before an amount is entered.
test.each([
  [999.99, 0, 0, 'LOAN_LIMIT'],
  [1_000, 0, 0, undefined],
  [20_000, 0, 0, undefined],
  [20_000.01, 0, 0, 'LOAN_LIMIT'],
  [20_400.01, 0, 0, 'CREDIT_LIMIT'],
  [30_000.01, 0, 0, 'CREDIT_LIMIT'],
  [19_902.44, 0.025, 0, undefined],
  [19_902.45, 0.025, 0, 'LOAN_LIMIT_WITH_FEE'],
  [5_000, 0, 45_000, undefined],
  [5_000.01, 0, 45_000, 'DAILY_LIMIT_REMAINING'],
  [15_000.01, 0, 45_000, 'DAILY_LIMIT_MAXIMUM'],
  [20_400.01, 0, 35_000, 'DAILY_LIMIT_REMAINING'],
  [20_400.01, 0, 30_000, 'CREDIT_LIMIT'],
  [500, 0, 49_500, 'DAILY_LIMIT_REMAINING'],
  [undefined, 0, 49_000, undefined],
  [undefined, 0, 49_500, 'DAILY_LIMIT_REMAINING'],
])('a transfer of %p at a fee of %d, with %d spent today: %s', (amount, feeRate, spent, errorCode) => {
  // These bounds are wider than the loan's on both sides, so no row expects an error about the
  // other party.
  const bill = { minAmount: 100, maxAmount: 30_000 };
  expect(checkAmount(amount, bill, limitsWith(feeRate, spent))?.errorCode).toBe(errorCode);
});

// The amount breaks the credit limit of 20,400, yet the text names 20,000, because the loan's own
// maximum is lower. `\s` also matches a no-break space.
test('a transfer over the available credit names the most that can be transferred', () => {
  expect(checkAmount(30_000.01, undefined, limitsWith(0, 0))?.interpolate.limit).toMatch(/^20,000\sHKD$/);
});

test.each([
  [1_999.99, 'OTHER_PARTY_MINIMUM'],
  [15_000.01, 'OTHER_PARTY_MAXIMUM'],
  [50_000, 'OTHER_PARTY_MAXIMUM'],
])('a transfer of %d to a merchant with tighter bounds than the loan: %s', (amount, errorCode) => {
  // 1,999.99 would pass the loan's minimum of 1,000, and 15,000.01 its maximum of 20,000, so the
  // merchant's bounds decide. 50,000 breaks both maximums, and the merchant's is the one reported.
  const bill = { minAmount: 2_000, maxAmount: 15_000 };
  expect(checkAmount(amount, bill, limitsWith(0, 0))?.errorCode).toBe(errorCode);
});

test('a saved bill brings its number and type, and a merchant starts without a number', () => {
  const bill = (typeCode: string): EPSCOMerchantBill => ({
    __typename: 'EpscoBill',
    typeCode,
    typeDescription: null,
    accountDescription: null,
    minAmount: null,
    maxAmount: null,
    isCreditCardSupported: true,
    creditFeeRate: 0,
  });
  const merchantOf = (...bills: EPSCOMerchantBill[]): BillMerchant => ({
    __typename: 'BillMerchant',
    merchantNo: '1',
    merchantName: { __typename: 'EpscoText', en: 'Tax', zh: '稅' },
    categoryCode: '1',
    kivCategoryCode: 'Others',
    merchantLogoId: null,
    bills,
  });
  // Two types of bill, so that the merchant alone doesn't settle which one is meant.
  const merchant = merchantOf(bill('01'), bill('02'));
  const payee: BillPayeeFragment = {
    __typename: 'BillPayee',
    id: 'saved',
    nickname: 'Mine',
    billAccount: '123456',
    merchantNo: '1',
    billTypeCode: '02',
    merchant,
    bill: bill('02'),
  };

  expect(chooseBill([merchant], merchant, payee)).toMatchObject({
    next: 'AMOUNT',
    chosen: { billAccount: '123456', bill: { typeCode: '02' } },
  });
  // The same saved bill gives no choice when the list of merchants is empty.
  expect(chooseBill([], merchant, payee)).toBeUndefined();
  // Without a saved bill, two types leave a question to ask, and the account number starts empty.
  expect(chooseBill([], merchant, undefined)).toEqual({ next: 'CHOOSE_BILL', chosen: { merchant, billAccount: '' } });
  // A single type is chosen without asking.
  expect(chooseBill([], merchantOf(bill('01')), undefined)).toMatchObject({
    next: 'AMOUNT',
    chosen: { bill: bill('01') },
  });
});

test('a move onto an earlier step forgets what came after it', () => {
  // The arguments are the history, the step being left and the step being entered. Going on to a
  // new step adds the one left behind.
  expect(historyAfter(['A', 'B'], 'C', 'D')).toEqual(['A', 'B', 'C']);
  // Going back to `B` drops `B` too, as it is now the current step and no longer part of the past.
  expect(historyAfter(['A', 'B'], 'C', 'B')).toEqual(['A']);
});

// Going back from `AMOUNT` to `CHOOSE_BILL` slides right, and so does staying on a step. Leaving
// `ERROR` for `AMOUNT` slides left, like a move forward.
test.each([
  ['SUCCESS', 'ERROR', 'LEFT'],
  ['ERROR', 'AMOUNT', 'LEFT'],
  ['AMOUNT', 'CHOOSE_BILL', 'RIGHT'],
  ['AMOUNT', 'AMOUNT', 'RIGHT'],
] as const)('from %s to %s slides %s', (from, to, direction) => expect(getDirection(from, to)).toBe(direction));

// The same code ends the flow as an obstacle when it comes with a reason, and has no such status
// without one. A code that isn't known ends in `UNKNOWN_ERROR`.
test.each([
  [LoanOnCardErrorCodes.CashLoanFeatureNotAvailable, 'OBSTACLE', ['DEBT_RELIEF']],
  [LoanOnCardErrorCodes.CashLoanFeatureNotAvailable, undefined, []],
  [LoanOnCardErrorCodes.MaxAmmountOfActiveLoansPerDayReached, undefined, []],
  [LoanOnCardErrorCodes.PriceChanged, undefined, []],
  [LoanOnCardErrorCodes.NotAgreed, undefined, []],
  ['ERR_NEW', 'UNKNOWN_ERROR', []],
])('the refusal %s ends the flow with %s', (errorCode, status, reasons) => {
  // An undefined status passes both for no ending at all and for an ending without a status.
  expect(endingOfRefusal({ errorCode, additionalData: { reasons } })?.status).toBe(status);
});

test('no way through a top-up passes the debts or the job by', () => {
  const all = { needsDebts: true, needsEmployment: true };
  // A taken offer doesn't excuse the customer from declaring debts. Once those aren't needed, it
  // starts at the employment details, past the introduction and the calculator.
  expect(firstStepOf(all, { isTaken: true })).toBe('SECURED_DEBT');
  expect(firstStepOf({ ...all, needsDebts: false }, { isTaken: true })).toBe('EMPLOYMENT_DETAILS');
  expect(nextStepOf('SECURED_DEBT', all)).toBe('INTRO');
  expect(previousStepOf('SECURED_DEBT', all)).toBeUndefined();
  // The way back isn't the way forward reversed: `INTRO` follows the debts, but going back from
  // the calculator passes over it.
  expect(previousStepOf('CALCULATOR', all)).toBe('SECURED_DEBT');
  expect(previousStepOf('TOP_UP_SUMMARY', all)).toBe('EMPLOYMENT_DETAILS');
  expect(previousStepOf('TOP_UP_SUMMARY', { ...all, needsEmployment: false })).toBe('CALCULATOR');
});
