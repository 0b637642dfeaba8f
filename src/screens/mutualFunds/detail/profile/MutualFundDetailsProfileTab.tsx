/*
 * Builds the profile tab of a mutual fund from four cards: fees, order schedule, other
 * information, and a profile with video, objective, key facts and documents. Product details and
 * order schedule come in as props with separate loading flags, so one can show while the other
 * still loads. The drawers opened from the cards keep their visibility in the component that opens
 * them.
 */
import './texts';
import '#/screens/mutualFunds/documents/texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { InvestmentsContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercentage, floatToPercentNumber } from '#/components/numbers/percentages';
import { YoutubePlayer } from '#/components/viewers/YoutubePlayer';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Module } from '#/designKit/moduleContainer/Module';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { ScrollViewDrawer, type ScrollViewDrawerProps } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { PartialOrderSchedule } from '#/screens/activity/orders/orderSchedule';
import { VersionedDocumentContent } from '#/screens/investments/documents/VersionedDocumentContent';
import { useFundText } from '#/screens/mutualFunds/common/fundLanguage';
import type { FundProductDetailsFragment } from '#/screens/mutualFunds/common/fundProduct.generated';
import { FundDocumentRows } from '#/screens/mutualFunds/documents/FundDocumentRows';
import { useFundDocumentListItem } from '#/screens/mutualFunds/documents/fundDocuments';
import { screenStyles } from '../screenStyles';
import { FundOrderScheduleModule } from './FundOrderSchedule';

/**
 * Merges the flag's name into the known customer flags, so that the hook call below can name it.
 * This is a type only and doesn't switch the flag on.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_investment_tier_pricing: true;
  }
}

type ProductProps = {
  isin: string;
  /**
   * Undefined until loaded, and the profile card keeps its skeleton for as long as it is, even
   * when the loading flag is already false.
   */
  productDetails: FundProductDetailsFragment | undefined;
  isLoadingProductDetails: boolean;
};

/**
 * The tab itself reads none of these four; they pass through to the order schedule card.
 */
type Props = ProductProps & {
  orderSchedule: PartialOrderSchedule | null | undefined;
  hasOrderScheduleError: boolean;
  isLoadingOrderSchedule: boolean;
  /**
   * The result is ignored, so a refetch that returns a promise fits as well.
   */
  refetchOrderSchedule: () => unknown;
};

const rateText = (rate: number) => formatDecimal(floatToPercentNumber(rate));

export function MutualFundDetailsProfileTab(props: Props) {
  // The props are kept whole too, because the order schedule card below takes them all by spread.
  const { isin, productDetails, isLoadingProductDetails } = props;
  const t = useTranslation();
  // Undefined until the details arrive, so the fees card shows its title without a sentence that
  // lacks its rates. Only the details are tested, not the rates, so a rate of 0 is still written
  // out.
  const fees =
    productDetails &&
    t('mutualFunds.product.details.fees.description', {
      once: rateText(productDetails.subscriptionFeeRate),
      plan: rateText(productDetails.planFeeRate),
    });
  return (
    <>
      <TierPricingProductDetailsEntryModule description={fees} />
      <FundOrderScheduleModule {...props} />
      <FundOtherUsefulInfoModule isin={isin} isLoading={isLoadingProductDetails} />
      <FundProfileModuleV2
        isin={isin}
        productDetails={productDetails}
        isLoadingProductDetails={isLoadingProductDetails}
      />
    </>
  );
}

/**
 * The header gets its press handler only for customers with the tier pricing flag. For others the
 * handler is undefined and the card just shows the description, if there is one.
 */
export function TierPricingProductDetailsEntryModule({ description }: { description?: string }) {
  const t = useTranslation();
  const hasTiers = useIsCustomerFeatureFlagEnabled('invest_investment_tier_pricing');
  return (
    <Module
      headerTitle={t('investments.fee.tier.productDetailsEntry.title')}
      onHeaderButtonPress={
        hasTiers ? () => NavigationService.navigateWithParams(Routes.InvestmentsTierPricing, {}) : undefined
      }
      moduleContainerStyle={screenStyles.module}
    >
      {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
    </Module>
  );
}

/**
 * Neither row reads the product details, as the agreement needs only the isin. The loading flag
 * merely swaps two placeholder bars for the two rows, and once loading has ended the rows show
 * whether or not details came back.
 */
export function FundOtherUsefulInfoModule({ isin, isLoading }: { isin: string; isLoading: boolean }) {
  const t = useTranslation();
  // Shared by the VaR row, which shows the drawer, and the drawer, which hides itself. The drawer
  // is rendered outside the loading branch, so a reload doesn't unmount it.
  const varDrawer = useIsVisible();
  return (
    <Module headerTitle={t('mutualFunds.product.details.otherInfo.title')} moduleContainerStyle={screenStyles.module}>
      {isLoading ? (
        <>
          <RectangleLoadingSkeleton width="100%" height={32} borderRadius="m" containerStyle={styles.upperBlock} />
          <RectangleLoadingSkeleton width="100%" height={32} borderRadius="m" />
        </>
      ) : (
        <FundDocumentRows
          rows={[
            { key: 'VaR', title: t('mutualFunds.product.details.otherInfo.VaR'), onPress: varDrawer.show },
            {
              key: 'agreement',
              title: t('mutualFunds.product.details.otherInfo.agreement'),
              onPress: () => NavigationService.navigateWithParams(Routes.MutualFundInvestmentAgreement, { isin }),
            },
          ]}
        />
      )}
      <VaRInfoDrawer isVisible={varDrawer.isVisible} onDismiss={varDrawer.hide} />
    </Module>
  );
}

/**
 * Title and children are left out of the props because this drawer fixes both. The title and
 * scrollViewProps come after the spread, so a scrollViewProps from the caller is replaced as a
 * whole, not merged. On the web, tabIndex 0 lets keyboard focus reach the scroll area, so that the
 * long text can be scrolled with the keys.
 */
export function VaRInfoDrawer(props: Omit<ScrollViewDrawerProps, 'title' | 'children'>) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer
      {...props}
      title={t('mutualFunds.product.details.VaRInfoDrawer.title')}
      scrollViewProps={{ tabIndex: 0 }}
    >
      <View style={styles.drawer}>
        <VersionedDocumentContent sectionId={InvestmentsContenfulSectionIds.fundPortfolioRiskVaRDetailedExplanation} />
      </View>
    </ScrollViewDrawer>
  );
}

/**
 * Fund sizes are shown in millions: 2,450,000,000 is divided down to 2,450 before it is formatted.
 */
const MILLION = 1_000_000;

/**
 * Gathers the fund's facts in the order they are listed. It calls hooks, so it has to run on every
 * render of its component, and it reads the facts without a check, so the product must be loaded
 * first.
 */
function useFacts(product: FundProductDetailsFragment) {
  const t = useTranslation();
  const textOf = useFundText();
  const dates = useDayjsi18n();
  const { facts, currency } = product;
  // The labels double as React keys in the list, so two facts can't share one. An entry with info
  // gets a button that explains it; here only the ongoing charges have one. TypeScript infers info
  // as optional for the other entries, which is why the list can test it without a cast.
  return [
    { label: t('mutualFunds.product.details.profile.fact.isin'), value: product.isin },
    { label: t('mutualFunds.product.details.profile.fact.house'), value: textOf(facts.fundHouse) },
    {
      label: t('mutualFunds.product.details.profile.fact.launch'),
      value: dates.getLocalisedFormat('dayMonthYear', facts.launchDate),
    },
    {
      label: t('mutualFunds.product.details.profile.fact.size'),
      value: t('mutualFunds.product.details.profile.fact.size.millions', {
        amount: formatDecimal(facts.fundSize / MILLION, 0),
        currency,
      }),
    },
    {
      label: t('mutualFunds.product.details.profile.fact.minimum'),
      value: amountWithCurrency(product.minimumAmount, currency),
    },
    {
      label: t('mutualFunds.product.details.profile.fact.managementFee'),
      value: floatToPercentage(facts.managementFee),
    },
    {
      label: t('mutualFunds.product.details.profile.fact.ongoingCharges'),
      value: floatToPercentage(facts.ongoingCharges),
      info: t('mutualFunds.product.details.profile.fact.ongoingCharges.info'),
    },
    { label: t('mutualFunds.product.details.profile.fact.benchmark'), value: textOf(facts.benchmark) },
    { label: t('mutualFunds.product.details.profile.fact.domicile'), value: textOf(facts.domicile) },
  ];
}

const INFORMATION_ICON_SIZE = 16;
const INFO_ICON_SIZE = 14;
/**
 * One placeholder for each of the nine entries in useFacts, so a fact added there calls for one
 * more here to keep the skeleton's length.
 */
const LOADING_ELEMENT_QUANTITY = 9;
/**
 * The numbers serve as keys and as positions: the row that equals length - 1, here 2, is the last
 * one.
 */
const OBJECTIVE_ROWS = [0, 1, 2];

/**
 * Takes loaded details only, which the profile card ensures by rendering its skeleton until they
 * are there. One drawer serves the whole list and shows the fact that was pressed last.
 */
export function FundInformationList({ productDetails }: { productDetails: FundProductDetailsFragment }) {
  const facts = useFacts(productDetails);
  // Kept apart from the visibility on purpose: dismissing clears only the flag below, so the
  // drawer still has its title and text while it closes. Clearing the fact instead would blank
  // them at once. Until the first press it is undefined, and the drawer gets empty strings.
  const [explained, setExplained] = useState<(typeof facts)[number]>();
  const [isExplaining, setIsExplaining] = useState(false);

  // React batches the two updates of a press into one render, so the drawer doesn't open with the
  // previous fact's text.
  function explain(fact: (typeof facts)[number]) {
    setExplained(fact);
    setIsExplaining(true);
  }

  return (
    <View style={styles.facts}>
      {facts.map((fact) => (
        <View key={fact.label} style={screenStyles.row}>
          <View style={styles.factLabel}>
            <Text type="Label2LightGrey700">{fact.label}</Text>
            {fact.info && (
              <IconButton
                icon="moreInfo"
                size={INFORMATION_ICON_SIZE}
                padding={0}
                pressableType="opacity"
                aria-label={fact.label}
                onPress={() => explain(fact)}
              />
            )}
          </View>
          <View style={styles.factValue}>
            <Text type="Label2MediumBlack" textAlign="right">
              {fact.value}
            </Text>
          </View>
        </View>
      ))}
      <MoreInfoDrawer
        isVisible={isExplaining}
        title={explained?.label ?? ''}
        infoText={explained?.info ?? ''}
        onDismiss={() => setIsExplaining(false)}
      />
    </View>
  );
}

/**
 * The last row adds a bottom margin, which sets the objective's placeholders apart from those of
 * the facts that follow.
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
 * Expects an id that is present, which the profile card checks beforehand. The caption's button
 * opens a drawer about the video, with its own state apart from the one in the facts list.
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

/**
 * Chooses between skeleton and content inside one card, so the title stays in place while the
 * details load.
 */
function FundProfileModuleV2({ isin, productDetails, isLoadingProductDetails }: ProductProps) {
  const t = useTranslation();
  const textOf = useFundText();
  const { translateDocumentListItemTitle, navigateToPDFDocumentScreen } = useFundDocumentListItem({
    isin,
    // Both callbacks do nothing, as this card holds no state that would have to be cleared when a
    // document opens.
    onNavigateAway: () => {},
    onDismiss: () => {},
  });

  // Called as a plain function and not rendered as a component. As a component it would be a new
  // type on each render, and React would remount the video and lose any open drawer. It returns
  // early, so hooks belong above it in the card itself.
  function renderBody() {
    // Either condition brings the skeleton: a reload hides details that are already there, and a
    // load that ended without any stays on placeholders. The check also narrows the type, so the
    // code below can read the details directly. The blocks follow the loaded layout: video,
    // caption, three lines of objective, nine facts.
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
    // Without a videoId the body starts at the objective. The ternary yields null there, whereas
    // && could pass an empty id on as a bare string, which React Native rejects outside a Text.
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
                // Passes on the whole document, not its position, so the row opens its own entry
                // even if the order changes.
                onPress: () => navigateToPDFDocumentScreen(document),
              }))}
            />
          </View>
        </View>
      </>
    );
  }

  // The top corners are squared when something fills the card's upper edge: the skeleton while
  // there are no details, or the video. Details without a videoId make the condition falsy, and
  // the card keeps its rounded corners above the objective.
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
 * The card's body has no padding, so that the video and the dividers reach its edges; the sections
 * bring their own instead. In a fact row both sides may shrink, and the value is held to 60% of
 * the width, so a long fund house or benchmark wraps and leaves room for its label.
 */
const styles = StyleSheet.create({
  upperBlock: { marginBottom: Spacings.ML },
  drawer: { padding: Spacings.L },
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
  facts: { gap: Spacings.SM },
  fact: { marginBottom: Spacings.S },
  factLabel: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: Spacings.S },
  factValue: { flexShrink: 1, maxWidth: '60%' },
  objectiveRow: { marginTop: Spacings.SM },
  lastObjectiveRow: { marginBottom: Spacings.ML },
});
