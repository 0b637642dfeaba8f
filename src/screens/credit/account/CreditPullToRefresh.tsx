import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { useRefetchQueries } from '#/core/graphql/useRefetchQueries';
import { PullToRefresh, type PullToRefreshProps } from '#/designKit/pullToRefresh/PullToRefresh';
import { useCreditRepaymentDetails } from '#/domain/credit/repayment/useCreditRepaymentDetails';

/** Reads again all that is on screen, and says so when what the customer owes could not be read. */
export function CreditPullToRefresh(props: Pick<PullToRefreshProps, 'backgroundColor' | 'children'>) {
  const { refetch } = useCreditRepaymentDetails();
  const { refetchQueries } = useRefetchQueries();
  return <PullToRefresh {...props} {...usePullToRefresh([refetch, refetchQueries])} />;
}
