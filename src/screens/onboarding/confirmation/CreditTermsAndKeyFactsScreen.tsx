import { CreditApplicationContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Tagger } from '#/core/analytics/Tagger';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { onboardingTaggings } from '../flow/onboardingTaggings';
import { setAreCreditTermsAndKeyFactsAgreed } from '#/store/credit/creditSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';

export function CreditTermsAndKeyFactsScreen() {
  const dispatch = useTypedDispatch();
  const isAgreed = useTypedSelector(({ credit }) => credit.areCreditTermsAndKeyFactsAgreed);

  function agree() {
    Tagger.track(onboardingTaggings.HK_CONFIRM_CREDIT_CARD_TNC);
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
