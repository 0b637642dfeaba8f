/*
 * Shows the credit terms with the key facts and records the customer's agreement in the credit
 * state, where the confirmation page reads it. Once agreed, the document opens without its
 * progress button, for reading only.
 */
import { CreditApplicationContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { Tagger } from '#/core/analytics/Tagger';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { setAgreedCreditTermsVersion, setAreCreditTermsAndKeyFactsAgreed } from '#/domain/credit/creditSlice';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';

export function CreditTermsAndKeyFactsScreen() {
  const dispatch = useTypedDispatch();
  const isAgreed = useTypedSelector(({ credit }) => credit.areCreditTermsAndKeyFactsAgreed);

  // Receives the version from the document screen, so the stored agreement names the text that was
  // shown. Both values are stored before going back, so the page underneath already has its tick.
  function agree(version: string) {
    Tagger.track(onboardingTaggings.HK_CONFIRM_CREDIT_CARD_TNC);
    dispatch(setAgreedCreditTermsVersion(version));
    dispatch(setAreCreditTermsAndKeyFactsAgreed(true));
    NavigationService.goBack();
  }

  return (
    <VersionedDocumentScreen
      versionedDocumentType={VersionedDocumentTypes.CreditApplication}
      documentId={CreditApplicationContenfulSectionIds.keyFactStatementPlusTnC}
      hasCloseButton
      hasProgressButton={!isAgreed}
      showNavbarTitle={false}
      onNextPress={agree}
    />
  );
}
