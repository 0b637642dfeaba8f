/*
 * Checks three pure rules of personal loans without rendering: how an incoming event decides an
 * application, how ordinals are written and which message an early repayment gets. The tables hold
 * the cases, and each test name is built from its row.
 */
import { Event } from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import { messageTypeOf } from '../account/earlyRepayment/EarlyRepaymentMessage';
import { addOrdinalSuffix } from './addOrdinalSuffix';
import { handleIncomingEvents } from './submission/readDecision';

const ACTIVATED = Event.PersonalLoanAccountActivatedEvent;
const TERMINATED = Event.PersonalLoanApplicationTerminatedEvent;
const UPDATED = Event.PersonalLoanApplicationUpdatedEvent;

// An event decides only if its id, its type name and its reason or status all fit. An application
// in progress leads to VERIFY only when documents are asked for.
test.each([
  [ACTIVATED, { loanId: 'mine' }, true, 'APPROVED'],
  [ACTIVATED, { loanId: 'other' }, true, undefined],
  [ACTIVATED, { loanId: 'mine', __typename: 'SomethingElse' }, true, undefined],
  [TERMINATED, { applicationId: 'mine', reason: 'REJECTED_BY_CREDIT_RISK' }, true, 'REJECTED'],
  [TERMINATED, { applicationId: 'other', reason: 'REJECTED_BY_CREDIT_RISK' }, true, undefined],
  [TERMINATED, { applicationId: 'mine', reason: 'EXPIRED' }, true, undefined],
  [UPDATED, { applicationId: 'mine', status: 'IN_PROGRESS' }, true, 'VERIFY'],
  [UPDATED, { applicationId: 'mine', status: 'IN_PROGRESS' }, false, undefined],
  [UPDATED, { applicationId: 'mine', status: 'SUBMITTED' }, true, undefined],
])('%s with %j, documents %s, decides %s', (payloadType, fields, asksForDocuments, status) => {
  // The row's fields are spread last, so the row with 'SomethingElse' replaces the matching type
  // name.
  const payload = { __typename: `${payloadType}Payload`, ...fields };
  expect(handleIncomingEvents('mine', { payloadType, payload }, asksForDocuments)).toBe(status);
});

// 11, 12, 13 and 111 take 'th' in spite of their last digit, while 21 to 23 follow it.
test('ordinals have a suffix in English only', () => {
  const inEnglish = [0, 1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 111].map((n) => addOrdinalSuffix(n, SupportedLanguages.En));
  expect(inEnglish.join(' ')).toBe('0th 1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 111th');
  expect(addOrdinalSuffix(1, 'zh-Hant')).toBe('1');
});

// A balance equal to the total of 500 is enough; one cent less is not. Eligibility outranks the
// balance.
test.each([
  [true, 500, 'HAS_ENOUGH_BALANCE'],
  [true, 499.99, 'NOT_ENOUGH_BALANCE'],
  [false, 500, 'NOT_ELIGIBLE_FOR_EARLY_REPAYMENT'],
])('early repayment of 500, possible: %s, with %d: %s', (isEligible, availableBalance, type) => {
  const quote = { isEligible, availableBalance, total: 500 } as Parameters<typeof messageTypeOf>[0];
  expect(messageTypeOf(quote)).toBe(type);
});
