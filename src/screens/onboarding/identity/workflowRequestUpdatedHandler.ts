/*
 * Keeps the stored identity check retry in step with server events, then has the auth routes
 * checked again.
 */
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import type { ServerEventHandler } from '#/core/events/ServerEvent';
import { type Event, WorkflowRequestType } from '#/core/graphql/schema.generated';
import { type IdvRetry, setIdvRetry } from '#/domain/onboarding/onboardingSlice';

declare module '#/core/events/ServerEvent' {
  interface EventPayloads {
    WorkflowRequestUpdatedEvent: IdvRetry & { type: WorkflowRequestType };
  }
}

export const workflowRequestUpdatedHandler: ServerEventHandler<typeof Event.WorkflowRequestUpdatedEvent> =
  ({ payload }) =>
  (dispatch, getState) => {
    // Drops events without a payload, of another type, or for another retry. With no retry stored
    // the ids differ too, so an event can't create one.
    if (payload?.type !== WorkflowRequestType.IdvRetry || payload.id !== getState().onboarding.idvRetry?.id) return;

    // Picks the fields by name, which keeps `type` out of the store.
    const { id, identityVerificationId, rejectionReasons, status, createdAt, updatedAt } = payload;
    dispatch(setIdvRetry({ id, identityVerificationId, rejectionReasons, status, createdAt, updatedAt }));
    // Comes after the store update, so the route check sees the new status.
    dispatch(checkAuthRoutes());
  };
