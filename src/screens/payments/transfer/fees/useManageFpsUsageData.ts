import { useQueryState } from '#/core/graphql/useQueryState';
import { useGetCreditAccountFpsUsageAndStatusQuery } from '#/domain/credit/credit.generated';

/** The credit account's FPS allowance and fee. They follow the bank when money moves or a fee is refused. */
export function useManageFpsUsageData({ triggerQuery }: { triggerQuery: boolean }) {
  const query = useGetCreditAccountFpsUsageAndStatusQuery({
    skip: !triggerQuery,
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
  });
  const { data, isLoading, error, refetch } = useQueryState(query, ({ creditAccount }) => creditAccount);

  return {
    fpsUsageAndStatus: data?.fpsUsageAndStatus,
    fpsTransferFee: data?.fpsTransferFee,
    usageAndStatusLoading: isLoading,
    usageAndStatusError: error,
    usageAndStatusRefetch: refetch,
  };
}
