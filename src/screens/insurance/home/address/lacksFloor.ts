import { BuildingType } from '../journey/homeAnswers';
import type { HomeInsuranceState } from '../journey/homeInsuranceSlice';

/** A multi-storey building alone names no home. The flat may be missing: some homes take a whole floor. */
export const lacksFloor = ({ buildingType, homeInsuredAddress }: HomeInsuranceState) =>
  buildingType === BuildingType.MULTI_STOREY && homeInsuredAddress?.floor === '';
