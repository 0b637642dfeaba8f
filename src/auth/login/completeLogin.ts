import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { recordLogin } from '#/auth/session/marketingIdentity';
import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import type { AppThunk } from '#/core/state/types';
import { updateCustomerDataAndStatus } from './initialize/updateCustomerDataAndStatus';

/**
 * From stored tokens to the customer's first screen. False when maintenance or a forced update stands in the way, which
 * the caller has asked about.
 */
export const completeLogin =
  (blockCheck: Promise<boolean>): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { customerId } = getState().auth;
    if (!customerId) throw new AppError(AuthAppErrorCodes.noCustomerIdOnLogin);

    const isBlocked = await blockCheck;
    if (!isBlocked) await dispatch(updateCustomerDataAndStatus());
    recordLogin(customerId);

    // A session kept behind the blocking screen would later open the app with its mandatory tasks unchecked.
    if (isBlocked) await dispatch(logoutCustomer());
    else dispatch(checkAuthRoutes());
    return !isBlocked;
  };
