/*
 * Opens the legal page from the bottom for a given document and loan type.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import type { LoanOnCardLegalScreens, LoanType } from '#/domain/loans/loanTypes';

/**
 * Passes no isSchedule3TnC, so terms opened this way are the general loanOnCardTnC, and no
 * hasProgressButton.
 */
export const showLoanLegalDocument = (legalScreenType: LoanOnCardLegalScreens, loanType: LoanType) =>
  NavigationService.navigateWithParams(Routes.LoanOnCardLegalScreen, {
    legalScreenType,
    loanType,
    navAnimation: NavigationAnimation.FromBottom,
  });
