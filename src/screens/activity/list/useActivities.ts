import type { ActivityFilter } from '#/core/graphql/schema.generated';
import { useActivitiesQuery } from '#/screens/activity/records/activities.generated';

export type ActivityListFilter = ActivityFilter;

type Options = { filter: ActivityListFilter | undefined; maxCount: number; skip?: boolean };

/** The newest records that pass the filter. */
export function useActivities({ filter, maxCount, skip }: Options) {
  return useActivitiesQuery({ variables: { filter, first: maxCount }, skip });
}
