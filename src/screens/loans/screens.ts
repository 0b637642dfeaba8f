/*
 * Maps screen names to their components. CashLoc is the one key that differs from the name of its
 * component.
 */
import { CashLocScreen } from './cashLoan/CashLocScreen';
import { LoanOnCardErrorScreen } from './common/errors/LoanOnCardErrorScreen';
import { LoanOnCardCounterOfferScreen } from './offer/LoanOnCardCounterOfferScreen';
import { LoanOnCardLoanOfferScreen } from './offer/LoanOnCardLoanOfferScreen';

export const screens = {
  CashLoc: CashLocScreen,
  LoanOnCardErrorScreen,
  LoanOnCardCounterOfferScreen,
  LoanOnCardLoanOfferScreen,
};
