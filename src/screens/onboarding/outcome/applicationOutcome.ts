/*
 * Acts on the outcome of an application, whether it comes as a server event or through a direct
 * dispatch of customerStatusChanged. Active and Denied are stored and the routes are checked
 * again; Active also starts listening for the new account and leaves a mark in storage for the
 * success screen. Last of all the customer is loaded anew.
 */
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import type { ServerEventHandler } from '#/core/events/ServerEvent';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CustomerExtendedStatus, Event } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { subscribeNotifications } from '#/core/state/appSlice';
import { setExtendedStatus } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { removeItem, setItem } from '#/core/storage/storage';
import { GetCustomerDocument } from '#/domain/customer/customer.generated';
import { workflowRequestUpdatedHandler } from '../identity/workflowRequestUpdatedHandler';
import { subscribeToPostOnboardingEvents } from './postOnboarding';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    SHOW_ONBOARDING_SUCCESS_SCREEN: true;
  }
}

declare module '#/core/events/ServerEvent' {
  interface EventPayloads {
    CustomerProfileUpdatedEvent: { extendedStatus: CustomerExtendedStatus };
  }
}

const { Active, Denied } = CustomerExtendedStatus;

export const customerStatusChanged =
  (status: CustomerExtendedStatus): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Nothing is awaited between this read and the storing of Active or Denied, so the same
    // outcome reported twice in a row is handled once.
    const known = getState().auth.extendedStatus;
    if (status === known) return;
    Logger.info(
      `Customer extendedStatus changed from ${known} to ${status}`,
      {},
      { squad: Squad.CUSTOMER, journey: Journey.POST_ONBOARDING },
    );
    // Any other status is logged but not stored, so the next report is still compared with the old
    // one.
    if (status !== Active && status !== Denied) return;

    // The applicant moves on before anything that can fail, or they would wait for good.
    dispatch(setExtendedStatus(status));
    if (status === Active) dispatch(subscribeToPostOnboardingEvents());
    dispatch(checkAuthRoutes());

    // The mark is kept in storage and not just in the store, so it outlasts a restart of the app.
    if (status === Active) {
      await removeItem(AsyncStorageKeys.ONBOARDING);
      await setItem(AsyncStorageKeys.SHOW_ONBOARDING_SUCCESS_SCREEN, true);
    }
    // Goes past the cache, which may still hold the customer as they were before the change.
    await apolloClient.query({ query: GetCustomerDocument, fetchPolicy: 'network-only' });
  };

/**
 * An event without a payload leads to no action.
 */
const customerStatusChangedHandler: ServerEventHandler<typeof Event.CustomerProfileUpdatedEvent> = ({ payload }) =>
  payload ? customerStatusChanged(payload.extendedStatus) : undefined;

export const subscribeToApplicationEvents = (): AppThunk => (dispatch) => {
  dispatch(
    subscribeNotifications({
      [Event.CustomerProfileUpdatedEvent]: [customerStatusChangedHandler],
      [Event.WorkflowRequestUpdatedEvent]: [workflowRequestUpdatedHandler],
    }),
  );
};
