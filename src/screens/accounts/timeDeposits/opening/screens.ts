/*
 * Maps the route names of the opening flow to their components, from the stack and the form to the
 * two outcome pages. Screens such as the review type their params by the same name through
 * `ScreenProps`, so renaming a key means changing both.
 */
import { TimeDepositRateScreen } from '../rates/TimeDepositRateScreen';
import { TimeDepositOpeningConfirmationScreen } from './TimeDepositOpeningConfirmationScreen';
import { TimeDepositOpeningFailScreen } from './TimeDepositOpeningFailScreen';
import { TimeDepositOpeningInputScreenV2 } from './TimeDepositOpeningInputScreenV2';
import { TimeDepositOpeningReviewScreen } from './TimeDepositOpeningReviewScreen';
import { TimeDepositOpeningStack } from './TimeDepositOpeningStack';

export const screens = {
  TimeDepositOpening: TimeDepositOpeningStack,
  TimeDepositOpeningInputV2: TimeDepositOpeningInputScreenV2,
  TimeDepositRate: TimeDepositRateScreen,
  TimeDepositOpeningReview: TimeDepositOpeningReviewScreen,
  TimeDepositOpeningConfirmation: TimeDepositOpeningConfirmationScreen,
  TimeDepositOpeningFail: TimeDepositOpeningFailScreen,
};
