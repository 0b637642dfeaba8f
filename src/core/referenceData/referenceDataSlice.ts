/*
 * Keeps the bank's reference lists in the store, with types taken from the query that brings them.
 * Each list has its own action, and the reducer replaces the whole list without merging it with
 * the old one. The contact centre topics have a case of their own, and the other lists share one
 * matcher.
 */
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';
import type { RootState } from '#/core/state/types';
import type { GetReferenceDataQuery } from './referenceData.generated';

type Lists = Omit<GetReferenceDataQuery['referenceData'], '__typename'>;

export type Country = Lists['countries'][number];

/**
 * The topics are stored under another name than the query gives them, which is why the reducer
 * treats them apart.
 */
export type ReferenceDataState = Omit<Lists, 'contactCentreTopics'> & {
  contactCentreTopicList: Lists['contactCentreTopics'];
};

/**
 * Merges the slice into the app-wide state type. This is type only: the reducer still has to be
 * mounted under `referenceData`.
 */
declare module '#/core/state/types' {
  interface RootState {
    referenceData: ReferenceDataState;
  }
}

/**
 * An empty country list also means that nothing is loaded yet, and
 * `useGetReferenceDataFromService` then starts a request.
 */
const initialState: ReferenceDataState = {
  countries: [],
  sanctionCountries: [],
  blockedCountries: [],
  contactCentreTopicList: [],
  occupationSectors: [],
  occupationStatuses: [],
  hongKongDistricts: [],
  chinaProvinces: [],
};

export const setCountries = createAction('REFERENCE_DATA/SET_COUNTRIES', withPayload<Pick<Lists, 'countries'>>);
export const setSanctionCountries = createAction(
  'REFERENCE_DATA/SET_SANCTION_COUNTRIES',
  withPayload<Pick<Lists, 'sanctionCountries'>>,
);
export const setBlockedCountries = createAction(
  'REFERENCE_DATA/SET_BLOCKED_COUNTRIES',
  withPayload<Pick<Lists, 'blockedCountries'>>,
);
export const setContactCentreTopics = createAction(
  'REFERENCE_DATA/SET_CONTACT_CENTRE_TOPICS',
  withPayload<Pick<Lists, 'contactCentreTopics'>>,
);
export const setOccupationSectors = createAction(
  'REFERENCE_DATA/SET_OCCUPATION_SECTORS',
  withPayload<Pick<Lists, 'occupationSectors'>>,
);
export const setOccupationStatuses = createAction(
  'REFERENCE_DATA/SET_OCCUPATION_STATUSES',
  withPayload<Pick<Lists, 'occupationStatuses'>>,
);
export const setHongKongDistricts = createAction(
  'REFERENCE_DATA/SET_HONG_KONG_DISTRICTS',
  withPayload<Pick<Lists, 'hongKongDistricts'>>,
);
export const setChinaProvinces = createAction(
  'REFERENCE_DATA/SET_CHINA_PROVINCES',
  withPayload<Pick<Lists, 'chinaProvinces'>>,
);

/**
 * An action belongs here only if its payload's key is also the key in the state, because the
 * reducer spreads the payload. `setContactCentreTopics` would add a `contactCentreTopics` key and
 * leave `contactCentreTopicList` as it was.
 */
const setsListOfSameName = isAnyOf(
  setCountries,
  setSanctionCountries,
  setBlockedCountries,
  setOccupationSectors,
  setOccupationStatuses,
  setHongKongDistricts,
  setChinaProvinces,
);

export const referenceDataReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setContactCentreTopics, (state, { payload }) => ({
      ...state,
      contactCentreTopicList: payload.contactCentreTopics,
    }))
    .addMatcher(setsListOfSameName, (state, { payload }) => ({ ...state, ...payload })),
);

export const chinaProvincesSelector = (state: RootState) => state.referenceData.chinaProvinces;

/** The input selector for a selector's second argument. */
export const selectArgument = <Argument>(_state: RootState, argument: Argument) => argument;
