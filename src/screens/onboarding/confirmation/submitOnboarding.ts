import '#/domain/orders/texts';
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CustomerExtendedStatus, type SubmitOnboardingInput } from '#/core/graphql/schema.generated';
import { LocalNotificationId, LocalNotificationService } from '#/core/localNotifications/LocalNotificationService';
import { setExtendedStatus } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { done, type Submission } from '#/core/submission/Submission';
import { setSubmittedAt } from '#/domain/onboarding/onboardingSlice';
import { subscribeToApplicationEvents } from '../outcome/applicationOutcome';
import {
  GetApplicationStatusDocument,
  OnboardingAdditionalQuestionsDocument,
  SubmitOnboardingDocument,
} from './confirmation.generated';

export type Application = Omit<SubmitOnboardingInput, 'requestId'>;
type Receipt = { extendedStatus: CustomerExtendedStatus; submittedAt: string | null };

const verdictOf = (customer: Receipt | undefined) => (customer?.submittedAt ? done(customer) : undefined);

export const submitOnboarding: Submission<Application, Receipt> = {
  name: 'SubmitOnboarding',
  // An applicant has one application.
  title: 'order.application',
  tellsApart: { reviewedVersion: false, position: false, answers: false, creditTermsVersion: false },
  isDoneOnce: true,
  async send(application, requestId) {
    const variables = { input: { ...application, requestId } };
    return verdictOf(
      (await apolloClient.mutate({ mutation: SubmitOnboardingDocument, variables })).data?.submitOnboarding,
    );
  },
  async find() {
    const { data } = await apolloClient.query({
      query: GetApplicationStatusDocument,
      fetchPolicy: 'network-only',
      errorPolicy: 'none',
    });
    return verdictOf(data.customer);
  },
};

export const checkOnboardingAdditionalQuestions = async () =>
  (
    await apolloClient.query({
      query: OnboardingAdditionalQuestionsDocument,
      fetchPolicy: 'no-cache',
      errorPolicy: 'none',
    })
  ).data.onboardingAdditionalQuestions;

/** The waiting page comes first. It asks for the status itself, which also finds a decision that is already made. */
export const followSubmittedApplication =
  ({ submittedAt }: Receipt): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setExtendedStatus(CustomerExtendedStatus.Submitted));
    dispatch(setSubmittedAt(submittedAt));
    dispatch(subscribeToApplicationEvents());
    dispatch(checkAuthRoutes());

    await LocalNotificationService.cancel(LocalNotificationId.RESUME_ONBOARDING_NOTIFICATION);
    // The account may be opened while the app is closed.
    await setItem(AsyncStorageKeys.SHOW_ONBOARDING_SUCCESS_SCREEN, true);
  };
