import type { TravelRegions } from '../region/TravelRegions';

/** Countries and territories. */
export const DESTINATION_COUNTS: Record<TravelRegions, number> = { ASIA: 22, WORLDWIDE: 210 };
