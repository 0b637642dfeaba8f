import { PersonalLoanDetailsScreen } from './details/PersonalLoanDetailsScreen';
import { PersonalLoanEarlyRepaymentScreen } from './earlyRepayment/PersonalLoanEarlyRepaymentScreen';

export const screens = { PersonalLoanDetailsScreen, PersonalLoanEarlyRepaymentScreen };
