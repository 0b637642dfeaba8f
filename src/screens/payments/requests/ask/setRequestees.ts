import type { AppThunk } from '#/core/state/types';
import type { Requestee } from '#/domain/payments/payees/model/Payee';
import { setData } from '#/domain/payments/transfers/paymentsSlice';

export const getRequestees: AppThunk<Requestee[]> = (_, getState) => getState().payments.requestPayment.data.requestees;

/** One person is asked for the whole amount, and several share it with the customer, until the customer says otherwise. */
export const setRequestees =
  (requestees: Requestee[]): AppThunk =>
  (dispatch) => {
    const isOne = requestees.length === 1;
    const wasOne = dispatch(getRequestees).length === 1;
    dispatch(setData('requestees', requestees));
    if (isOne !== wasOne) dispatch(setData('includeMyShare', !isOne));
  };
