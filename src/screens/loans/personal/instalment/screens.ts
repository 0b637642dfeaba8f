/*
 * Gathers the screens of the instalment loan application into one map, from the stack that frames
 * the flow to its outcome. The stack stands beside its own steps as an entry of the same kind. The
 * code here only collects components and runs none of them.
 */
import { PersonalInstalmentLoanApplicationCalculatorScreen } from './calculator/PersonalInstalmentLoanApplicationCalculatorScreen';
import { PersonalInstalmentLoanApplicationConfirmationScreen } from './confirmation/PersonalInstalmentLoanApplicationConfirmationScreen';
import { PersonalInstalmentLoanApplicationStack } from './frame/PersonalInstalmentLoanApplicationStack';
import { PersonalInstalmentLoanApplicationOutcomeScreen } from './outcome/PersonalInstalmentLoanApplicationOutcomeScreen';
import {
  PersonalInstalmentLoanApplicationKfsScreen,
  PersonalInstalmentLoanApplicationTncScreen,
} from './steps/legalSteps';
import { PersonalInstalmentLoanApplicationDebtDeclarationScreen } from './steps/PersonalInstalmentLoanApplicationDebtDeclarationScreen';
import { PersonalInstalmentLoanApplicationIntroScreen } from './steps/PersonalInstalmentLoanApplicationIntroScreen';
import { PersonalInstalmentLoanApplicationLoanPurposeScreen } from './steps/PersonalInstalmentLoanApplicationLoanPurposeScreen';

/**
 * Shorthand properties make each component's identifier its key, so renaming a component also
 * changes its key in this map.
 */
export const screens = {
  PersonalInstalmentLoanApplicationStack,
  PersonalInstalmentLoanApplicationIntroScreen,
  PersonalInstalmentLoanApplicationKfsScreen,
  PersonalInstalmentLoanApplicationTncScreen,
  PersonalInstalmentLoanApplicationCalculatorScreen,
  PersonalInstalmentLoanApplicationLoanPurposeScreen,
  PersonalInstalmentLoanApplicationDebtDeclarationScreen,
  PersonalInstalmentLoanApplicationConfirmationScreen,
  PersonalInstalmentLoanApplicationOutcomeScreen,
};
