/*
 * Reads one group's offerings for the module if a customer flag is on, and keeps the first five.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useInvestmentIposQuery } from '#/domain/investments/ipos/ipos.generated';
import { type IpoStatusGroup, ipoStatusGroupToStatusesMap } from '../ipoStatuses';

/**
 * Declaration merging adds the flag's name to the shared interface.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_ipo: true;
  }
}

const MAX_ITEMS = 5;

export function useIpoModuleData(statusGroup: IpoStatusGroup) {
  const isEnabled = useIsCustomerFeatureFlagEnabled('invest_ipo');
  const query = useInvestmentIposQuery({
    variables: { input: { statuses: ipoStatusGroupToStatusesMap[statusGroup] } },
    fetchPolicy: 'network-only',
    skip: !isEnabled,
  });
  const { data, ...status } = useQueryState(query, ({ investmentIpos }) => investmentIpos.items);

  // With the flag off the query is skipped, not left out, because hooks must run on each render.
  // This fixed answer is neither loading nor failed, so the module draws nothing.
  if (!isEnabled) return { items: [], isLoading: false, hasError: false, refetch: async () => undefined };
  return { items: data?.slice(0, MAX_ITEMS) ?? [], ...status };
}
