/*
 * Holds the customer's home insurance answers in the store. Setters carry one field each, and the
 * reducer merges most of them straight into the state. The start date has its own case because the
 * end date is worked out from it. A reset puts back the initial state.
 */
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Day } from '#/components/dates/hongKongTime';
import { lastDayOfYearFrom } from '#/components/dates/lastDayOfYearFrom';
import { withPayload } from '#/core/state/actionHelpers';
import type { BuildingType, HomeInsuranceAddress, OccupancyType, SaleableFloorArea } from './homeAnswers';

export type HomeInsuranceState = {
  occupancyType: OccupancyType | null;
  saleableFloorArea: SaleableFloorArea | null;
  plan: 'H1' | 'H2' | 'H3' | null;
  startDate: Day | null;
  /** Follows from `startDate`. */
  endDate: Day | null;
  buildingType: BuildingType | null;
  homeInsuredAddress: HomeInsuranceAddress | null;
  useSameAddress: boolean;
  correspondenceAddress: HomeInsuranceAddress | null;
};

/**
 * Adds this slice to the shared `RootState` type, so that typed selectors know `homeInsurance`.
 */
declare module '#/core/state/types' {
  interface RootState {
    homeInsurance: HomeInsuranceState;
  }
}

export const homeInsuranceInitialState: HomeInsuranceState = {
  occupancyType: null,
  saleableFloorArea: null,
  plan: null,
  startDate: null,
  endDate: null,
  buildingType: null,
  homeInsuredAddress: null,
  useSameAddress: true,
  correspondenceAddress: null,
};

/**
 * Builds a setter whose payload is an object with just the named field, as in `setPlan({ plan:
 * 'H2' })`. The field name has to match the state, since the reducer spreads the payload.
 */
const answer = <Field extends keyof HomeInsuranceState>(type: string) =>
  createAction(`HOME_INSURANCE/${type}`, (given: Pick<HomeInsuranceState, Field>) => withPayload(given));

export const setOccupancyType = answer<'occupancyType'>('SET_OCCUPANCY_TYPE');
export const setSaleableFloorArea = answer<'saleableFloorArea'>('SET_SALEABLE_FLOOR_AREA');
export const setPlan = answer<'plan'>('SET_PLAN');
/**
 * Takes only the start, so no caller can store an end that disagrees with it.
 */
export const setStartAndEndDate = answer<'startDate'>('SET_START_AND_END_DATE');
export const setBuildingType = answer<'buildingType'>('SET_BUILDING_TYPE');
export const setHomeInsuredAddress = answer<'homeInsuredAddress'>('SET_HOME_INSURED_ADDRESS');
export const setCorrespondenceAddress = answer<'correspondenceAddress'>('SET_CORRESPONDENCE_ADDRESS');
export const setUseSameAddress = answer<'useSameAddress'>('SET_USE_SAME_ADDRESS');
export const resetHomeInsurance = createAction('HOME_INSURANCE/RESET');

/**
 * A new plain setter must be listed here, or its action changes nothing. The start date stays out,
 * as merging it alone would leave the old end date.
 */
const isPlainAnswer = isAnyOf(
  setOccupancyType,
  setSaleableFloorArea,
  setPlan,
  setBuildingType,
  setHomeInsuredAddress,
  setCorrespondenceAddress,
  setUseSameAddress,
);

export const homeInsuranceReducer = createReducer(homeInsuranceInitialState, (builder) =>
  builder
    .addCase(setStartAndEndDate, (state, { payload: { startDate } }) => {
      // `undefined` becomes `null`, because the step provider takes any value other than `null` as
      // an answer.
      state.startDate = startDate ?? null;
      state.endDate = startDate ? lastDayOfYearFrom(startDate) : null;
    })
    .addCase(resetHomeInsurance, () => homeInsuranceInitialState)
    .addMatcher(isPlainAnswer, (state, { payload }) => ({ ...state, ...payload })),
);
