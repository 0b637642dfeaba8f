import { forgetAnswers } from '#/core/graphql/knownAnswers';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { AppThunk } from '#/core/state/types';
import type { ServerEvent } from './ServerEvent';

/** Calls every handler that is registered for the event. One that fails stops none of the others. */
export const deliverEvent =
  (event: ServerEvent): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    forgetAnswers();
    const handlers = getState().app.notificationSubscriptions[event.payloadType] ?? [];
    await Promise.all(
      handlers.map(async (handler) => {
        try {
          const answer = handler(event);
          await (typeof answer === 'function' ? dispatch(answer) : answer);
        } catch (error) {
          Logger.error(error, { payloadType: event.payloadType }, { squad: Squad.FEAS, journey: Journey.SHARED });
        }
      }),
    );
  };
