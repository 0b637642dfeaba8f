/*
 * Maps route names to their components for the feature's dynamic import.
 */
import { LaiseeDetailsScreen } from './details/LaiseeDetailsScreen';
import { LaiseeSummaryScreen } from './summary/LaiseeSummaryScreen';

export const screens = { LaiseeDetails: LaiseeDetailsScreen, LaiseeSummaryScreen };
