/*
 * Turns server events into the outcome of one transfer. An event only points to an activity,
 * matched by the request id in originalId; the handler then reads that activity and answers with a
 * result once it is completed or failed, and otherwise asks to keep waiting. It also records its
 * progress in the wait object that the caller passes in.
 */
import type { ServerEvent } from '#/core/events/ServerEvent';
import { apolloClient } from '#/core/graphql/apolloClient';
import { ActivityStatus, Event } from '#/core/graphql/schema.generated';
import { GetActivityDocument } from '#/domain/activities/detail/activityDetail.generated';

/**
 * Merges the payload into the shared interface, which is what gives event.payload its type after
 * the guard below.
 */
declare module '#/core/events/ServerEvent' {
  interface EventPayloads {
    ActivityUpdatedEvent: { activitiesInfo?: { id: string; originalId: string }[] };
  }
}

type TransferWait = { activityId?: string; isPending: boolean };

type Answer = {
  continueSubscriptionAndIgnoreResult: boolean;
  result?: { status: ActivityStatus; errorCodes?: readonly string[] };
};

const KEEP_WAITING: Answer = { continueSubscriptionAndIgnoreResult: true };

const isActivityEvent = (event: ServerEvent): event is ServerEvent<'ActivityUpdatedEvent'> =>
  event.payloadType === Event.ActivityUpdatedEvent;

/** Recognises the end of a transfer among the events, by its request id. */
export const getActivityUpdatedEventHandler =
  (wait: TransferWait, requestId: string | undefined) =>
  async (event: ServerEvent): Promise<Answer> => {
    // Without a request id nothing can match, so every event leads to further waiting.
    const entries = requestId && isActivityEvent(event) ? event.payload?.activitiesInfo : undefined;
    const activityId = entries?.find(({ originalId }) => originalId === requestId)?.id;
    if (!activityId) return KEEP_WAITING;
    // Stored before the read, so the id is known even when the read fails or the activity is still
    // under way.
    wait.activityId = activityId;

    // A cached copy could still hold the status from before the event.
    const { data } = await apolloClient.query({
      query: GetActivityDocument,
      variables: { activityId },
      fetchPolicy: 'network-only',
    });
    const activity = data?.customer.activity;
    if (activity?.status !== ActivityStatus.Completed && activity?.status !== ActivityStatus.Failed)
      return KEEP_WAITING;

    wait.isPending = false;
    // Error codes are read from this one activity type only; a failure of another type gives a
    // result without codes.
    const hasCodes =
      activity.status === ActivityStatus.Failed && activity.__typename === 'ActivityInternalTransferTransaction';
    return {
      continueSubscriptionAndIgnoreResult: false,
      result: { status: activity.status, errorCodes: hasCodes ? activity.errorCodes : undefined },
    };
  };
