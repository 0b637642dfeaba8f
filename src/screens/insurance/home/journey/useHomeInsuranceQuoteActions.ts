/*
 * Gives components the home insurance setters already bound to the store's dispatch, so a call
 * such as `setPlan({ plan: 'H1' })` takes effect directly.
 */
import { bindActionCreators } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { useTypedDispatch } from '#/core/state/hooks';
import {
  setBuildingType,
  setCorrespondenceAddress,
  setHomeInsuredAddress,
  setOccupancyType,
  setPlan,
  setSaleableFloorArea,
  setStartAndEndDate,
  setUseSameAddress,
} from './homeInsuranceSlice';

/**
 * `setStartDate` is the one renamed entry: callers give the start, and the reducer fills in the
 * end.
 */
const actions = {
  setOccupancyType,
  setSaleableFloorArea,
  setPlan,
  setStartDate: setStartAndEndDate,
  setBuildingType,
  setHomeInsuredAddress,
  setCorrespondenceAddress,
  setUseSameAddress,
};

/** The functions stay the same, so effects may depend on them. */
export function useHomeInsuranceQuoteActions() {
  const dispatch = useTypedDispatch();
  return useMemo(() => bindActionCreators(actions, dispatch), [dispatch]);
}
