/*
 * Sends the origin and tax answers through two mutations and then moves the user on. Two thunks
 * each serve one onboarding step and advance the state machine; the third sends both sets of
 * answers and goes back to the previous screen. Each runs inside runStep, and the requests are
 * awaited in turn, so a rejected one stops whatever follows it.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { startInFront } from '#/core/navigation/startInFront';
import type { AppThunk } from '#/core/state/types';
import {
  SetOnboardingBirthplaceNationalitiesUsPersonDocument,
  SetOnboardingTaxInfoDocument,
} from '#/domain/onboarding/answers.generated';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { moveToNextStateWithoutSideEffects } from '#/domain/onboarding/stateMachine';
import { runStep } from '../../flow/runStep';
import type { TaxResidency } from './useTaxForm';

type Origin = { countryOfBirth: string; placeOfBirth?: string; nationalities: string[]; isUsPerson: boolean };
type NationalitiesTaxInfo = Origin & { taxInfo: readonly TaxResidency[] };

const sendOrigin = ({ countryOfBirth, placeOfBirth, nationalities, isUsPerson }: Origin) =>
  apolloClient.mutate({
    mutation: SetOnboardingBirthplaceNationalitiesUsPersonDocument,
    variables: { input: { birthplace: { countryOfBirth, placeOfBirth }, nationalities, isUsCitizen: isUsPerson } },
  });

/** A tax number makes the reason for having none untrue. */
const toTaxRecord = ({ country, taxId, reason }: TaxResidency) => {
  // Trims a number but keeps null and undefined apart: ' A1 ' becomes 'A1', while null stays null.
  const number = taxId?.trim() ?? taxId;
  // A number of blanks only is '' by now, so the reason is kept for it. Naming the fields also
  // leaves the row's key, which serves the form alone, out of the request.
  return { country, taxId: number, reason: number ? undefined : reason?.trim() };
};

const sendTaxInfo = (list: readonly TaxResidency[]) =>
  apolloClient.mutate({
    mutation: SetOnboardingTaxInfoDocument,
    variables: { input: { taxInfo: list.map(toTaxRecord) } },
  });

export const submitCountryOfBirthNationalitiesUsPerson =
  (countryOfBirth: string, nationalities: string[], isUsCitizen: boolean): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      runStep([OnboardingStates.BIRTHPLACE_NATIONALITIES], async () => {
        await sendOrigin({ countryOfBirth, nationalities, isUsPerson: isUsCitizen });
        dispatch(moveToNextStateWithoutSideEffects());
      }),
    );

/** The place of birth belongs to the answers of the step before, which are sent again only for its sake. */
export const submitTaxInfo =
  (form: NationalitiesTaxInfo): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(
      runStep([OnboardingStates.TAX_INFO], async () => {
        // Without a place of birth the earlier answers stay untouched. If the tax request then
        // fails, the place has already been sent, and a retry sends it again.
        if (form.placeOfBirth) await sendOrigin(form);
        await sendTaxInfo(form.taxInfo);
        dispatch(moveToNextStateWithoutSideEffects());
      }),
    );

/**
 * Names every onboarding state where the others name one, and leaves the state machine where it
 * is.
 */
export const submitNationalitiesTaxInfo = (form: NationalitiesTaxInfo): AppThunk<Promise<void>> =>
  runStep(Object.values(OnboardingStates), async () => {
    // Obtained before the first request, and used only after both have succeeded.
    const runInFront = startInFront();
    await sendOrigin(form);
    await sendTaxInfo(form.taxInfo);
    runInFront(NavigationService.goBack);
  });
