/*
 * Shows a versioned legal document with its title, summary, section list and last update, plus an
 * optional menu of help items. The caller chooses the document type and the route that opens a
 * section, so one component can serve terms, privacy policy and data collection statement. The
 * document comes from a hook and may not be there yet, in which case only the top bar is drawn.
 */
import '#/components/legalDocument/texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useVersionedDocument } from '#/components/legalDocument/useVersionedDocument';
import { VersionedDocument } from '#/components/legalDocument/VersionedDocument';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import type { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteParams } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

/**
 * Borrows the back settings from the terms route's parameters. NonNullable strips undefined, since
 * those parameters as a whole may be left out.
 */
type Props = NonNullable<RouteParams['TermsAndConditionsHome']> & {
  type: VersionedDocumentTypes;
  sectionRoute: 'PICSSection' | 'PrivacyPolicySection' | 'TermsAndConditionsSection';
  showMoreMenu?: boolean;
};

/** A document's summary, and the list of its sections. */
export function DocumentHome({ type, sectionRoute, backIcon = 'chevronBack', backAction, showMoreMenu }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const legalDocument = useVersionedDocument(type);
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  const menuItems = useStandardMenuItems({ primaryTags: [FaqMainTags.PRIVACY], relatedTags: [FaqMainTags.SECURITY] });

  // The optional backAction runs first, while this screen is still in place, and isn't awaited
  // before going back.
  function leave() {
    backAction?.();
    NavigationService.goBack();
  }

  // The title falls back to an empty string until the document is there. Pressing a section passes
  // only its id to the chosen route. A document without an update date gets an empty date in the
  // footer, which avoids formatting a missing value.
  return (
    <View style={styles.screen}>
      <TopNavBar
        leftComponent={{ icon: backIcon, onPress: leave }}
        centerComponent={legalDocument?.title ?? ''}
        rightComponent={showMoreMenu && { icon: 'moreHz', onPress: openMoreMenu }}
      />
      {legalDocument && (
        <VersionedDocument
          summary={legalDocument.summary}
          sections={legalDocument.sections}
          onPressSection={(sectionId) => () => NavigationService.navigateWithParams(sectionRoute, { sectionId })}
          lastUpdatedAt={t('common.termsDocument.footer', {
            version: legalDocument.version,
            date: legalDocument.lastUpdated ? dates.getLocalisedFormat('dayMonthYear', legalDocument.lastUpdated) : '',
          })}
        />
      )}
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Primary.white } });
