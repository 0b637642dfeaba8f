/*
 * Joins the customer's recurring repayments with the deposit accounts that pay for them and
 * returns list rows. Both queries keep their own error and refetch, while their loading flags are
 * merged into one. Rows are built from whatever has arrived, so they can exist before either query
 * is done.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useDepositAccounts } from '#/screens/accounts/data/useDepositAccounts';
import { prepareRules } from '#/screens/payments/rules/prepareRules';
import { useRecurringRepaymentsQuery } from './repayment.generated';

/** Newest first, as rows of the rule list. */
export function useRecurringRepaymentRules() {
  const rules = useQueryState(useRecurringRepaymentsQuery(), (data) => data.recurringRepayments);
  const { customer, ...accounts } = useDepositAccounts();
  const sources = customer ? [customer.mainAccount, ...customer.subAccounts] : [];
  // The spread makes a copy, because sort works in place and would reorder the query's own array.
  // With b before a, '2024-05-01' lands above '2024-03-01'. fromAccount stays undefined until the
  // accounts are there, or when no id matches.
  const rows = [...(rules.data ?? [])]
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt))
    .map((rule) => ({ id: rule.id, rule, fromAccount: sources.find(({ id }) => id === rule.fromAccount) }));

  return {
    savingRules: prepareRules(rows, 'CreditPaymentRule'),
    isRepaymentLoading: rules.isLoading || accounts.isLoading,
    rulesError: rules.hasError,
    accountsError: accounts.hasError,
    rulesRefetch: rules.refetch,
    accountRefetch: accounts.refetch,
  };
}
