/*
 * Queries the corporate actions with a valid status and hands the lists one object with the rows,
 * the loading state and the rest of the query state.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { VALID_VOLUNTARY_CORPORATE_ACTION_STATUSES } from '../corporateActionStatuses';
import { useCorporateActionsQuery } from '../corporateActions.generated';

/** All that the customer has a part in, the next to expire first. */
export function useCorporateActions() {
  // `cache-and-network` gives what the cache holds at once and still asks the server. The spread
  // makes a fresh array for the variables.
  const query = useCorporateActionsQuery({
    variables: { statuses: [...VALID_VOLUNTARY_CORPORATE_ACTION_STATUSES] },
    fetchPolicy: 'cache-and-network',
  });
  const { data, isLoading, ...status } = useQueryState(query, ({ corporateActions }) => corporateActions);
  useRefetchOnReturn(status.refetch);
  // With cached rows on hand a running request doesn't count as loading. Before the first answer
  // `data` is missing, and the rows fall back to an empty array that callers can filter.
  return { ...status, corporateActions: data ?? [], isLoading: isLoading && !data };
}
