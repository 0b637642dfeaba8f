/*
 * Shows the reverse marketing consent document with a continue button and records which version
 * was agreed to. The version goes into the onboarding state; this screen sends no consent to the
 * server itself.
 */
import { ReverseMarketingConsentContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { setReverseMarketingConsentVersion } from '#/store/onboarding/onboardingSlice';

export function ReverseMarketingConsentDocumentScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  // The version comes from the document screen, so what is recorded belongs to the text shown. It
  // is dispatched before going back, so the previous screen finds it in the store.
  function agree(version: string) {
    dispatch(setReverseMarketingConsentVersion(version));
    NavigationService.goBack();
  }

  return (
    <VersionedDocumentScreen
      versionedDocumentType={VersionedDocumentTypes.ReverseMarketingConsent}
      documentId={ReverseMarketingConsentContentfulSectionIds.reverseMarketingConsent}
      hasProgressButton
      progressButtonLabel={t('common.continue')}
      onNextPress={agree}
    />
  );
}
