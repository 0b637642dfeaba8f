/*
 * Sends two requests about the customer's personal details. The first tells the bank that the
 * details were accessed, is skipped once the customer state records its success, and ends in the
 * log if it fails. The second confirms the details and rejects on failure, so its caller has to
 * handle the error.
 */
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { AppThunk } from '#/core/state/types';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { setPersonalDetailsNotificationSent } from '#/domain/customer/customerSlice';
import { CustomerAppErrorCodes } from '#/domain/customer/profile/CustomerErrors';
import {
  ConfirmPersonalDetailsDocument,
  NotifyCustomerPersonalDetailsAccessedDocument,
} from '#/domain/customer/profile/details.generated';

export const notifyCustomerPersonalDetailsAccessed = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().customer.personalDetailsNotificationSent) return;
  try {
    await apolloClient.mutate({
      mutation: NotifyCustomerPersonalDetailsAccessedDocument,
      context: { affectsNoQuery: true },
    });
    // Set after the request has succeeded, so a failed one leaves the flag as it was and the next
    // call tries again.
    dispatch(setPersonalDetailsNotificationSent(true));
  } catch (error) {
    // Logged and not rethrown: the promise still resolves, and the caller learns nothing of the
    // failure.
    Logger.error(
      error,
      { debugMessage: 'Failed notifyCustomerPersonalDetailsAccessed request.' },
      { squad: Squad.CUSTOMER, journey: Journey.VIEW_PERSONAL_DETAILS },
    );
  }
};

/** Closes a request of the bank that the customer confirm their details. */
export async function sendConfirmation(confirmation: { id: string } | null): Promise<void> {
  // Without an id there is nothing to confirm, so this throws before any request goes out.
  if (!confirmation) throw new AppError(CustomerAppErrorCodes.noPersonalDetailsConfirmationInState);
  const variables = { input: { personalDetailsConfirmationId: confirmation.id } };
  const { data } = await repeatIfUnanswered(() =>
    apolloClient.mutate({ mutation: ConfirmPersonalDetailsDocument, variables }),
  );
  // A mutation can resolve without data, which must not pass for a confirmation.
  if (!data) throw new AppError(GqlErrorCodes.UnknownError, { debugMessage: 'The confirmation returned no data.' });
}
