/*
 * Opens the offer screen with a whole offer in hand, so the screen skips its lookup by id.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { LoanOfferFragment } from './latestOffer.generated';

export const openLoanOffer = (loanOffer: LoanOfferFragment) =>
  NavigationService.navigateWithParams(Routes.LoanOnCardLoanOfferScreen, { paramsType: 'loan_offer', loanOffer });
