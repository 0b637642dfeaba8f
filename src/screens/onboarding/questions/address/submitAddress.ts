import { apolloClient } from '#/core/graphql/apolloClient';
import { AddressType, type OnboardingAddressInput } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';
import { SetOnboardingAddressDocument } from '#/domain/onboarding/answers.generated';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { setStepSkipped } from '#/domain/onboarding/onboardingSlice';
import { returnToFlow, submitAnswer } from '../frame/submitAnswer';
import { lacksTaxResidency } from '../tax/countriesToDeclare';

/**
 * A home that takes the post spares the mailing step. An edit that leaves no mailing address goes on to ask for one, and
 * an address abroad asks for the tax residency there.
 */
export const submitAddress =
  (input: OnboardingAddressInput): AppThunk<Promise<void>> =>
  (dispatch) => {
    const { MAILING_ADDRESS, RESIDENTIAL_ADDRESS } = OnboardingStates;

    async function send() {
      const { data } = await apolloClient.mutate({ mutation: SetOnboardingAddressDocument, variables: { input } });
      dispatch(setStepSkipped(MAILING_ADDRESS, input.addressType === AddressType.ResidentialAndMailing));
      return data?.setOnboardingAddress;
    }

    const step = input.addressType === AddressType.Mailing ? MAILING_ADDRESS : RESIDENTIAL_ADDRESS;
    return dispatch(
      submitAnswer(step, send, (applicant) => {
        if (!applicant?.mailingAddress) return NavigationService.navigateWithParams(Routes.UpdateMailingAddress);
        returnToFlow();
        if (lacksTaxResidency(applicant)) NavigationService.navigateWithParams(Routes.UpdateNationalitiesTaxInfo);
      }),
    );
  };
