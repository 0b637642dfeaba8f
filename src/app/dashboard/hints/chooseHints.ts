import { getDateDiff } from '#/components/dates/comparisons';
import type { Day } from '#/components/dates/hongKongTime';
import {
  AccountApplicationStatus,
  LoanOnboardingApplicationStatus,
  RewardSelectionRewardType,
} from '#/core/graphql/schema.generated';
import { getCreditDue } from '#/domain/credit/account/useCreditDue';
import { parseLatestCreditApplication } from '#/domain/credit/creditApplications';
import { LAST_DPD_IN_USE, SHOW_BLOCK_DPD_REMINDER_DAYS } from '#/domain/credit/lendingConstants';
import type { DashboardHintsQuery } from './hints.generated';
import { type InsuredPolicy, STATES_TO_SHOW_BANNER, sortPoliciesByLatest } from './policyInsight';

/** Days after the credit was approved in which the home screen speaks of the loan that came with it. */
const LOAN_ONBOARDING_VISIBILITY_TIME = 14;

type CreditHint = {
  state: 'DUE_SOON' | 'OVERDUE' | 'DELINQUENT' | 'BLOCKED';
  /** What is overdue, or else what is left of the minimum payment. */
  amount: number;
  dueDate?: string;
  /** Until the last day on which a payment keeps the line in use. */
  daysToHold?: number;
};

export type Hints = {
  credit?: CreditHint;
  /** Personal loans, which an account pays and not the credit line. */
  overdueLoans?: readonly { id: string; overdueAmount: number }[];
  policy?: InsuredPolicy;
  hasLockedTransfers?: boolean;
  waitingLoan?: { amount: number };
  /** The application that had opened the account. */
  closedCredit?: string;
  /** Miles were chosen as the welcome reward, and there is no membership to send them to. */
  hasUnlinkedMiles?: boolean;
};

function getCreditHint(
  { creditAccount, creditAccountStatement }: DashboardHintsQuery,
  today: Day,
): CreditHint | undefined {
  if (!creditAccount) return undefined;
  const due = getCreditDue(creditAccount, creditAccountStatement, today);
  // A newer statement asks for more, but this is what keeps the line in use.
  const amount = creditAccount.balances.pastDueBalance.amount;
  if (due.isDPDBlocked) return { state: 'BLOCKED', amount };
  if (due.state === 'OVERDUE') {
    const daysToHold = LAST_DPD_IN_USE - due.daysPastDue;
    return due.daysPastDue >= SHOW_BLOCK_DPD_REMINDER_DAYS
      ? { state: 'DELINQUENT', amount, daysToHold }
      : { state: 'OVERDUE', amount };
  }
  if (due.state !== 'DUE_SOON') return undefined;
  return {
    state: 'DUE_SOON',
    amount: creditAccount.balances.remainingMinimumAmountDue.amount,
    dueDate: creditAccountStatement?.paymentDueDate,
  };
}

type Circumstances = {
  today: Day;
  hasTransferLimits: boolean;
  policies: Parameters<typeof sortPoliciesByLatest>[0];
  /** Whether the notice tray speaks of a loan already. */
  hasLoanNotice: boolean;
  /** The closed account that the customer needs no longer hear of. */
  dismissedClosure: string | null;
};

/**
 * All that the customer has to do, or else the one thing that they may like to know. Where their miles shall go is asked
 * in any case, since the time for that runs out.
 */
export function chooseHints(data: DashboardHintsQuery | undefined, circumstances: Circumstances): Hints {
  const { today, policies, hasTransferLimits, hasLoanNotice, dismissedClosure } = circumstances;
  const overdueLoans = data?.personalLoanAccounts.filter(({ overdueAmount }) => overdueAmount > 0);
  const tasks = {
    credit: data && getCreditHint(data, today),
    overdueLoans: overdueLoans?.length ? overdueLoans : undefined,
    policy: sortPoliciesByLatest(policies).find(({ policyStatus }) => STATES_TO_SHOW_BANNER.includes(policyStatus)),
    hasLockedTransfers: hasTransferLimits && data?.sameNameTransferLimits?.isSameNameTransferRestrictionPending,
  };
  if (!data) return tasks;

  const { creditAccountApplications, refereeRewardSelection } = data.customer;
  const miles = {
    hasUnlinkedMiles: refereeRewardSelection === RewardSelectionRewardType.Zephyr && !data.zephyrMembershipV2,
  };
  if (Object.values(tasks).some(Boolean)) return { ...tasks, ...miles };

  const application = parseLatestCreditApplication(creditAccountApplications);
  if (application?.status === AccountApplicationStatus.Accepted) {
    const loan = data.findLatestLoanOnboardingApplicationV3;
    const days = getDateDiff(today, application.decisionTimestamp ?? today, 'day');
    const isLoanWaiting = loan?.status === LoanOnboardingApplicationStatus.Pending && !hasLoanNotice;
    if (!data.creditAccount && application.id !== dismissedClosure) return { ...miles, closedCredit: application.id };
    if (data.creditAccount && isLoanWaiting && days < LOAN_ONBOARDING_VISIBILITY_TIME) {
      return { ...miles, waitingLoan: { amount: loan.principalAmount } };
    }
  }
  return miles;
}
