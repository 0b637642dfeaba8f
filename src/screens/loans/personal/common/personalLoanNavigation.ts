/*
 * Gathers the navigation calls for personal loans, so that callers pass plain arguments and need
 * not know route names or parameter shapes. Each helper hands a route to NavigationService, and
 * the one for reviewing an offer also records an analytics event.
 */
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import { type LendingEventNames, lendingTaggings } from '#/domain/credit/navigation/lendingTaggings';
import type { PersonalLoanLegalScreens, PersonalLoanType } from './personalLoanEnums';

type Names = typeof LendingEventNames;
/**
 * Takes the values of just those event names whose key starts with BALCON_VIEW_OFFER_, so another
 * lending event is rejected at compile time.
 */
type OfferEvent = Names[Extract<keyof Names, `BALCON_VIEW_OFFER_${string}`>];

/**
 * The FAQ and the legal documents share this animation; the other helpers set none.
 */
const navAnimation = NavigationAnimation.FromBottom;

export const showPersonalLoanFAQ = () =>
  NavigationService.navigateWithParams(Routes.FaqFiltered, {
    primaryTags: [FaqMainTags.LENDING_PERSONAL_LOAN],
    relatedTags: [],
    navAnimation,
  });

export const showPersonalLoanLegalDocument = (legalScreenType: PersonalLoanLegalScreens, loanType: PersonalLoanType) =>
  NavigationService.navigateWithParams(Routes.PersonalLoanLegalScreen, { legalScreenType, loanType, navAnimation });

/**
 * ParamsOf ties the argument to the route's own parameters.
 */
export const showPersonalLoanEarlyRepayment = (params: ParamsOf<'PersonalLoanEarlyRepaymentScreen'>) =>
  NavigationService.navigateWithParams(Routes.PersonalLoanEarlyRepaymentScreen, params);

/** Starts the application, resumes its draft, or shows how far it has come. */
export const navigateToBalconApplication = () => NavigationService.navigateWithParams(Routes.BalconApplicationStack);

export const navigateToPersonalLoanApplicationDetails = (applicationId: string) =>
  NavigationService.navigateWithParams(Routes.PersonalLoanApplicationDetailsScreen, { applicationId });

/**
 * The caller names the event, which lets each entry point to the same screen be told apart.
 */
export function navigateToPersonalLoanOfferReviewScreen(applicationId: string, eventName: OfferEvent) {
  // Tracked before navigating, so the event comes ahead of the screen change.
  Tagger.track(lendingTaggings[eventName]);
  NavigationService.navigateWithParams(Routes.PersonalLoanOfferReviewScreen, { applicationId });
}
