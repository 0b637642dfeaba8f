/*
 * Asks the server, not the cache, for the offerings in the statuses of one group.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useInvestmentIposQuery } from '#/domain/investments/ipos/ipos.generated';
import { type IpoStatusGroup, ipoStatusGroupToStatusesMap } from '../ipoStatuses';

export function useIpoList(statusGroup: IpoStatusGroup) {
  const query = useInvestmentIposQuery({
    variables: { input: { statuses: ipoStatusGroupToStatusesMap[statusGroup] } },
    fetchPolicy: 'network-only',
  });
  const { data, ...status } = useQueryState(query, ({ investmentIpos }) => investmentIpos.items);
  // Without data the list is empty, so callers need no null check and tell the cases apart by the
  // status fields.
  return { items: data ?? [], ...status };
}
