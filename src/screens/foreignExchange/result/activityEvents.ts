import type { WaitVerdict } from '#/core/events/appEventTimeoutHandler';
import { apolloClient } from '#/core/graphql/apolloClient';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { GetActivityDocument } from '#/domain/activities/detail/activityDetail.generated';

type ActivityEvent = {
  payload?: { activitiesInfo?: readonly { id: string; originalId: string }[] | null } | null;
};

export async function readActivityStatus(activityId: string) {
  const { data } = await apolloClient.query({
    query: GetActivityDocument,
    variables: { activityId },
    fetchPolicy: 'network-only',
  });
  return data?.customer.activity?.status;
}

/** Ends a wait when the activity of the order `originalId` has completed or failed. */
export const getActivityUpdatedEventHandler =
  (setActivityId: (id: string) => void, setIsPending: (isPending: boolean) => void, originalId: string | undefined) =>
  async ({ payload }: ActivityEvent): Promise<WaitVerdict<ActivityStatus>> => {
    const entry = originalId ? payload?.activitiesInfo?.find((each) => each.originalId === originalId) : undefined;
    if (!entry) return { continueSubscriptionAndIgnoreResult: true };
    setActivityId(entry.id);

    const status = await readActivityStatus(entry.id);
    if (status === ActivityStatus.Completed) setIsPending(false);
    return status === ActivityStatus.Completed || status === ActivityStatus.Failed
      ? { continueSubscriptionAndIgnoreResult: false, result: status }
      : { continueSubscriptionAndIgnoreResult: true };
  };
