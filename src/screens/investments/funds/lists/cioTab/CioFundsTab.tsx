/*
 * Builds the CIO funds tab from top to bottom: market view banner, introduction, fund list,
 * disclaimer, brands and related disclosure. The chosen return period goes into useCioFunds, and
 * the result goes on to FundGroupList, which takes its header and rows from this folder. Longer
 * texts are loaded by section id through VersionedDocumentContent, some on the page and some in
 * drawers. Each card holds the open state of its own drawers, so the cards do not depend on one
 * another.
 */
import '../texts';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import { InvestmentsContenfulSectionIds as SectionIds } from '#/components/legalDocument/sectionIds';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { IconButton } from '#/designKit/iconButton/IconButton';
import type { MarkdownStyles } from '#/designKit/markdown/types';
import { Module } from '#/designKit/moduleContainer/Module';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { VersionedDocumentContent } from '../../../documents/VersionedDocumentContent';
import { TabContainer } from '../../../hub/frame/TabContainer';
import { useReturnPeriodFilter } from '../filters';
import { IntroBulletsView } from '../fundsTab/IntroBulletsView';
import { FundGroupList } from '../groupList/FundGroupList';
import {
  DividendColumn,
  FundGroupListHeader,
  type FundGroupListHeaderProps,
  NameColumn,
  ReturnColumn,
} from '../groupList/FundGroupListHeader';
import { CioFundListItem } from './CioFundListItem';
import { useCioFunds } from './useCioFunds';

/**
 * Width over height: a banner 327 wide is 128 high, and other widths keep that shape.
 */
const BANNER_RATIO = 327 / 128;
/**
 * Weighed against the flex of 2 for the figure columns: leaving gaps aside, a width of 380 splits
 * into 180 for the name and 200 for the figures.
 */
const NAME_SHARE = 1.8;
/**
 * Width over height: a logo 150 wide is 50 high. Beyond a width of 180 the maxHeight of 60 in the
 * styles takes over.
 */
const LOGO_RATIO = 3;

/**
 * The whole visibility state is passed in, since the caller keeps it to open the drawer from its
 * own buttons.
 */
type DrawerProps = { drawer: ReturnType<typeof useIsVisible>; titleKey: TextKey; sectionId: string };

/**
 * EXPLANATION_STYLES is declared further down. That works because it is read when the drawer
 * renders, after the module has loaded, and not while this function is being defined.
 */
function SectionDrawer({ drawer, titleKey, sectionId }: DrawerProps) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer isVisible={drawer.isVisible} title={t(titleKey)} onDismiss={drawer.hide}>
      <View style={styles.info}>
        <VersionedDocumentContent sectionId={sectionId} customMarkdownStyles={EXPLANATION_STYLES} />
      </View>
    </ScrollViewDrawer>
  );
}

/**
 * The icon buttons are siblings of the Pressable and lie over it by absolute position, so no
 * button is nested in another. The picture is hidden from screen readers, which leaves them the
 * texts and the labelled buttons.
 */
export function CioWeeklyMarketViewCard() {
  const t = useTranslation();
  // Opened from two places, the text area and the chevron, which therefore lead to the same
  // drawer.
  const view = useIsVisible();
  // Kept apart from the state above, because the info button opens a different section.
  const about = useIsVisible();
  return (
    <View style={styles.inset}>
      <View style={styles.banner}>
        <Image
          source={getImage('cioWeeklyMarketViewBanner')}
          style={styles.bannerPicture}
          resizeMode="cover"
          aria-hidden
        />
        <Pressable role="button" onPress={view.show} style={styles.bannerContent}>
          <Text type="H4BoldWhite">{t('mutualFunds.cioFunds.marketView.title')}</Text>
          <Text type="Label1LightWhite">{t('mutualFunds.cioFunds.marketView.description')}</Text>
        </Pressable>
        <View style={styles.bannerInfo}>
          <IconButton
            icon="moreInfo"
            size={20}
            color={Colors.Primary.white}
            pressableType="opacity"
            aria-label={t('mutualFunds.cioFunds.marketView.about')}
            onPress={about.show}
          />
        </View>
        <View style={styles.bannerRead}>
          <IconButton
            icon="chevronForward"
            size={20}
            color={Colors.Primary.white}
            pressableType="opacity"
            aria-label={t('mutualFunds.cioFunds.marketView.read')}
            onPress={view.show}
          />
        </View>
      </View>
      <SectionDrawer
        drawer={view}
        titleKey="mutualFunds.cioFunds.marketView.title"
        sectionId={SectionIds.cioWeeklyMarketView}
      />
      <SectionDrawer
        drawer={about}
        titleKey="mutualFunds.cioFunds.marketView.about"
        sectionId={SectionIds.cioWeeklyMarketViewExplanation}
      />
    </View>
  );
}

export function CioFundsHighlightModule() {
  const t = useTranslation();
  const moreInfo = useIsVisible();
  // Used twice, as the header and inside the label of the info button, so the label names what the
  // button is about.
  const title = t('mutualFunds.cioFunds.title');
  // The body has no padding and cuts off what sticks out, as the introduction's picture is set 6
  // beyond the right edge.
  return (
    <View style={styles.inset}>
      <Module
        headerTitle={title}
        headerButtons={[
          { icon: 'moreInfo', 'aria-label': t('mutualFunds.hub.about', { title }), onPress: moreInfo.show },
        ]}
        moduleBodyStyle={styles.clipped}
      >
        <IntroBulletsView
          imageSource="investCioFundsIntro"
          sectionId={SectionIds.cioFundsIntroduction}
          contentStyle={styles.introContent}
          imageStyle={styles.introPicture}
        />
      </Module>
      <SectionDrawer
        drawer={moreInfo}
        titleKey="mutualFunds.cioFunds.title"
        sectionId={SectionIds.cioFundsExplanation}
      />
    </View>
  );
}

/** The order of the list is fixed, so its titles do not sort. */
export function CioFundsListHeader(props: FundGroupListHeaderProps) {
  const t = useTranslation();
  // The header's props are passed on, but renderColumns comes after the spread and so wins over
  // one given from outside. Both figure titles sit in one block, which lets the line about the
  // share class run beneath the two of them.
  return (
    <FundGroupListHeader
      {...props}
      renderColumns={({ onPressReturn, onPressDividend, sortingState }) => (
        <>
          <View style={styles.nameColumn}>
            <NameColumn />
          </View>
          <View style={styles.figureColumns}>
            <View style={styles.figureTitles}>
              <ReturnColumn onPress={onPressReturn} sortingState={sortingState} />
              <DividendColumn onPress={onPressDividend} sortingState={sortingState} />
            </View>
            <Text type="Label2LightGrey700" textAlign="right">
              {t('mutualFunds.cioFunds.list.header.hkdShareClass')}
            </Text>
          </View>
        </>
      )}
    />
  );
}

/**
 * Takes an equal share of the row whatever the length of its text, so the line between two brands
 * stays in the middle.
 */
function Brand({ logo, text }: { logo: ImageType; text: string }) {
  return (
    <View style={styles.brand}>
      <Image source={getImage(logo)} style={styles.logo} resizeMode="contain" aria-hidden />
      <Text type="Label2LightBlack" textAlign="center">
        {text}
      </Text>
    </View>
  );
}

export function CioFundsBrandModule() {
  const t = useTranslation();
  return (
    <Module moduleContainerStyle={styles.inset}>
      <View style={styles.brands}>
        <Brand logo="quillmereColor" text={t('mutualFunds.cioFunds.brandModule.quillmere.description')} />
        <View style={styles.brandDivider} />
        <Brand logo="orsano" text={t('mutualFunds.cioFunds.brandModule.orsano.description')} />
      </View>
    </Module>
  );
}

export function CioFundsFooterDisclaimer() {
  const t = useTranslation();
  // Trimming first makes a text of mere spaces count as empty. The component then renders nothing,
  // where an empty Text could still take up a line.
  const text = t('mutualFunds.cioFunds.list.disclaimer').trim();
  return text ? (
    <Text type="Label2LightGrey700" textAlign="center" px="L">
      {text}
    </Text>
  ) : null;
}

/**
 * Stands on the page itself and not in a drawer or module, so it brings its own side padding. Its
 * styles are smaller and greyer than those of the drawers.
 */
export function CioFundsRelatedDisclosure() {
  return (
    <View style={styles.info}>
      <VersionedDocumentContent
        sectionId={SectionIds.cioFundsRelatedDisclosure}
        numLoadingSkeletonSections={2}
        customMarkdownStyles={DISCLOSURE_STYLES}
      />
    </View>
  );
}

/** The funds that the bank's parent has picked, from the most careful to the boldest. */
export function CioFundsTab() {
  const t = useTranslation();
  // Held here because both sides need it: the value goes into the query, and the whole filter goes
  // to the list.
  const returnPeriodFilter = useReturnPeriodFilter();
  // The two fields named here are taken out because the list knows them as data and
  // onPressErrorRetry. Whatever else the hook returns is spread into FundGroupList, so a new field
  // there becomes a prop of the list. The currency is fixed and does not follow a filter.
  const { fundGroupList, refetch, ...list } = useCioFunds({
    currency: CurrencyCode.HKD,
    returnPeriod: returnPeriodFilter.value,
  });

  // The spread comes first in FundGroupList, so the props written out after it win if a name
  // occurs in both. The disclaimer leaves no gap of its own when its text is blank.
  return (
    <TabContainer tab="CioFunds">
      <CioWeeklyMarketViewCard />
      <CioFundsHighlightModule />
      <Module
        headerTitle={t('mutualFunds.cioFunds.list.title')}
        moduleContainerStyle={styles.inset}
        moduleBodyStyle={styles.clipped}
      >
        <FundGroupList
          {...list}
          data={fundGroupList}
          onPressErrorRetry={refetch}
          returnPeriodFilter={returnPeriodFilter}
          isPreview
          Header={CioFundsListHeader}
          renderCustomItem={(props) => <CioFundListItem {...props} />}
        />
      </Module>
      <CioFundsFooterDisclaimer />
      <CioFundsBrandModule />
      <Divider mx="L" />
      <CioFundsRelatedDisclosure />
    </TabContainer>
  );
}

/**
 * Spread into several disclosure styles, so a change here moves body text, centred headings and
 * list markers together.
 */
const SMALL_GREY = { color: Colors.Supporting.grey700, fontSize: 12, lineHeight: 18 };

/**
 * Headings of the first level get the size of the body text, so they do not stand out by size
 * inside a drawer.
 */
const EXPLANATION_STYLES: MarkdownStyles = {
  heading1: { fontSize: 14, lineHeight: 20 },
  body: { fontSize: 14, lineHeight: 20 },
};

/**
 * Lists and paragraphs lose their vertical margins; the space comes from the margins below list
 * items and headings instead. The flex on the item's content lets long lines wrap beside the
 * marker.
 */
const DISCLOSURE_STYLES: MarkdownStyles = {
  body: SMALL_GREY,
  heading3: { ...SMALL_GREY, textAlign: 'center', marginBottom: Spacings.M },
  bulletList: { marginVertical: 0 },
  listItem: { marginBottom: Spacings.S },
  listMarker: { ...SMALL_GREY, marginHorizontal: Spacings.XS },
  listItemContent: { flex: 1 },
  paragraph: { marginVertical: 0 },
};

/**
 * In the banner the picture and the icon buttons are placed absolutely, so the text area alone
 * fills the layout. Its right padding of 72 keeps the texts clear of the buttons along that edge.
 * The hidden overflow is what cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  inset: { marginHorizontal: Spacings.M },
  info: { paddingHorizontal: Spacings.L },
  clipped: { padding: 0, overflow: 'hidden' },
  introContent: { marginTop: Spacings.L },
  introPicture: { width: '32%', height: '60%', right: -6 },
  // Dark, since the texts are white and the picture may be late.
  banner: {
    aspectRatio: BANNER_RATIO,
    borderRadius: Theme.borderRadius.xl,
    overflow: 'hidden',
    backgroundColor: Colors.Primary.black,
  },
  bannerPicture: { position: 'absolute', width: '100%', height: '100%' },
  bannerContent: { flex: 1, justifyContent: 'center', paddingLeft: Spacings.L, paddingRight: 72 },
  bannerInfo: { position: 'absolute', top: Spacings.S, right: Spacings.S },
  bannerRead: { position: 'absolute', bottom: Spacings.S, right: Spacings.S },
  nameColumn: { flex: NAME_SHARE },
  figureColumns: { flex: 2 },
  figureTitles: { flexDirection: 'row', gap: Spacings.S },
  brands: { flexDirection: 'row', gap: Spacings.M },
  brand: { flex: 1, alignItems: 'center', gap: Spacings.S },
  brandDivider: { width: 1, backgroundColor: Colors.Supporting.grey200 },
  logo: { width: '100%', maxHeight: 60, aspectRatio: LOGO_RATIO },
});
