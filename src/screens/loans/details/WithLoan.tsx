import { type ReactNode, useState } from 'react';
import { useQueryState } from '#/core/graphql/useQueryState';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { type LoanRecordFragment, useLoanDetailsQuery } from './loanDetails.generated';

export type Loan = LoanRecordFragment;

export function WithLoan({ locId, children }: { locId: string; children: (loan: Loan) => ReactNode }) {
  const { data, isLoading, refetch } = useQueryState(
    useLoanDetailsQuery({ variables: { locId }, fetchPolicy: 'cache-and-network', nextFetchPolicy: 'cache-first' }),
    (answer) => answer.loanDetails,
  );
  // A repayment may be under way on the page, so a failed refresh must not take it down.
  const [latest, setLatest] = useState(data);
  if (data && data !== latest) setLatest(data);

  if (latest?.id === locId) return children(latest);
  return isLoading || data ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
}
