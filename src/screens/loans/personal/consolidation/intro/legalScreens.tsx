import '../texts';
import { PersonalLoanContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { Tagger } from '#/core/analytics/Tagger';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { LendingEventNames, lendingTaggings } from '#/screens/credit/navigation/lendingTaggings';
import { BalconApplicationTopNavBar } from '../frame/BalconApplicationTopNavBar';

function LegalStep({ documentId, onAgree }: { documentId: string; onAgree: () => void }) {
  const t = useTranslation();
  return (
    <>
      <BalconApplicationTopNavBar />
      <VersionedDocumentScreen
        versionedDocumentType={VersionedDocumentTypes.PersonalLoan}
        documentId={documentId}
        hasTopBar={false}
        hasProgressButton
        progressButtonLabel={t('personalLoan.balcon.application.agree')}
        pdfSafeAreaViewEdges={[]}
        onNextPress={onAgree}
      />
    </>
  );
}

function agreeToKeyFacts() {
  Tagger.track(lendingTaggings[LendingEventNames.BALCON_KFS_ACCEPTANCE]);
  NavigationService.navigateWithParams(Routes.BalconApplicationTncScreen);
}

function agreeToTerms() {
  Tagger.track(lendingTaggings[LendingEventNames.BALCON_TNC_ACCEPTANCE]);
  NavigationService.navigateWithParams(Routes.BalconApplicationLoanCalculatorScreen);
}

export const BalconApplicationKfsScreen = () => (
  <LegalStep
    documentId={PersonalLoanContentfulSectionIds.debtConsolidationKeyFactsStatement}
    onAgree={agreeToKeyFacts}
  />
);

export const BalconApplicationTncScreen = () => (
  <LegalStep documentId={PersonalLoanContentfulSectionIds.termsAndConditions} onAgree={agreeToTerms} />
);
