/*
 * Asks the backend whether the customer may take the insurance product and keeps the answer in the
 * store, where usePostOnboarding reads it when the offer's turn comes.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { setIsInsuranceEnabled } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { BancassuranceCustomerEligibilityDocument } from '#/domain/insurance/insurance.generated';
import { PRODUCT_ID } from '#/domain/insurance/insuranceConstants';
import { logInsuranceWarning } from '#/domain/insurance/logInsuranceWarning';

/** Asks while the success page shows, so that only those who can take the offer ever see it. */
export function prepareInsuranceOffer(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    // Lowered before the request, so that a late or failed answer means no offer and an earlier
    // true does not linger.
    dispatch(setIsInsuranceEnabled(false));
    // A failed query is logged here rather than rejecting the thunk, which its caller does not
    // await.
    const answer = await apolloClient
      .query({
        query: BancassuranceCustomerEligibilityDocument,
        variables: { input: { productId: PRODUCT_ID } },
        fetchPolicy: 'no-cache',
      })
      .catch(logInsuranceWarning);
    if (answer?.data?.bancassuranceCustomerEligibility.isEligible) dispatch(setIsInsuranceEnabled(true));
  };
}
