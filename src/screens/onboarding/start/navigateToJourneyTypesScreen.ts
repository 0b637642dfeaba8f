/*
 * Reports the chosen ID document and opens the next signup page: the choice of journey type
 * without the refreshed design, the terms with it.
 */
import { Tagger } from '#/core/analytics/Tagger';
import { config } from '#/core/config/config';
import { IdDocumentType, OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';

export const openTerms = (idDocumentType: IdDocumentType, creditConsent: boolean, journeyType: OnboardingJourneyType) =>
  NavigationService.navigateWithParams(Routes.SignupTnCScreen, { idDocumentType, creditConsent, journeyType });

export function navigateToJourneyTypesScreen(idDocumentType: IdDocumentType, journeyType: OnboardingJourneyType) {
  // Sent before the design is looked at, so an HKID choice is reported on every path.
  if (idDocumentType === IdDocumentType.Hkid) Tagger.track(onboardingTaggings.HK_SELECT_HKID, { idDocumentType });
  if (!config.onboarding.refreshedDesign) {
    return NavigationService.navigateWithParams(Routes.OnboardingJourneyTypesScreen, { idDocumentType });
  }
  // A loan goes on as HKID with credit consent whichever document was passed, and returns before
  // the CNID event below.
  if (journeyType === OnboardingJourneyType.Loan) return openTerms(IdDocumentType.Hkid, true, journeyType);

  if (idDocumentType === IdDocumentType.Cnid) Tagger.track(onboardingTaggings.CN_SELECT_CNID, { idDocumentType });
  // Journey types other than a loan are passed on as Default, without credit consent.
  openTerms(idDocumentType, false, OnboardingJourneyType.Default);
}
