import { useQueryState } from '#/core/graphql/useQueryState';
import { getSortedAccounts } from '#/domain/accounts/data/getSortedAccounts';
import { type DepositAccount, useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { type RepaymentRuleFragment, useRecurringRepaymentsQuery } from './repayment.generated';

export type RepaymentRuleRow = {
  id: string;
  rule: RepaymentRuleFragment;
  /** Missing when the account that paid is gone. */
  fromAccount?: DepositAccount;
};

export function useRecurringRepaymentRules(skip = false) {
  const rules = useQueryState(
    useRecurringRepaymentsQuery({ fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first', skip }),
    (data) => data.recurringRepayments,
  );
  const { customer, ...accounts } = useDepositAccounts();
  const depositAccounts = customer ? getSortedAccounts(customer) : [];
  const originalRules = (customer && rules.data) || [];

  return {
    depositAccounts,
    originalRules,
    recurringRepayments: originalRules.map(
      (rule): RepaymentRuleRow => ({
        id: rule.id,
        rule,
        fromAccount: depositAccounts.find(({ id }) => id === rule.fromAccount),
      }),
    ),
    areRulesRead: rules.data !== undefined,
    isRepaymentLoading: rules.isLoading || accounts.isLoading,
    rulesError: rules.hasError,
    accountsError: accounts.hasError,
    rulesRefetch: rules.refetch,
    accountRefetch: accounts.refetch,
  };
}
