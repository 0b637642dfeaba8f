/*
 * Lists a customer's loans from the aggregated query, either the pending and active ones in two
 * titled groups or the closed ones in a single group. Records are mapped to one common shape, and
 * LoanRows draws the rows as well as the loading, error and empty states.
 */
import './texts';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDummyBottomPadding } from '#/components/hooks/useDummyBottomPadding';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoanAccountStatus } from '#/domain/credit/lendingTypes';
import { aggregatedCustomerLoanQueryMappings } from './LoanAccount';
import { LoanAccountAggregatedSummary } from './LoanAccountAggregatedSummary';
import { LoanRows } from './LoanRows';
import { useAggregatedCustomerLoansQuery } from './loanAccounts.generated';
import { mapLoanAccount, mapLoanAccountFromPersonalLoanApplicationResponse } from './mapLoanAccount';
import { useOpenPersonalLoanApplications } from './useOpenPersonalLoanApplications';

/**
 * Runs the query with the variables of one group. The mapper returns null for a record that
 * belongs in no list, and flatMap with an empty array drops it. Until there is an answer, loans is
 * empty.
 */
function useLoanGroup(group: LoanAccountStatus) {
  const { data = [], ...status } = useQueryState(
    useAggregatedCustomerLoansQuery({ variables: aggregatedCustomerLoanQueryMappings[group] }),
    (answer) => answer.aggregatedCustomerLoans.flatMap((record) => mapLoanAccount(record) ?? []),
  );
  return { loans: data, ...status };
}

function OpenLoans({ footer }: { footer: ReactNode }) {
  const t = useTranslation();
  const pending = useLoanGroup(LoanAccountStatus.Pending);
  const active = useLoanGroup(LoanAccountStatus.Active);
  // Pending personal loans are absent from the aggregated query's Pending variables, so they are
  // taken from the open applications and put before the pending loans on the card.
  const { applications, ...personal } = useOpenPersonalLoanApplications();
  const groups = [
    {
      title: t('lending.loanAccountList.group.Pending'),
      data: [...applications.map(mapLoanAccountFromPersonalLoanApplicationResponse), ...pending.loans],
    },
    { title: t('lending.loanAccountList.group.Active'), data: active.loans },
  ];
  // The three statuses are combined into one, so the list is treated as a whole instead of group
  // by group.
  return (
    <LoanRows
      groups={groups}
      status={combineQueries(pending, personal, active)}
      isClosed={false}
      header={<LoanAccountAggregatedSummary />}
      footer={footer}
    />
  );
}

/**
 * One group without a title, and no summary, as nothing is left to repay each month.
 */
function ClosedLoans({ footer }: { footer: ReactNode }) {
  const { loans, ...status } = useLoanGroup(LoanAccountStatus.Closed);
  return <LoanRows groups={[{ data: loans }]} status={status} isClosed footer={footer} />;
}

/**
 * The choice is made between two components rather than inside one, so each runs only the queries
 * it needs and the hook order stays fixed.
 */
export function LoanAccountList({ type }: { type: 'PENDING_AND_ACTIVE' | 'CLOSED' }) {
  // The hook runs before the branch, so it is called for both types.
  const footer = <View style={{ height: useDummyBottomPadding() }} />;
  return type === 'CLOSED' ? <ClosedLoans footer={footer} /> : <OpenLoans footer={footer} />;
}
