import type { QueryStatus } from '#/core/graphql/useQueryState';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';

/** Why a picker has nothing to choose from. */
export function UnreadList({ isLoading, hasError, refetch }: QueryStatus) {
  if (hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
  return isLoading ? <LoadingActivityItemSkeleton /> : null;
}
