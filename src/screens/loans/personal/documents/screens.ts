/*
 * Gathers the legal, breakdown and schedule screens under their route names, so that the feature
 * can load them together with one dynamic import.
 */
import { PersonalLoanInstalmentBreakdownScreen } from './PersonalLoanInstalmentBreakdownScreen';
import { PersonalLoanLegalScreen } from './PersonalLoanLegalScreen';
import {
  PersonalLoanAccountRepaymentScheduleScreen,
  PersonalLoanSimulatedRepaymentScheduleScreen,
} from './repaymentScheduleScreens';

export const screens = {
  PersonalLoanLegalScreen,
  PersonalLoanInstalmentBreakdownScreen,
  PersonalLoanAccountRepaymentScheduleScreen,
  PersonalLoanSimulatedRepaymentScheduleScreen,
};
