/*
 * Shows one legal document of a personal loan, chosen by the route's parameters, with a menu on
 * top. The presenter turns the parameters into a document id and bundles the menu's state for the
 * modal. The document screen gets the modal as an element to place, along with the function that
 * toggles it.
 */
import { PersonalLoanContentfulSectionIds as Sections } from '#/components/legalDocument/sectionIds';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import type { ParamsOf, ScreenProps } from '#/core/navigation/routes';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { PersonalLoanLegalScreens, PersonalLoanType } from '../common/personalLoanEnums';
import { usePersonalLoanMenuItems } from '../common/usePersonalLoanMenuItems';

/**
 * The terms are the same for both kinds of loan, so they are settled first and the loan type is
 * ignored. Every other screen type falls through to a key facts statement, and there every loan
 * type but the instalment loan gets the debt consolidation one. A new value in either enum would
 * therefore land in a fallback without a compile error.
 */
function documentIdOf({ legalScreenType, loanType }: ParamsOf<'PersonalLoanLegalScreen'>) {
  if (legalScreenType === PersonalLoanLegalScreens.TERMS_AND_CONDITIONS) return Sections.termsAndConditions;
  return loanType === PersonalLoanType.INSTALMENT_LOAN
    ? Sections.personalInstalmentLoanKeyFactsStatement
    : Sections.debtConsolidationKeyFactsStatement;
}

type Props = ScreenProps<'PersonalLoanLegalScreen'>;

function usePersonalLoanLegalScreenPresenter({ route }: Props) {
  const menu = useIsVisible();
  const menuItems = usePersonalLoanMenuItems();
  // The toggle goes to the document screen, while the modal can only hide itself. Both act on the
  // same state, so they can't disagree about whether the menu is open.
  return {
    documentId: documentIdOf(route.params),
    toggleMoreMenu: menu.toggle,
    moreMenuModalProps: { isVisible: menu.isVisible, onClose: menu.hide, menuItems },
  };
}

export function PersonalLoanLegalScreen(props: Props) {
  const { documentId, toggleMoreMenu, moreMenuModalProps } = usePersonalLoanLegalScreenPresenter(props);
  return (
    <VersionedDocumentScreen
      hasCloseButton
      versionedDocumentType={VersionedDocumentTypes.PersonalLoan}
      documentId={documentId}
      toggleMoreMenu={toggleMoreMenu}
      modalComponent={<MoreMenuModal {...moreMenuModalProps} />}
    />
  );
}
