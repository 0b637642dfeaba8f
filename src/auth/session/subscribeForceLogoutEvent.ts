import { AppError } from '#/core/errors/AppError';
import { alertCustomer } from '#/core/errors/alertCustomer';
import { UNKNOWN_ERROR_CODE } from '#/core/errors/errorHandler';
import type { ServerEventHandler } from '#/core/events/ServerEvent';
import { Event } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { subscribeNotification, unsubscribeNotification } from '#/core/state/appSlice';
import { tellSessionEnded } from '#/core/state/tellSessionEnded';
import type { AppThunk } from '#/core/state/types';
import { logoutCustomer } from './logoutCustomer';
import { wipeCustomer } from './wipeCustomer';

declare module '#/core/events/ServerEvent' {
  interface EventPayloads {
    ForcedCustomerLogoutEvent: { isUnbind?: boolean; unbindReason?: string | null };
  }
}

const LOG_TAG = { squad: Squad.FEAS, journey: Journey.LOGOUT };

const forceLogoutHandler: ServerEventHandler<typeof Event.ForcedCustomerLogoutEvent> =
  ({ payload }) =>
  (dispatch) => {
    Logger.addBreadcrumb({ category: 'AUTH', message: 'Force Logout Blocked User' });
    if (!payload?.isUnbind) {
      Logger.info('User is forced logout', {}, LOG_TAG);
      dispatch(tellSessionEnded());
      return dispatch(logoutCustomer());
    }

    Logger.info('User is forced unbinded', {}, LOG_TAG);
    // A purchase that waits for approval would keep the alert back, and go with the customer's pages.
    return dispatch(wipeCustomer()).finally(() =>
      alertCustomer(new AppError(payload.unbindReason ?? UNKNOWN_ERROR_CODE)),
    );
  };

export const subscribeForceLogoutEvent = (): AppThunk => (dispatch) => {
  dispatch(subscribeNotification(Event.ForcedCustomerLogoutEvent, forceLogoutHandler));
};

/** Nothing uses it yet. */
export const unsubscribeForceLogoutEvent = (): AppThunk => (dispatch) => {
  dispatch(unsubscribeNotification(Event.ForcedCustomerLogoutEvent, forceLogoutHandler));
};
