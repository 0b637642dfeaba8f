import { useEffect, useEffectEvent, useState } from 'react';
import { appEventTimeoutHandler } from '#/core/events/appEventTimeoutHandler';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { ActivityStatus, Event } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { Logger } from '#/core/log/Logger';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useTypedDispatch } from '#/core/state/hooks';
import { settleOnceSeen } from '#/core/submission/unsettledRequests';
import { FX_LOG_TAGS } from '#/domain/fx/fxLogTags';
import { getActivityUpdatedEventHandler, readActivityStatus } from './activityEvents';
import type { ExchangeResult } from './describeResult';

const EVENT_WAIT = 120_000;
const POLL_INTERVAL = 10_000;

/** Follows an order until the bank has decided. Asking makes up for an event that came early, or never. */
export function usePendingExchange(result: ExchangeResult) {
  const dispatch = useTypedDispatch();
  const isShown = useIsShown();
  const [activityId, setActivityId] = useState(result.activityId);
  const [isPending, setIsPending] = useState(result.isPending);
  const [hasFailed, setHasFailed] = useState(false);
  const { orderUUID, requestId, isPending: wasPending } = result;

  async function read() {
    const status = activityId && (await readActivityStatus(activityId));
    if (status === ActivityStatus.Completed) setIsPending(false);
    if (status === ActivityStatus.Failed) setHasFailed(true);
  }
  const readOnce = useEffectEvent(read);

  useEffect(() => {
    if (!wasPending) return;
    const handler = getActivityUpdatedEventHandler(setActivityId, setIsPending, orderUUID);
    const log = (error: unknown) => Logger.warn(error, {}, FX_LOG_TAGS);
    dispatch(appEventTimeoutHandler({ eventType: Event.ActivityUpdatedEvent, handler, threshold: EVENT_WAIT })).then(
      (status) => status === ActivityStatus.Failed && setHasFailed(true),
      log,
    );
    readOnce().catch(log);
  }, [wasPending, orderUUID, dispatch]);

  usePollWhileShown(read, POLL_INTERVAL, { skip: !isPending || hasFailed });

  const isDecided = wasPending && (!isPending || hasFailed);
  useEffect(() => {
    if (isDecided) void refetchActivitiesAndBalances();
  }, [isDecided]);

  // Here the customer sees the outcome, after which the same exchange once more is a new one.
  useEffect(() => {
    if (isDecided && isShown && requestId) dispatch(settleOnceSeen(requestId));
  }, [isDecided, isShown, requestId, dispatch]);

  return { activityId, isPending, hasFailed };
}
