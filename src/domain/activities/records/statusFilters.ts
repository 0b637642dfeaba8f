import { ActivityStatus } from '#/core/graphql/schema.generated';

/** Activities that wait for somebody to act. */
export const STANDARD_FILTER_ACTIONABLE_STATUSES: ActivityStatus[] = [
  ActivityStatus.ToBePaid,
  ActivityStatus.Requested,
  ActivityStatus.OpenOrder,
];

export const STANDARD_FILTER_STATUSES = Object.values(ActivityStatus).filter(
  (status) => !STANDARD_FILTER_ACTIONABLE_STATUSES.includes(status),
);
