import { apolloClient } from '#/core/graphql/apolloClient';
import { introspectionQueryResultData } from '#/core/graphql/possibleTypes.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import {
  GetActivityDocument,
  useGetActivityByOriginalIdQuery,
  useGetActivityQuery,
} from '#/domain/activities/detail/activityDetail.generated';
import type { ActivityRecord } from '#/domain/activities/records/ActivityRecord';
import { ActivityDetailComponent } from './ActivityDetailComponent';

const fragments = GetActivityDocument.definitions.filter(({ kind }) => kind === 'FragmentDefinition');
const RECORD = { fragment: { ...GetActivityDocument, definitions: fragments }, fragmentName: 'ActivityRecord' };

/** A record that a list has read already. The cache knows it by its kind, which a route does not tell. */
function findListed(id: string): ActivityRecord | undefined {
  for (const __typename of introspectionQueryResultData.possibleTypes.Activity) {
    const record = apolloClient.readFragment<ActivityRecord>({
      ...RECORD,
      id: apolloClient.cache.identify({ __typename, id }),
    });
    if (record) return record;
  }
  return undefined;
}

function ActivityDetail({ route }: ScreenProps<'ActivityDetail'>) {
  const { activityId, openShare } = route.params;
  const query = useGetActivityQuery({ variables: { activityId }, fetchPolicy: 'cache-and-network' });
  const { data, isLoading, hasError, refetch } = useQueryState(query, ({ customer }) => customer.activity);
  const activity = data ?? (isLoading ? findListed(activityId) : undefined);

  if (isLoading && !activity) return <FullscreenLoadingWheel withNavbar />;
  if (hasError || !activity) return <FullscreenError withNavbar refetch={refetch} />;
  return <ActivityDetailComponent key={activityId} activity={activity} openShare={openShare} />;
}

function ActivityDetailByOriginalIdScreen({ route }: ScreenProps<'ActivityDetailByOriginalId'>) {
  const { id: originalId, openShare } = route.params;
  const query = useGetActivityByOriginalIdQuery({ variables: { originalId } });
  const { data, isLoading, hasError, refetch } = useQueryState(query, ({ customer }) => customer.activityByOriginalId);

  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError || !data) return <FullscreenError withNavbar refetch={refetch} />;
  return <ActivityDetailComponent key={originalId} activity={data} openShare={openShare} />;
}

export const detailScreens = { ActivityDetail, ActivityDetailByOriginalId: ActivityDetailByOriginalIdScreen };
