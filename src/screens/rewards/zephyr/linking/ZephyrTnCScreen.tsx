import { TermsAndConditionsContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch } from '#/core/state/hooks';
import { setTermsAndConditionsAcceptance } from '#/domain/rewards/zephyr/cashbackSlice';

/** The customer agrees once for each linking, then goes on with the form. */
export function ZephyrTnCScreen() {
  const dispatch = useTypedDispatch();

  function accept() {
    dispatch(setTermsAndConditionsAcceptance(true));
    NavigationService.goBack();
  }

  return (
    <VersionedDocumentScreen
      versionedDocumentType={VersionedDocumentTypes.TermsAndConditionsKivCredit}
      documentId={TermsAndConditionsContenfulSectionIds.zephyrLinkageTnC}
      showNavbarTitle={false}
      hasProgressButton
      onNextPress={accept}
    />
  );
}
