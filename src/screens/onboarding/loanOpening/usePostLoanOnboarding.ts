/*
 * Turns the credit status, the account data and the loan estimate into one payload whose type
 * tells the page what to show. An accepted credit gives 'approved' with account and loan together,
 * a rejected one gives 'declined' with the account alone, and any other status ends in 'verify' or
 * 'pending'. While the credit is pending the base data is read again by polling, and a new status
 * changes the payload on the next render.
 */
import { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useTypedSelector } from '#/core/state/hooks';
import { usePostOnboardingBase } from '../success/usePostOnboardingBase';

const DECISION_POLL = 10_000;

type Done = { onPressDone: () => void };
export type OpenedAccount = Done & { accountNumber: string; cardNumber: string; isMetalCard: boolean };
export type WantedLoan = Done & { loanAmount: number; loanTenor: number };
export type Approved = OpenedAccount & WantedLoan & { creditLimit: number; isCardReady: boolean };

export type PostLoanOnboardingPayload =
  | ({ type: 'approved' } & Approved)
  | ({ type: 'declined' } & OpenedAccount)
  | ({ type: 'verify' } & OpenedAccount)
  | ({ type: 'pending' } & WantedLoan);

export function usePostLoanOnboarding(): { payload: PostLoanOnboardingPayload } {
  const basics = usePostOnboardingBase();
  const estimate = useTypedSelector(({ app }) => app.loanOnboardingEstimatedCalculatorValues);
  const { accountNumber, cardNumber, isMetalCard, onPressDone, creditStatus } = basics;
  // The decision may come while the customer is still looking.
  usePollWhileShown(basics.readAgain, DECISION_POLL, { skip: !basics.isCreditPending });

  const account = { accountNumber, cardNumber, isMetalCard, onPressDone };
  // Without an estimate in the store both values are 0, so the payload still carries numbers.
  const loan = { loanAmount: estimate?.amount ?? 0, loanTenor: estimate?.tenor ?? 0, onPressDone };

  if (creditStatus === AccountApplicationStatus.Accepted) {
    // The higher limit wins: 5000 now and 20000 after card activation gives 20000, and a missing
    // second limit counts as 0.
    const creditLimit = Math.max(basics.creditLimit, basics.creditLimitAfterCardActivation ?? 0);
    return {
      payload: { type: 'approved', ...account, ...loan, creditLimit, isCardReady: Boolean(basics.mainCardNumber) },
    };
  }
  if (creditStatus === AccountApplicationStatus.Rejected) return { payload: { type: 'declined', ...account } };
  return {
    payload: basics.isCreditApplicationInVerify ? { type: 'verify', ...account } : { type: 'pending', ...loan },
  };
}
