/*
 * Turns a route name into the share of the application's steps that lie behind it.
 */
import { Routes } from '#/core/navigation/routes';

const PersonalInstalmentLoanApplicationSteps: readonly (string | undefined)[] = [
  Routes.PersonalInstalmentLoanApplicationIntroScreen,
  Routes.PersonalInstalmentLoanApplicationKfsScreen,
  Routes.PersonalInstalmentLoanApplicationTncScreen,
  Routes.PersonalInstalmentLoanApplicationCalculatorScreen,
  Routes.PersonalInstalmentLoanApplicationLoanPurposeScreen,
  Routes.PersonalInstalmentLoanApplicationDebtDeclarationScreen,
];

export function getCurrentProgress(routeName: string | undefined): number | undefined {
  const position = PersonalInstalmentLoanApplicationSteps.indexOf(routeName);
  // The fourth of the six steps gives 3 / 6 = 0.5. An unlisted route gives undefined, and the
  // result stays below 1.
  return position < 0 ? undefined : position / PersonalInstalmentLoanApplicationSteps.length;
}
