/*
 * Creates an application once the terms are accepted and puts the applicant on their first step. A
 * customer is enrolled unless state already holds one for the same journey and document. Then the
 * accepted versions, the account type and the loan go to the server in turn, and only after that
 * does the onboarding state change. A loading flag in the store spans the whole run and turns away
 * a second press.
 */
import { AuthenticatorName } from '#/auth/authenticator/constants';
import { DaonService } from '#/auth/authenticator/DaonService';
import { IAMService } from '#/auth/identity/IAMService';
import { deviceContextSelector } from '#/auth/session/deviceContextSelector';
import { isLinkedToOther } from '#/auth/session/isLinkedToOther';
import { prepareAndSetPreregistrationToken } from '#/auth/session/prepareAndSetPreregistrationToken';
import { waitForSafetySteps } from '#/auth/session/safetySteps';
import { unlessLoggedOut } from '#/auth/session/unlessLoggedOut';
import { updateAuthStateAfterAuthentication } from '#/auth/session/updateAuthStateAfterAuthentication';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { TmxErrorCodes } from '#/core/deviceRisk/TmxErrorCodes';
import { AppError } from '#/core/errors/AppError';
import { CustomerExtendedStatus, OnboardingJourneyType } from '#/core/graphql/schema.generated';
import type { RouteParams } from '#/core/navigation/routes';
import { setCustomerId, setExtendedStatus } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { getOnboardingJourneyConfig } from '#/domain/onboarding/journeys';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import {
  setIsLoadingApi,
  setOnboardingIdDocumentType,
  setOnboardingJourneyType,
  setOnboardingState,
} from '#/domain/onboarding/onboardingSlice';
import { restart } from '#/platform/restart/restart';
import { getInitialState } from './getInitialState';
import { createNewCustomer, setAcceptedTermsAndPrivacyVersion, setAccountType, setLoan } from './onboardingService';

/**
 * Taken from the route so that the terms page can pass its parameters on unchanged.
 */
type Journey = RouteParams['SignupTnCScreen'];
type Versions = { terms: string; privacy: string };

/**
 * Makes the customer and binds this phone to them. The phone remembers them only from the passcode on: without one
 * they could never log in again.
 */
const enrolApplicant =
  ({ journeyType, idDocumentType }: Journey): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(waitForSafetySteps());
    await dispatch(performTmxProfiling());
    // Read after the profiling, so that what it left in state is included. Without a session id
    // the run stops before a customer is made.
    const device = deviceContextSelector(getState());
    if (!device.tmxSessionId) throw new AppError(TmxErrorCodes.Generic, { debugMessage: 'No valid tmx session id' });
    await dispatch(prepareAndSetPreregistrationToken(device.tmxSessionId));

    const customerId = await createNewCustomer(journeyType, idDocumentType, false);
    // Handed over as a function, so unlessLoggedOut starts the enrolment itself. The second
    // argument returns the tokens as they are.
    const enrol = () =>
      IAMService.onOnboardingSilentAuthentication(
        { ...device, customerId },
        AuthenticatorName.SILENT,
        DaonService.getAdosServerDataFromListener,
      );
    const tokens = await dispatch(unlessLoggedOut(enrol, (issued) => issued));
    // Customer, journey and document enter state only when the enrolment has succeeded. If it
    // fails, the customer id stays null and the next try makes a new customer.
    dispatch(setCustomerId(customerId));
    dispatch(updateAuthStateAfterAuthentication(tokens));
    dispatch(setOnboardingJourneyType(journeyType));
    dispatch(setOnboardingIdDocumentType(idDocumentType));
  };

/** False while an earlier press still runs. A second try goes on with the customer that the first has made. */
export const createApplication =
  (journey: Journey, { terms, privacy }: Versions): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { auth, onboarding, app } = getState();
    const { journeyType, idDocumentType, creditConsent } = journey;
    // No await stands between this test and setting the flag, so two quick presses cannot both get
    // through.
    if (onboarding.isLoadingApi) return false;

    dispatch(setIsLoadingApi(true));
    try {
      // Must come before the enrolment: a phone linked to someone else restarts the app and no
      // customer is made.
      if (await dispatch(isLinkedToOther)) {
        restart();
        return false;
      }
      // All three must fit. After a Default journey with a Hong Kong card, a retry with the same
      // choices keeps the customer, but a switch to Loan enrols a new one.
      const isEnrolled =
        auth.customerId && onboarding.journeyType === journeyType && onboarding.idDocumentType === idDocumentType;
      if (!isEnrolled) {
        // Clears the customer of the other choice first, so a failure further on cannot leave that
        // id in state.
        dispatch(setCustomerId(null));
        await dispatch(enrolApplicant(journey));
      }
      await setAcceptedTermsAndPrivacyVersion(terms, privacy);

      const firstStep = getInitialState(true, idDocumentType, getOnboardingJourneyConfig(journeyType, idDocumentType));
      // If the flow opens with the account type step, nothing is sent here. Otherwise the type
      // follows the credit consent given with the product.
      if (firstStep !== OnboardingStates.ACCOUNT_TYPE) await setAccountType(creditConsent);
      // False for other journeys and null without an estimate, and either one skips the call.
      const loan = journeyType === OnboardingJourneyType.Loan && app.loanOnboardingEstimatedCalculatorValues;
      if (loan) await setLoan(loan);

      dispatch(setExtendedStatus(CustomerExtendedStatus.Created));
      // Set last, since the first step should be stored only when the server calls before it have
      // gone through.
      dispatch(setOnboardingState(firstStep, []));
      return true;
    } finally {
      // Runs after errors and early returns as well. A flag left on would make every later press
      // return false.
      dispatch(setIsLoadingApi(false));
    }
  };
