/*
 * Shows the reverse marketing document during signup, opened from the consent step when its box is
 * unticked. Agreeing and declining share one reply, which tracks the choice, leaves the version or
 * null in the store and returns to the step, where the box is drawn from that value.
 */
import './texts';
import { Button } from '#/designKit/button/Button';
import { NavigationService } from '#/core/navigation/NavigationService';
import { ReverseMarketingConsentContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { Tagger } from '#/core/analytics/Tagger';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { onboardingTaggings } from '../flow/onboardingTaggings';
import { setReverseMarketingConsentVersion } from '#/store/onboarding/onboardingSlice';
import { useTranslation } from '#/core/texts/useTranslation';
import { useTypedDispatch } from '#/core/state/hooks';


export function SignupReverseMarketingConsentDocumentScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  function reply(version: string | null) {
    // Both answers are tracked under one event and told apart by the action.
    Tagger.track(onboardingTaggings.CN_REVERSE_CONSENT_CONFIRM, { action: version ? 'agree' : 'decline' });
    // Nothing is sent to the bank here. The consent step does that when the applicant continues,
    // so the answer can still be changed until then.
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
