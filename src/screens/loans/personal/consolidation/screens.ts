/*
 * Gathers the screens of the consolidation application into one record, from the intro and legal
 * steps through the applicant's details to the submitted page. The imports are static, so loading
 * this module loads all of these screens together. A caller that wants them late has to import
 * this module dynamically, as the personal loans feature does with its own records.
 */
import { BalconApplicationDebtDeclarationScreen } from './applicant/BalconApplicationDebtDeclarationScreen';
import { BalconApplicationEmploymentDetailsScreen } from './applicant/BalconApplicationEmploymentDetailsScreen';
import { BalconApplicationOfficeAddressScreen } from './applicant/BalconApplicationOfficeAddressScreen';
import { BalconApplicationOtherInformationScreen } from './applicant/BalconApplicationOtherInformationScreen';
import {
  BalconApplicationPreliminaryConfirmationScreen,
  BalconApplicationPreliminaryResultScreen,
} from './applicant/preliminaryScreens';
import {
  BalconApplicationEditResidentialDetailsScreen,
  BalconApplicationResidentialDetailsScreen,
} from './applicant/residentialScreens';
import { BalconApplicationLoanCalculatorScreen } from './calculator/BalconApplicationLoanCalculatorScreen';
import { BalconApplicationConfirmationScreen } from './confirmation/BalconApplicationConfirmationScreen';
import { BalconApplicationLoanPurposeScreen } from './confirmation/BalconApplicationLoanPurposeScreen';
import { BalconApplicationSubmittedScreen } from './confirmation/BalconApplicationSubmittedScreen';
import { BalconApplicationResumeIntroScreen } from './frame/BalconApplicationResumeIntroScreen';
import { BalconApplicationStack } from './frame/BalconApplicationStack';
import { BalconApplicationIntroScreen } from './intro/BalconApplicationIntroScreen';
import { BalconApplicationKfsScreen, BalconApplicationTncScreen } from './intro/legalScreens';

/**
 * Shorthand properties make each key equal to the component's name, so renaming a component here
 * also renames its key, and whatever looks a screen up by the old name stops finding it. The stack
 * is listed beside the screens, as one more entry. A lookup by key doesn't depend on the order of
 * the entries, so the order doesn't decide which step follows which: the screens do that when they
 * navigate, as the key facts screen does when it opens the terms.
 */
export const screens = {
  BalconApplicationStack,
  BalconApplicationIntroScreen,
  BalconApplicationKfsScreen,
  BalconApplicationTncScreen,
  BalconApplicationLoanCalculatorScreen,
  BalconApplicationResidentialDetailsScreen,
  BalconApplicationPreliminaryConfirmationScreen,
  BalconApplicationPreliminaryResultScreen,
  BalconApplicationEmploymentDetailsScreen,
  BalconApplicationOfficeAddressScreen,
  BalconApplicationOtherInformationScreen,
  BalconApplicationDebtDeclarationScreen,
  BalconApplicationLoanPurposeScreen,
  BalconApplicationConfirmationScreen,
  BalconApplicationSubmittedScreen,
  BalconApplicationResumeIntroScreen,
  BalconApplicationEditResidentialDetailsScreen,
};
