/*
 * Sends the customer's confirmation of their details and, once that succeeds, clears the pending
 * request and returns to the dashboard. A failure is logged and shown to the customer.
 */
import { alertCustomer } from '#/core/errors/alertCustomer';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';
import { setIsLoadingApi, setPersonalDetailsConfirmationDormancyAccount } from '#/domain/customer/customerSlice';
import { personalDetailsDormancyAccountSelector } from '#/domain/customer/selectors';
import { sendConfirmation } from '#/screens/settings/profile/details/detailsActions';

/** After a failure the request stays open, and the customer can confirm again. */
export const confirmPersonalDetails =
  (runInFront: (work: () => void) => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(setIsLoadingApi(true));
    try {
      // The details are read from the store at the moment of sending, so this must come before the
      // request is set to null.
      await sendConfirmation(personalDetailsDormancyAccountSelector(getState()));
      dispatch(setPersonalDetailsConfirmationDormancyAccount(null));
      // Reached after a successful send, so a failure leaves the customer on the page.
      runInFront(() => NavigationService.popTo(Routes.Dashboard));
    } catch (error) {
      Logger.error(
        error,
        { debugMessage: 'Failed ConfirmPersonalDetailsMutation.' },
        { squad: Squad.CUSTOMER, journey: Journey.UPDATE_CUSTOMER_PERSONAL_DETAILS },
      );
      // The account stays closed to the customer until this has worked.
      alertCustomer(error);
    } finally {
      // Runs after success and failure alike; otherwise the button would keep loading after an
      // error and block another try.
      dispatch(setIsLoadingApi(false));
    }
  };
