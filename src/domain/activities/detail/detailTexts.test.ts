import { AWAITED } from '#/components/infoRow/AWAITED';
import {
  ActivityLoanType,
  ActivityMovement,
  ActivityPaymentTransactionPurpose,
  ActivityStatus,
  LoCEligibility,
} from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { renderHookWithApp } from '#testing/renderWithApp';
import { getActivityStatusText } from '../statuses/activityStatuses';
import { getCardTransactionStatusDescription, getRemitTransferStatusDescription } from '../statuses/transferStatuses';
import { getTransferInfoRow } from './infoRows';
import { getBillPaymentTransactionStatusText, useDepositTransactionStatusDescription } from './statusDescriptions';

/**
 * Turns `payment.field.from` into `from`. Parameters are ignored, so interpolated values cannot be
 * checked through it.
 */
const t: TranslationFunction = (key) => key.split('.').at(-1) ?? '';

/**
 * A plain debit from the main account. Each case below overrides only the fields it is about.
 */
const payment = {
  t,
  accountName: 'Main account',
  account: { __typename: 'MainAccount' },
  mainAccount: { accountNumber: '204815307', branchCode: '001' },
  movement: ActivityMovement.Debit,
  category: 'PeerTransfer',
  counterPartyDisplayName: 'Ann',
  counterPartyIdentifier: { identifierValue: '+852 55500201' },
};
/**
 * The phone number is expected regrouped, from `55500201` to `5550 0201`, on a line of its own
 * under the name.
 */
const ann = 'Ann\n+852 5550 0201';

// The expected objects map label to value, and their key order is the expected row order. In the
// first case `204815307` loses its first four digits to the mask and gains the branch, giving
// `001-****15307`. An undefined `mainAccount` means still loading and yields `AWAITED`, while null
// yields no such row. The cases with an empty `from` show that this row stays even without a
// value.
test.each<[Partial<Parameters<typeof getTransferInfoRow>[0]>, Record<string, string>]>([
  [{ message: 'Lunch' }, { from: 'Main account', ownAccountNumber: '001-****15307', message: 'Lunch', to: ann }],
  [{ mainAccount: undefined }, { from: 'Main account', ownAccountNumber: AWAITED, to: ann }],
  [{ mainAccount: null }, { from: 'Main account', to: ann }],
  [
    { account: null, accountName: undefined },
    { from: '', to: ann },
  ],
  [
    { payeeId: 'ann', counterPartyName: 'CHAN A**', account: null, accountName: '' },
    { from: '', to: 'Ann\nCHAN A**\n+852 5550 0201' },
  ],
  [{ movement: ActivityMovement.Credit }, { from: ann, to: 'Main account' }],
  [
    { message: 'Lunch', purpose: ActivityPaymentTransactionPurpose.PaymentRequest, mainAccount: null },
    { from: 'Main account', theirMessage: 'Lunch', to: ann },
  ],
  [
    { message: 'Lunch', purpose: ActivityPaymentTransactionPurpose.PaymentRequest, movement: ActivityMovement.Credit },
    { from: ann, yourMessage: 'Lunch', to: 'Main account' },
  ],
  [
    { counterPartyDisplayName: 'Harbour Bank', counterPartyIdentifier: null, counterPartyBankName: 'Harbour Bank' },
    { from: 'Main account', ownAccountNumber: '001-****15307', to: 'Harbour Bank' },
  ],
  [
    { account: { __typename: 'CreditAccount' }, category: 'LoanRepayment' },
    { from: 'accountName', to: ann },
  ],
])('the rows of a transfer with %j', (changes, rows) => {
  // Reduced to pairs and compared as a list, so a row that is extra, missing or out of order fails
  // the case.
  expect(getTransferInfoRow({ ...payment, ...changes }).map(({ label, value }) => [label, value])).toEqual(
    Object.entries(rows),
  );
});

// Eligibility matters only once the payment is completed: `Used` then reads as a split payment and
// `Eligible` as an ordinary one. The failed case keeps its plain status text.
test.each([
  [ActivityStatus.Completed, LoCEligibility.Used, 'splitCardPayment'],
  [ActivityStatus.Completed, LoCEligibility.Eligible, 'sent'],
  [ActivityStatus.Failed, LoCEligibility.Pending, 'failed'],
])('a %s balance transfer that is %s reads "%s"', (status, eligibility, text) => {
  expect(t(getBillPaymentTransactionStatusText(status, ActivityLoanType.BalanceTransfer, eligibility))).toBe(text);
});

// Only the first code is expected in the text: the `$` would reject a trailing `ERR_2` in the
// first case. Without codes the sentence ends at its full stop, with nothing appended.
test.each([
  [ActivityStatus.Failed, ['ERR_DEP_TRANS_001', 'ERR_2'], /enough money.*\n\nError code: ERR_DEP_TRANS_001$/],
  [ActivityStatus.Failed, ['ERR_2'], /couldn’t move.*\n\nError code: ERR_2$/],
  [ActivityStatus.Completed, [], /between your accounts\.$/],
])('an own transfer that is %s with %j', async (status, codes, text) => {
  const { result } = await renderHookWithApp(() => useDepositTransactionStatusDescription(status, codes));
  expect(result.current).toMatch(text);
});

// Works because the last part of each key is the status in lower case.
test.each(['REFUNDED', 'COMPLETED', 'CANCELLED'])('money sent abroad that was %s reads so', (status) => {
  expect(t(getRemitTransferStatusDescription(status))).toBe(status.toLowerCase());
});

// The mock keeps `Logger.warn` from running for real. `calls[0]` belongs to the card transaction
// lookup, which runs first, so the order of the two lookups matters here.
test('a status without a text is logged, and falls back', () => {
  const warn = jest.spyOn(Logger, 'warn').mockImplementation();
  expect(getCardTransactionStatusDescription('FAILED')).toBeUndefined();
  expect(getActivityStatusText(undefined)).toBe('common.notApplicable');
  expect(warn.mock.calls[0]).toEqual([
    'Missing translation in getCardTransactionStatusDescription FAILED',
    {},
    { squad: 'PFM', journey: 'SHARED' },
  ]);
});
