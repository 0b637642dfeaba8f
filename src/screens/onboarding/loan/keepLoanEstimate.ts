/*
 * Stores the amount and tenor picked in the calculator, then moves the customer on in one of three
 * ways: back to the review once the loan is saved, on to the terms, or to the choice of ID
 * document type. The confirmation flag in the store is tested first, and only then whether there
 * is a screen to go back to.
 */
import { IdDocumentType, OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { startInFront } from '#/core/navigation/startInFront';
import { setLoanOnboardingEstimatedCalculatorValues } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { runStep } from '../flow/runStep';
import { openTerms } from '../start/navigateToJourneyTypesScreen';
import { setLoan } from '../start/onboardingService';

/** The calculator opens the loan journey, follows the choice of product, or changes the loan from the review. */
export const keepLoanEstimate =
  (loan: { amount: number; tenor: number }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().onboarding.isInConfirmation) {
      return dispatch(
        runStep([OnboardingStates.CONFIRMATION_SCREEN], async () => {
          const runInFront = startInFront();
          await setLoan(loan);
          // Reached only once setLoan has resolved: if the save fails, the store keeps the former
          // loan and the screen stays.
          dispatch(setLoanOnboardingEstimatedCalculatorValues(loan));
          runInFront(NavigationService.goBack);
        }),
      );
    }
    dispatch(setLoanOnboardingEstimatedCalculatorValues(loan));
    if (NavigationService.canGoBack()) openTerms(IdDocumentType.Hkid, true, OnboardingJourneyType.Loan);
    else NavigationService.navigateWithParams(Routes.OnboardingIdDocumentTypesScreen);
  };
