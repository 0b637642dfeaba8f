/*
 * Fetches the bank's reference lists with one query and hands each to the slice by an action of
 * its own. The promise rejects when the query fails or brings no lists. In both cases nothing has
 * been dispatched, so the lists already in the store stay as they were.
 */
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { AppThunk } from '#/core/state/types';
import { GetReferenceDataDocument } from './referenceData.generated';
import {
  setBlockedCountries,
  setChinaProvinces,
  setContactCentreTopics,
  setCountries,
  setHongKongDistricts,
  setOccupationSectors,
  setOccupationStatuses,
  setSanctionCountries,
} from './referenceDataSlice';

export const getReferenceDataFromService = (): AppThunk<Promise<void>> => async (dispatch) => {
  // The slice is where the lists are kept; a second copy in the cache would serve nobody.
  const { data } = await apolloClient.query({
    query: GetReferenceDataDocument,
    fetchPolicy: 'no-cache',
    context: { allowRequestWithoutAuth: true },
  });
  const lists = data?.referenceData;
  if (!lists) throw new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage: 'No reference data' });

  // `useGetReferenceDataFromService` takes a non-empty country list as the sign that the lists are
  // loaded. No await stands between the dispatches, so the others follow in the same turn.
  dispatch(setCountries({ countries: lists.countries }));
  dispatch(setSanctionCountries({ sanctionCountries: lists.sanctionCountries }));
  dispatch(setBlockedCountries({ blockedCountries: lists.blockedCountries }));
  dispatch(setContactCentreTopics({ contactCentreTopics: lists.contactCentreTopics }));
  dispatch(setOccupationSectors({ occupationSectors: lists.occupationSectors }));
  dispatch(setOccupationStatuses({ occupationStatuses: lists.occupationStatuses }));
  dispatch(setHongKongDistricts({ hongKongDistricts: lists.hongKongDistricts }));
  dispatch(setChinaProvinces({ chinaProvinces: lists.chinaProvinces }));
};
