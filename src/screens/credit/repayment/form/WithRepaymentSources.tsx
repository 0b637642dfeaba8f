import { type ReactNode, useState } from 'react';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { AccountStatus } from '#/core/graphql/schema.generated';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import type { DepositAccount } from '#/domain/accounts/data/useDepositAccounts';
import type {
  CreditAccountStatementFragment,
  RepaidCreditAccountFragment,
  RepaymentRuleFragment,
} from '#/domain/credit/repayment/repayment.generated';
import { useCreditRepaymentDetails } from '#/domain/credit/repayment/useCreditRepaymentDetails';
import { useRecurringRepaymentRules } from '#/domain/credit/repayment/useRecurringRepaymentRules';

export type RepaymentSources = {
  account: RepaidCreditAccountFragment;
  statement: CreditAccountStatementFragment | null | undefined;
  fromAccounts: readonly DepositAccount[];
  activeRules: readonly RepaymentRuleFragment[];
  /** Until the rules are read, nobody can tell whether a new one repeats another. */
  unreadRules?: Pick<QueryStatus, 'isLoading' | 'refetch'>;
};

const Loading = () => (
  <FlowWrapper hasHeader isTransparent leftComponent={BackButtonProps}>
    <CenteredLoadingWheel />
  </FlowWrapper>
);

/** In place of a form that sets up a rule. */
export const UnreadRules = ({ isLoading, refetch }: NonNullable<RepaymentSources['unreadRules']>) =>
  isLoading ? <Loading /> : <FullscreenError withNavbar refetch={refetch} />;

/** Reads afresh what a repayment is decided on. A refresh that fails later leaves the form, and its outcome, in place. */
export function WithRepaymentSources({ children }: { children: (sources: RepaymentSources) => ReactNode }) {
  const details = useCreditRepaymentDetails({ fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' });
  const rules = useRecurringRepaymentRules();
  const { creditAccount, creditAccountStatement } = details;
  const [kept, setKept] = useState<Pick<RepaymentSources, 'account' | 'statement'>>();
  if (creditAccount && (creditAccount !== kept?.account || creditAccountStatement !== kept.statement)) {
    setKept({ account: creditAccount, statement: creditAccountStatement });
  }
  const [firstRead, setFirstRead] = useState(rules);
  const hasAccounts = rules.depositAccounts.length > 0;
  if (hasAccounts && firstRead.depositAccounts.length === 0) setFirstRead(rules);
  const { depositAccounts, originalRules } = hasAccounts ? rules : firstRead;

  if (kept && depositAccounts.length > 0) {
    return children({
      ...kept,
      fromAccounts: depositAccounts.filter(({ status }) => status === AccountStatus.AccountStatusOpen),
      activeRules: originalRules.filter(({ nextRunDate }) => nextRunDate),
      unreadRules: rules.areRulesRead
        ? undefined
        : { isLoading: rules.isRepaymentLoading, refetch: rules.rulesRefetch },
    });
  }
  if (details.isLoading || rules.isRepaymentLoading) return <Loading />;
  return <FullscreenError withNavbar refetch={() => Promise.allSettled([details.refetch(), rules.accountRefetch()])} />;
}
