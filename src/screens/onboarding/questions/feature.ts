/*
 * Declares the Update screens, with which single onboarding answers are edited, and how each
 * opens. The RouteParams entries type the routes, and routesOf pairs the same names with their
 * options and a loader for the screens. A new screen needs its name in both lists, and its
 * component in updateScreens.
 */
import type { Feature } from '#/core/features/feature';
import { StackNavigationAnimationTypes } from '#/core/navigation/navigationAnimation';
import { routesOf } from '#/core/navigation/routesOf';

/**
 * None of these routes takes parameters, so a screen has to read what it needs from the store or a
 * query.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    UpdateApplicantEmail: undefined;
    UpdateAccountPurpose: undefined;
    UpdateAccountType: undefined;
    UpdateResidentialAddress: undefined;
    UpdateMarketingConsent: undefined;
    UpdateOccupation: undefined;
    UpdateAnticipatedTransaction: undefined;
    /**
     * submitAddress opens this after returning to the flow, when the edited address leaves a tax
     * residency to declare.
     */
    UpdateNationalitiesTaxInfo: undefined;
    UpdateCardNamePreference: undefined;
    UpdateAppSettings: undefined;
    /**
     * submitAddress opens this from an edit that leaves the applicant without a mailing address.
     */
    UpdateMailingAddress: undefined;
    UpdateSourceOfFund: undefined;
    UpdateSourceOfIncome: undefined;
    UpdateSourceOfIncomeBusinessOwnership: undefined;
    UpdateSourceOfIncomeInvestment: undefined;
    UpdateSourceOfIncomePreviousEmployment: undefined;
    UpdateSourceOfIncomeProperty: undefined;
    UpdateSourceOfIncomeSupportByFamily: undefined;
    UpdateSourceOfIncomeOther: undefined;
  }
}

const FROM_RIGHT = { stacks: ['SignupStack'] } as const;
/**
 * Same stack as FROM_RIGHT, which names no animation of its own.
 */
const FROM_BOTTOM = { ...FROM_RIGHT, animation: StackNavigationAnimationTypes.SlideFromBottom } as const;

export const onboardingQuestionsFeature: Feature = {
  name: 'onboardingQuestions',
  // The import runs when errors is called, so the module is not loaded with this declaration.
  errors: async () => (await import('#/domain/onboarding/travelRecord/TravelRecordErrors')).TravelRecordErrors,
  routes: routesOf(async () => (await import('./updateScreens')).updateScreens, {
    UpdateApplicantEmail: FROM_BOTTOM,
    UpdateAccountPurpose: FROM_BOTTOM,
    UpdateAccountType: FROM_BOTTOM,
    UpdateResidentialAddress: FROM_BOTTOM,
    UpdateMarketingConsent: FROM_BOTTOM,
    UpdateOccupation: FROM_BOTTOM,
    UpdateAnticipatedTransaction: FROM_BOTTOM,
    UpdateNationalitiesTaxInfo: FROM_BOTTOM,
    UpdateCardNamePreference: FROM_BOTTOM,
    UpdateAppSettings: FROM_BOTTOM,
    UpdateMailingAddress: FROM_RIGHT,
    UpdateSourceOfFund: FROM_RIGHT,
    UpdateSourceOfIncome: FROM_RIGHT,
    UpdateSourceOfIncomeBusinessOwnership: FROM_RIGHT,
    UpdateSourceOfIncomeInvestment: FROM_RIGHT,
    UpdateSourceOfIncomePreviousEmployment: FROM_RIGHT,
    UpdateSourceOfIncomeProperty: FROM_RIGHT,
    UpdateSourceOfIncomeSupportByFamily: FROM_RIGHT,
    UpdateSourceOfIncomeOther: FROM_RIGHT,
  }),
};
