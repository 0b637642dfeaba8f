import { GQLError } from '#/core/errors/GQLError';
import { loadFeatures } from '#/core/features/registry';
import { apolloClient } from '#/core/graphql/apolloClient';
import { operationCanceled } from '#/core/graphql/links/operationControl';
import { CustomerExtendedStatus, GqlErrorCodes } from '#/core/graphql/schema.generated';
import { setIsAppIncompatible } from '#/core/state/appSlice';
import { setExtendedStatus } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { tellLocale } from '#/domain/customer/setLocale';
import { setOnboardingIdDocumentType, setOnboardingJourneyType } from '#/domain/onboarding/onboardingSlice';
import { initializeCreatedCustomer, initializeSubmittedCustomer } from './applicants';
import { askForLessIfNeeded } from './askForLess';
import { GetCustomerStatusDocument } from './customerStatus.generated';
import { initializeActiveCustomer } from './initializeActiveCustomer';
import { requestActiveCustomer } from './loadActiveCustomer';

const { Created, Submitted, Active, Denied, Closed } = CustomerExtendedStatus;
const KNOWN: readonly CustomerExtendedStatus[] = [Created, Submitted, Active, Denied, Closed];

const isApplicant = (status: CustomerExtendedStatus) => status === Created || status === Submitted;

export const updateCustomerDataAndStatus = (): AppThunk<Promise<void>> => async (dispatch) => {
  // The features first: a logout while they load is then noticed by the query, which it cancels or refuses.
  await loadFeatures();
  const activeCustomer = requestActiveCustomer();
  const { data } = await askForLessIfNeeded(
    (withJourney) =>
      apolloClient.query({
        query: GetCustomerStatusDocument,
        errorPolicy: 'none',
        variables: { withJourney },
        fetchPolicy: 'network-only',
      }),
    (answer) => !isApplicant(answer.data.customer.extendedStatus),
  );
  const { extendedStatus: status, idType, onboardingJourneyType } = data.customer;
  if (!KNOWN.includes(status)) {
    dispatch(setIsAppIncompatible(true));
    throw operationCanceled('The customer has a status that is newer than the app');
  }
  if (isApplicant(status) && !onboardingJourneyType) throw new GQLError(GqlErrorCodes.UnknownError);
  dispatch(setExtendedStatus(status));
  if (onboardingJourneyType) dispatch(setOnboardingJourneyType(onboardingJourneyType));
  dispatch(setOnboardingIdDocumentType(idType));

  // They may have changed the language before they logged in. No login waits for this.
  if (isApplicant(status)) void dispatch(tellLocale({ affectsNoQuery: true }));
  if (status === Created) await dispatch(initializeCreatedCustomer());
  if (status === Submitted) await dispatch(initializeSubmittedCustomer());
  if (status === Active) await dispatch(initializeActiveCustomer(activeCustomer));
};
