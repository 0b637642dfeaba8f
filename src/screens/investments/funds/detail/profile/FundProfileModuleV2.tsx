/*
 * Builds the profile card of a fund: an optional video, the investment objective, the key facts
 * and the documents. Until the product is there, a skeleton with roughly the same layout takes
 * their place. The card has no padding of its own, so that the video can reach its edges, and each
 * section brings its own padding. Pressing a document row hands that document to the shared
 * document hook, which is set up with the fund's ISIN.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { YoutubePlayer } from '#/components/viewers/YoutubePlayer';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Module } from '#/designKit/moduleContainer/Module';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFundText } from '../../common/fundLanguage';
import type { FundProductDetailsFragment } from '../../common/fundProduct.generated';
import { FundDocumentRows } from '../../documents/FundDocumentRows';
import { useFundDocumentListItem } from '../../documents/fundDocuments';
import { screenStyles } from '../screenStyles';
import { FundInformationList } from './FundInformationList';

export type FundProfileProps = {
  isin: string;
  productDetails: FundProductDetailsFragment | undefined;
  isLoadingProductDetails: boolean;
};

const INFO_ICON_SIZE = 14;
/**
 * As many as the facts that FundInformationList shows, so the card changes little in height when
 * they arrive.
 */
const LOADING_ELEMENT_QUANTITY = 9;
const OBJECTIVE_ROWS = [0, 1, 2];

/**
 * The last row carries extra space below, which parts the objective from the facts that follow in
 * the skeleton. It reads styles from the end of the module, which works because the function runs
 * only at render time, after the constant is set.
 */
export const InvestmentObjectiveLoadingRow = ({ isLastRow }: { isLastRow: boolean }) => (
  <RectangleLoadingSkeleton
    width={201}
    height={12}
    borderRadius="circular"
    containerStyle={[styles.objectiveRow, isLastRow && styles.lastObjectiveRow]}
  />
);

/**
 * Keeps the visibility of its own info drawer, so opening the explanation re-renders the video
 * block and not the whole card.
 */
function FundVideo({ videoId }: { videoId: string }) {
  const t = useTranslation();
  const info = useIsVisible();
  return (
    <View style={styles.video}>
      <YoutubePlayer videoId={videoId} title={t('mutualFunds.product.details.profile.video')} />
      <View style={styles.caption}>
        <Text type="Label2LightGrey700">{t('mutualFunds.product.details.profile.video.description')}</Text>
        <IconButton
          icon="moreInfo"
          size={INFO_ICON_SIZE}
          padding={0}
          pressableType="opacity"
          aria-label={t('mutualFunds.product.details.profile.video.info.title')}
          onPress={info.show}
        />
      </View>
      <MoreInfoDrawer
        isVisible={info.isVisible}
        title={t('mutualFunds.product.details.profile.video.info.title')}
        infoText={t('mutualFunds.product.details.profile.video.info')}
        onDismiss={info.hide}
      />
    </View>
  );
}

export function FundProfileModuleV2({ isin, productDetails, isLoadingProductDetails }: FundProfileProps) {
  const t = useTranslation();
  const textOf = useFundText();
  // The ISIN comes from the props and not from the product, so the hook can be called in every
  // render, even before the product has loaded.
  const { translateDocumentListItemTitle, navigateToPDFDocumentScreen } = useFundDocumentListItem({
    isin,
    // Both callbacks do nothing: the document rows sit in the card itself, so there is no
    // surrounding drawer to close when one of them is pressed.
    onNavigateAway: () => {},
    onDismiss: () => {},
  });

  function renderBody() {
    // Either condition is enough for the skeleton. Loading wins over a product that is already
    // there, and the check for the product also lets TypeScript treat it as defined below. There
    // is no error state here: if loading ends without a product, the skeleton stays.
    if (isLoadingProductDetails || !productDetails) {
      return (
        <>
          <RectangleLoadingSkeleton width="100%" height={188} borderRadius="s" />
          <RectangleLoadingSkeleton width={297} height={12} borderRadius="m" containerStyle={styles.loadingCaption} />
          <View style={styles.section}>
            {OBJECTIVE_ROWS.map((row) => (
              <InvestmentObjectiveLoadingRow key={row} isLastRow={row === OBJECTIVE_ROWS.length - 1} />
            ))}
            {Array.from({ length: LOADING_ELEMENT_QUANTITY }, (_, row) => row).map((row) => (
              <RectangleLoadingSkeleton
                key={row}
                width="100%"
                height={12}
                borderRadius="m"
                containerStyle={styles.fact}
              />
            ))}
          </View>
        </>
      );
    }
    // A fund without a video starts with its objective. The divider under the video belongs to the
    // video's own styles, so it disappears along with it.
    const { videoId, objective, documents } = productDetails;
    return (
      <>
        {videoId ? <FundVideo videoId={videoId} /> : null}
        <View style={[styles.section, styles.texts]}>
          <Text type="Label1BoldBlack" role="heading">
            {t('mutualFunds.product.details.profile.objective')}
          </Text>
          <Text type="Label1LightGrey700">{textOf(objective)}</Text>
        </View>
        <Divider />
        <View style={[styles.section, styles.texts]}>
          <Text type="Label1BoldBlack" role="heading">
            {t('mutualFunds.product.details.profile.facts')}
          </Text>
          <FundInformationList productDetails={productDetails} />
        </View>
        <Divider />
        <View style={[styles.section, styles.texts]}>
          <Text type="Label1BoldBlack" role="heading">
            {t('mutualFunds.product.details.profile.documents')}
          </Text>
          <View>
            <FundDocumentRows
              rows={documents.map((document, index) => ({
                key: document.type,
                title: translateDocumentListItemTitle(document.type, index, 'FundProfileModuleV2'),
                // The whole document is passed on, while the title is worked out from its type and
                // its position in the list, so the order of the documents can affect how they are
                // named.
                onPress: () => navigateToPDFDocumentScreen(document),
              }))}
            />
          </View>
        </View>
      </>
    );
  }

  // The upper corners are squared when a video fills the top, and also while there is no product,
  // since the skeleton then starts with a block of video size. A loaded fund without a video keeps
  // the card's usual corners.
  return (
    <Module
      headerTitle={t('mutualFunds.product.details.profile.title')}
      moduleContainerStyle={screenStyles.module}
      moduleBodyStyle={[styles.body, (!productDetails || productDetails.videoId) && styles.underVideo]}
    >
      {renderBody()}
    </Module>
  );
}

/**
 * Because the body's padding is 0, a new section needs the section style, or its content touches
 * the edges of the card.
 */
const styles = StyleSheet.create({
  body: { padding: 0 },
  // The video fills the top of the card.
  underVideo: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  video: { paddingBottom: Spacings.M, borderBottomWidth: 1, borderBottomColor: Colors.Supporting.grey200 },
  caption: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.L,
  },
  loadingCaption: { alignSelf: 'center', maxWidth: '90%', marginTop: Spacings.S },
  section: { paddingTop: Spacings.M, paddingHorizontal: Spacings.L },
  texts: { gap: Spacings.S, paddingBottom: Spacings.M },
  fact: { marginBottom: Spacings.S },
  objectiveRow: { marginTop: Spacings.SM },
  lastObjectiveRow: { marginBottom: Spacings.ML },
});
