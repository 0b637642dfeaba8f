/*
 * Sends a customer's tax residencies, and a place of birth when one is given, to the bank as a
 * staged change, then puts the staged profile into the customer slice. The two mutations run one
 * after the other, because the second needs the profile id that the first returns. A refused tax
 * number ends as state and `false`, while other failures are thrown on to the caller.
 */
import type { TaxInfoRecord } from '#/components/taxResidency/taxInfo';
import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { AppThunk } from '#/core/state/types';
import { setCurrentStagingProfile, setInvalidTaxIdForCountry, setIsLoadingApi } from '#/domain/customer/customerSlice';
import { CustomerAppErrorCodes, CustomerErrorCodes } from '#/domain/customer/profile/CustomerErrors';
import { refusedCountryOf } from '../refusedCountryOf';
import { UpdateCustomerPlaceOfBirthDocument, UpdateCustomerTaxInfoDocument } from './tax.generated';

type TaxChange = {
  taxInfos: TaxInfoRecord[];
  placeOfBirth?: string;
  stagingProfileId?: string;
  /** Of the details with which the form was opened. */
  reviewedVersion?: string;
};

async function updateCustomerTaxInfos({ stagingProfileId, taxInfos, reviewedVersion }: TaxChange) {
  const { data } = await apolloClient.mutate({
    mutation: UpdateCustomerTaxInfoDocument,
    variables: { input: { stagingProfileId, taxInfos }, reviewedVersion },
    fetchPolicy: 'no-cache',
  });
  if (!data) throw new AppError(CustomerAppErrorCodes.noStagingProfileFromMutation);
  return data.updateCustomerTaxInfo;
}

export async function updatePlaceOfBirthMutation(input: { placeOfBirth: string; stagingProfileId: string }) {
  const { data } = await apolloClient.mutate({
    mutation: UpdateCustomerPlaceOfBirthDocument,
    variables: { input },
    fetchPolicy: 'no-cache',
  });
  if (!data) {
    throw new AppError(CustomerAppErrorCodes.noStagingProfileFromMutation, {
      debugMessage: 'Request to update customer place of birth failed, no staging profile returned.',
    });
  }
  return data.updateCustomerPlaceOfBirth;
}

/** False when the bank refuses a tax number: the slice then names its country. */
export const stageTaxInfo =
  (change: TaxChange): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // Forgets the country of an earlier refusal, so that a new attempt doesn't start with the old
    // error on show.
    dispatch(setInvalidTaxIdForCountry(null));
    dispatch(setIsLoadingApi(true));
    try {
      const profile = await updateCustomerTaxInfos(change);
      // An empty string counts as no place of birth. The id comes from the answer above, since the
      // one in `change` is optional.
      if (change.placeOfBirth)
        await updatePlaceOfBirthMutation({ placeOfBirth: change.placeOfBirth, stagingProfileId: profile.id });
      // Reached only when no mutation has thrown, so a failed place of birth leaves the slice's
      // profile as it was.
      dispatch(setCurrentStagingProfile(profile));
      return true;
    } catch (error) {
      // The refusal code alone isn't enough: without a country to name, `country` is falsy and the
      // error is rethrown.
      const country = ErrorService.getErrorCode(error) === CustomerErrorCodes.invalidTaxId && refusedCountryOf(error);
      if (!country) throw error;
      dispatch(setInvalidTaxIdForCountry(country));
      return false;
    } finally {
      dispatch(setIsLoadingApi(false));
    }
  };
