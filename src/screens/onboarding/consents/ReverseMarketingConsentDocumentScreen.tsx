/*
 * Shows the versioned reverse marketing document and passes the applicant's answer back through
 * the onboarding store, not through navigation parameters. Both buttons end in the same reply:
 * agreeing brings the document's version, declining brings null.
 */
import './texts';
import { ReverseMarketingConsentContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { Tagger } from '#/core/analytics/Tagger';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { setReverseMarketingConsentVersion } from '#/domain/onboarding/onboardingSlice';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';

export function ReverseMarketingConsentDocumentScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  // A version means agreement and null means refusal. Only an agreement is tracked here; a refusal
  // still overwrites whatever version the store held.
  function reply(version: string | null) {
    if (version) Tagger.track(onboardingTaggings.CN_REVERSE_CONSENT_CONFIRM, { action: 'agree' });
    // Stored before going back, so that the screen underneath already finds the answer when it
    // shows again.
    dispatch(setReverseMarketingConsentVersion(version));
    NavigationService.goBack();
  }

  return (
    <VersionedDocumentScreen
      versionedDocumentType={VersionedDocumentTypes.ReverseMarketingConsent}
      documentId={ReverseMarketingConsentContentfulSectionIds.reverseMarketingConsent}
      hasCloseButton
      hasProgressButton
      elementBeforeProgressButton={
        <Button type="tertiary" mt="M" label={t('onboarding.reverseConsent.decline')} onPress={() => reply(null)} />
      }
      onNextPress={reply}
    />
  );
}
