/*
 * Shows the versioned personal information document for data sharing, and leads on to the linking
 * screen. The document's type and section id select what VersionedDocumentScreen displays; this
 * component adds the button label, the heading styles and the next step.
 */
import '../texts';
import { PicsContentfulSectionIds } from '#/components/legalDocument/sectionIds';
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { getFonts } from '#/designKit/typography/getFonts';

export function IADSPicsScreen() {
  const t = useTranslation();
  // The heading styles are built during render because the font sizes depend on useDimensions, so
  // they cannot sit in a static style sheet.
  const fonts = getFonts(useDimensions().getResponsiveFontValue);
  return (
    <VersionedDocumentScreen
      versionedDocumentType={VersionedDocumentTypes.Pics}
      documentId={PicsContentfulSectionIds.iadsPics}
      hasCloseButton
      closeButtonProps={BackButtonProps}
      hasProgressButton
      progressButtonLabel={t('common.iads.picsScreen.cta.confirm')}
      onNextPress={() => NavigationService.navigateWithParams(Routes.IADSConsumerScreen)}
      additionalStyle={{
        heading1: { ...fonts.H3LightBlack, textAlign: 'center', borderBottomWidth: 0 },
        heading3: { ...fonts.Label1BoldBlack, paddingTop: Spacings.M, marginTop: Spacings.S },
      }}
    />
  );
}
