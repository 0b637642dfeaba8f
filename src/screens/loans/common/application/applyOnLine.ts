/*
 * Builds the submission of a loan from whatever mutation the caller brings, adding the lookup, the
 * verdict and the patience. After sending, an accepted loan is read by its own id; if the answer
 * was lost, the request id has to do. Both ways lead through the same verdict.
 */
import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Event, LoanStatusV2 } from '#/core/graphql/schema.generated';
import { done, over, processing, type Submission } from '#/core/submission/Submission';
import {
  type AppliedLoanFragment,
  GetAppliedLoanDocument,
  LoanOfRequestDocument,
} from '#/domain/loans/application/application.generated';
import { isLoanOver, PATIENCE } from './applyForLoan';

/**
 * What differs between such loans: their naming, the fields that tell two orders apart, extra
 * events and the call itself.
 */
export type LoanMutation<Order> = Pick<Submission<Order, AppliedLoanFragment>, 'name' | 'tellsApart' | 'events'> & {
  mutate(order: Order, requestId: string): Promise<{ data?: { loan: AppliedLoanFragment } | null }>;
};

const fetchPolicy = 'no-cache';

async function fetchLocApplicationWithLocId(locId: string) {
  const { data } = await apolloClient.query({ query: GetAppliedLoanDocument, variables: { locId }, fetchPolicy });
  return data?.loanDetails;
}

async function fetchLoanOfRequest(requestId: string) {
  const { data } = await apolloClient.query({ query: LoanOfRequestDocument, variables: { requestId }, fetchPolicy });
  return data?.loanOfRequest;
}

function verdictOf(loan: AppliedLoanFragment | null | undefined) {
  if (!loan) return undefined;
  if (isLoanOver(loan)) return over();
  // Any status but Submitted ends the wait, so a loan under verification or even a rejected one is
  // done, and the caller must look at its status.
  return loan.statusV2 === LoanStatusV2.Submitted ? processing(loan) : done(loan);
}

/** A split or a balance transfer. An event is only a reason to read this loan, so another loan's decides nothing. */
export const applyOnLine = <Order>({
  mutate,
  events = [],
  ...naming
}: LoanMutation<Order>): Submission<Order, AppliedLoanFragment> => ({
  ...naming,
  title: 'order.loan',
  // A mutation that answers without data gives undefined, not a failure.
  send: async (order, requestId) => verdictOf((await mutate(order, requestId)).data?.loan),
  find: async ({ requestId, accepted }) =>
    verdictOf(await (accepted ? fetchLocApplicationWithLocId(accepted.id) : fetchLoanOfRequest(requestId))),
  events: [...events, Event.LoanUnderVerificationEvent],
  patience: PATIENCE,
});
