/*
 * Lists the steps in the order in which the top bar counts them.
 */
import { Routes } from '#/core/navigation/routes';

/**
 * The index drives both the progress and the question before leaving, so inserting a step shifts
 * the later ones. The resume intro and the edit screen are absent and get -1 from `indexOf`.
 */
export const BalconApplicationSteps: readonly string[] = [
  Routes.BalconApplicationIntroScreen,
  Routes.BalconApplicationKfsScreen,
  Routes.BalconApplicationTncScreen,
  Routes.BalconApplicationLoanCalculatorScreen,
  Routes.BalconApplicationResidentialDetailsScreen,
  Routes.BalconApplicationPreliminaryConfirmationScreen,
  Routes.BalconApplicationPreliminaryResultScreen,
  Routes.BalconApplicationEmploymentDetailsScreen,
  Routes.BalconApplicationOfficeAddressScreen,
  Routes.BalconApplicationOtherInformationScreen,
  Routes.BalconApplicationDebtDeclarationScreen,
  Routes.BalconApplicationLoanPurposeScreen,
  Routes.BalconApplicationConfirmationScreen,
  Routes.BalconApplicationSubmittedScreen,
];
