import './texts';
import {
  CreditApplicationContenfulSectionIds,
  LoanOnCardContenfulSectionIds,
} from '#/components/legalDocument/sectionIds';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

function CreditDocument({ documentId, onClosePress }: { documentId: string; onClosePress?: () => void }) {
  const menu = useIsVisible();
  const menuItems = useStandardMenuItems();

  return (
    <VersionedDocumentScreen
      versionedDocumentType={VersionedDocumentTypes.CreditApplication}
      documentId={documentId}
      hasCloseButton
      onClosePress={onClosePress}
      toggleMoreMenu={menu.show}
      modalComponent={<MoreMenuModal isVisible={menu.isVisible} onClose={menu.hide} menuItems={menuItems} />}
    />
  );
}

function CreditApplicationKeyFactStatementsScreen() {
  return <CreditDocument documentId={CreditApplicationContenfulSectionIds.keyFactStatement} />;
}

function CreditTermsAndConditionsScreen({ route }: ScreenProps<'CreditTermsAndConditions'>) {
  return (
    <CreditDocument
      documentId={CreditApplicationContenfulSectionIds.creditCardTAC}
      onClosePress={route.params?.onClosePress}
    />
  );
}

function CashLoanPromotionLegalScreen() {
  const t = useTranslation();

  return (
    <VersionedDocumentScreen
      versionedDocumentType={VersionedDocumentTypes.LoanOnCard}
      documentId={LoanOnCardContenfulSectionIds.cashLoanPromotionTnC}
      title={t('loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.tncPageHeader')}
      showNavbarTitle={false}
    />
  );
}

export const screens = {
  CreditKeyFactStatements: CreditApplicationKeyFactStatementsScreen,
  CreditTermsAndConditions: CreditTermsAndConditionsScreen,
  CashLoanPromotionLegalScreen,
};
