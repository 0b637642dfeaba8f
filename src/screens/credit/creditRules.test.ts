import {
  AmountType,
  DocumentSubType,
  DocumentType,
  RecurringRepaymentFrequency,
  StartDateType,
} from '#/core/graphql/schema.generated';
import { getPayOptions, getRepaymentFigures } from '#/domain/credit/repayment/repaymentFigures';
import { countActiveRules } from '#/domain/payments/rules/repayment/countActiveRules';
import { getBarWidths } from './account/CreditProgressBar';
import { generateReasons, groupByDocumentType } from './apply/useCreditApplicationHistory';
import { CreditClosureErrorCodes as Codes, getErrorMessage } from './closure/closureErrors';
import { useCalculateGradientColor as mix } from './home/useCalculateGradientColor';
import { successOf } from './repayment/form/repaymentSuccess';
import { useRecurringRepaymentsValidation as validate } from './repayment/useRecurringRepaymentsValidation';

const { Once, Monthly } = RecurringRepaymentFrequency;
const t = (key: string) => key.split('.').at(-1) ?? '';

test.each([
  [2000, 0, 8000, { credit: 20, loan: 20 }],
  [3000, 1000, -500, { credit: 75, loan: 100 }],
  [0, 0, 0, { credit: 0, loan: 0 }],
])('the bar for %d spent, %d of loans and %d available', (creditUsed, loanLeft, availableToSpend, widths) => {
  expect(getBarWidths({ creditUsed, loanLeft, availableToSpend })).toEqual(widths);
});

test.each([
  ['black', 'white', 50, '#808080'],
  ['white', 'black', 50, '#808080'],
  ['black', 'white', 4, '#0a0a0a'],
  ['white', 'black', -20, '#ffffff'],
] as const)('from %s to %s, %d per cent', (first, second, percentage, color) => {
  expect(mix({ black: '#000000', white: '#FFFFFF' }, percentage, { first, second })).toBe(color);
});

test.each([
  [[Codes.outstandingBalanceNot0, Codes.fraudInvestigation], 'ERR_pendingIssues'],
  [[Codes.nonZeroLoc, Codes.outstandingBalanceNot0], 'ERR_outstandingBalance'],
  [[Codes.nonZeroLoc], 'ERR_outstandingLocBalance'],
  [[Codes.loanAppliedFor, Codes.interestNotCovered], 'ERR_loanAppliedFor'],
  [['NEW_CODE'], 'description'],
])('the obstacle that %j names', (codes, text) => {
  expect(getErrorMessage(codes, t)).toBe(text);
});

test.each([
  [
    { statement: 900, minimum: 100, pastDue: 0 },
    { statementBalance: 900, minimumPayment: 100 },
    ['STATEMENT_BALANCE', 'MINIMUM_PAYMENT', 'OUTSTANDING_BALANCE', 'A_SPECIFIC_AMOUNT'],
  ],
  [
    { statement: 200, minimum: 0, pastDue: 250 },
    { statementBalance: 250, minimumPayment: 250 },
    ['STATEMENT_BALANCE', 'OUTSTANDING_BALANCE', 'A_SPECIFIC_AMOUNT'],
  ],
])('of %j is due: %j, with the choices %j', ({ statement, minimum, pastDue }, due, options) => {
  const balances = {
    remainingStatementBalance: { amount: statement },
    remainingMinimumAmountDue: { amount: minimum },
    pastDueBalance: { amount: pastDue },
    outstandingBalance: { amount: 1000 },
    repaidSinceStatement: { amount: 0 },
  };
  const account = { balances } as Parameters<typeof getRepaymentFigures>[0];
  expect(getRepaymentFigures(account)).toMatchObject(due);
  expect(getPayOptions(account)).toEqual(options);
});

describe('a duplicate rule', () => {
  const rule = {
    id: 'rule',
    fromAccount: 'main',
    toAccount: 'credit',
    amountType: AmountType.CustomAmount,
    amount: 500,
    frequency: Monthly,
    startDateType: StartDateType.SpecificDate,
    startDate: '2027-03-10T10:00:00Z',
  };
  const onDueDate = { amountType: AmountType.MinimumAmountDue, startDateType: StartDateType.PaymentDueDate };

  test.each([
    ['on the same Hong Kong day', {}, { startDate: '2027-03-09T16:00:00Z' }, true],
    ['on the next Hong Kong day', {}, { startDate: '2027-03-10T16:00:00Z' }, false],
    [
      'on the next day of one that has run',
      { startDate: '2026-12-10T10:00:00Z', nextRunDate: rule.startDate },
      {},
      true,
    ],
    ['for another amount', {}, { amount: 500.01 }, false],
    ['from another account', {}, { fromAccount: 'goal' }, false],
    ['while it is edited', {}, { id: 'rule' }, false],
    ['for a figure on the due date', onDueDate, { ...onDueDate, amount: 1, startDate: '2027-04-01T00:00:00Z' }, true],
  ])('%s', (_, stored, typed, isDuplicated) => {
    expect(validate([{ ...rule, ...stored }], { ...rule, id: undefined, ...typed }, true)).toEqual({ isDuplicated });
  });
});

test('only a one-off rule whose time has passed is no longer active', () => {
  const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
  const rules = [
    { frequency: Once, startDate: inHours(-1) },
    { frequency: Once, startDate: inHours(1) },
    { frequency: Monthly, startDate: inHours(-1000) },
  ];
  expect([countActiveRules(rules), countActiveRules(undefined)]).toEqual([2, 0]);
});

test('reasons are gathered by document, which a failed virus check names by its kind of paper', () => {
  const income = {
    __typename: 'CreditApplicationDocument',
    documentType: DocumentType.IncomeProof,
    documentSubType: DocumentSubType.Payslip,
  } as const;
  const documents = [
    { ...income, reuploadReason: 'UNCLEAR', comments: null },
    { ...income, reuploadReason: 'NEW_REASON', comments: 'Page two' },
    { ...income, reuploadReason: null, comments: null },
  ];
  const reasons = (type: string) => groupByDocumentType(generateReasons({ type, documents }, t));
  expect(reasons('REUPLOAD_PENDING')).toEqual([{ documentType: 'incomeProof', reason: ['unclear', 'Page two', ''] }]);
  expect(reasons('AV_SCAN_FAILED')[0]?.documentType).toBe('payslip');
});

test.each([
  ['TODAY', false, 'TRANSFER_SUCCESS', 'TODAY'],
  ['TODAY', true, 'SCHEDULE_REPAYMENT_SUCCESS', 'A_SPECIFIC_DATE'],
  ['A_SPECIFIC_DATE', false, 'TRANSFER_SUCCESS', 'TODAY'],
  ['PAYMENT_DUE_DATE', true, 'SCHEDULE_REPAYMENT_SUCCESS', 'PAYMENT_DUE_DATE'],
] as const)('a repayment for %s that is still to run (%s) is told as %s', (chosen, isToRun, type, shown) => {
  const startDate = '2027-03-10T10:00:00Z';
  const createdAt = '2027-03-09T10:00:00Z';
  const order = { whenCondition: { type: chosen, date: '2027-03-09T16:00:00Z', title: '' } };
  expect(successOf(order, { id: 'rule', startDate, createdAt, nextRunDate: isToRun ? startDate : null })).toMatchObject(
    {
      type,
      draft: { whenCondition: { type: shown, date: startDate } },
    },
  );
});

test.each([
  ['before 6 pm', '2027-03-10T09:00:00Z', '2027-03-10T10:00:00Z', false],
  ['after 6 pm, when it runs at once', '2027-03-10T10:30:00Z', '2027-03-10T10:30:00.020Z', true],
  ['last month, and found again', '2027-03-10T10:30:00Z', '2027-04-10T10:00:00Z', false],
])('a rule from today that was set up %s tells its next repayment', (_, createdAt, nextRunDate, runsNow) => {
  const order = { whenCondition: { type: 'TODAY', date: createdAt, title: '' } } as const;
  const told = successOf(order, { id: 'rule', startDate: createdAt, createdAt, nextRunDate });
  expect(told).toMatchObject({ runsNow, draft: { whenCondition: { date: nextRunDate } } });
});
