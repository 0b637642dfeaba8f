/*
 * Opens the screens of personal loan applications, and tracks an analytics event on the way to an
 * offer.
 */
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { type LendingEventNames, lendingTaggings } from '#/domain/credit/navigation/lendingTaggings';

type Names = typeof LendingEventNames;
/**
 * Narrows the event names to keys that begin with `BALCON_VIEW_OFFER_`, so an unrelated lending
 * event fails to compile.
 */
type OfferEvent = Names[Extract<keyof Names, `BALCON_VIEW_OFFER_${string}`>];

/** Starts the application, resumes its draft, or shows how far it has come. */
export const navigateToBalconApplication = () => NavigationService.navigateWithParams(Routes.BalconApplicationStack);

export const navigateToPersonalLoanApplicationDetails = (applicationId: string) =>
  NavigationService.navigateWithParams(Routes.PersonalLoanApplicationDetailsScreen, { applicationId });

/**
 * The caller chooses the event, which is tracked before the navigation; `applicationId` goes to
 * the route only.
 */
export function navigateToPersonalLoanOfferReviewScreen(applicationId: string, eventName: OfferEvent) {
  Tagger.track(lendingTaggings[eventName]);
  NavigationService.navigateWithParams(Routes.PersonalLoanOfferReviewScreen, { applicationId });
}
