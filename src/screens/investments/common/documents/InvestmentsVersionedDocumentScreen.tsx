/*
 * Shows an investment document with a "more" menu and reports the version that the customer agreed
 * to. The hook turns the route's params into the props of the general document screen, which draws
 * everything.
 */
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFont } from '#/designKit/typography/useFont';
import { useTnCMoreMenu } from '../menus/investmentsMenus';
import type { InvestmentsDocumentParams } from './InvestmentsDocumentParams';

function useVersionDocumentScreen({
  contentfulSectionId,
  hasProgressButton,
  hasCloseButton,
  onNext,
  onClose = NavigationService.goBack,
}: InvestmentsDocumentParams) {
  const menu = useTnCMoreMenu();
  // With the menu open, the back button closes only the menu. Otherwise it does the same as the
  // close button, so a caller's onClose covers both ways out.
  useBackHandler({ backHandler: menu.isMoreMenuVisible ? menu.hideMoreMenu : onClose });

  return {
    versionedDocumentType: VersionedDocumentTypes.Investments,
    documentId: contentfulSectionId,
    hasProgressButton,
    hasCloseButton,
    modalComponent: menu.moreMenuModalComponent,
    // What the opener does next belongs to its own screen, so this one goes first.
    onNextPress(version: string) {
      // Goes back directly and not through onClose, so agreeing to a document does not run the
      // caller's code for leaving it.
      NavigationService.goBack();
      onNext?.(version);
    },
    onClosePress: onClose,
    progressButtonForceBottomPosition: false,
    toggleMoreMenu: menu.showMoreMenu,
  };
}

export function InvestmentsVersionedDocumentScreen({ route }: ScreenProps<'InvestmentsVersionedDocumentScreen'>) {
  const font = useFont('BodyLightGrey700');
  return (
    <VersionedDocumentScreen
      {...useVersionDocumentScreen(route.params)}
      additionalStyle={{ listItem: { marginTop: Spacings.S }, listMarker: { ...font, marginRight: Spacings.S } }}
    />
  );
}
