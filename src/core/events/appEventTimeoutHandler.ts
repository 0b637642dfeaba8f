import type { Event } from '#/core/graphql/schema.generated';
import { subscribeNotification, unsubscribeNotification } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import type { ServerEvent } from './ServerEvent';

export type WaitVerdict<Result> = { continueSubscriptionAndIgnoreResult: boolean; result?: Result };

type Wait<Type extends Event, Result> = {
  eventType: Type;
  handler: (event: ServerEvent<Type>) => WaitVerdict<Result> | Promise<WaitVerdict<Result>>;
  /** Milliseconds. */
  threshold: number;
};

/**
 * Waits for the event that `handler` accepts, and resolves with nothing when the time runs out first.
 * Dispatch it before sending the request: the event can arrive ahead of the answer.
 */
export const appEventTimeoutHandler =
  <Type extends Event, Result>({
    eventType,
    handler,
    threshold,
  }: Wait<Type, Result>): AppThunk<Promise<Result | undefined>> =>
  (dispatch) => {
    let stopWaiting: () => void;

    return new Promise<Result | undefined>((resolve, reject) => {
      async function onEvent(event: ServerEvent<Type>) {
        try {
          const { continueSubscriptionAndIgnoreResult, result } = await handler(event);
          if (!continueSubscriptionAndIgnoreResult) resolve(result);
        } catch (error) {
          reject(error);
        }
      }

      dispatch(subscribeNotification(eventType, onEvent));
      const timer = setTimeout(() => resolve(undefined), threshold);
      stopWaiting = () => {
        clearTimeout(timer);
        dispatch(unsubscribeNotification(eventType, onEvent));
      };
    }).finally(() => stopWaiting());
  };
