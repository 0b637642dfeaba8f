import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import type { PersonalLoanLegalScreens, PersonalLoanType } from './personalLoanEnums';

const navAnimation = NavigationAnimation.FromBottom;

export const showPersonalLoanFAQ = () =>
  NavigationService.navigateWithParams(Routes.FaqFiltered, {
    primaryTags: [FaqMainTags.LENDING_PERSONAL_LOAN],
    relatedTags: [],
    navAnimation,
  });

export const showPersonalLoanLegalDocument = (legalScreenType: PersonalLoanLegalScreens, loanType: PersonalLoanType) =>
  NavigationService.navigateWithParams(Routes.PersonalLoanLegalScreen, { legalScreenType, loanType, navAnimation });

export const showPersonalLoanEarlyRepayment = (params: ParamsOf<'PersonalLoanEarlyRepaymentScreen'>) =>
  NavigationService.navigateWithParams(Routes.PersonalLoanEarlyRepaymentScreen, params);
