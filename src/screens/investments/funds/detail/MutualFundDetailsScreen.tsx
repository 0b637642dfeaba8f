/*
 * Builds the page of one fund share class, from its queries down to the header, sections, footer
 * and drawers. The chosen isin is state of the outer screen and flows into each query; a choice in
 * the drawer sets it, and the same page then loads the other class. The chosen chart period is
 * state of the page and flows back into the price history query. Since old answers can outlive a
 * change of isin, product and price are checked against it before they show. Scroll events,
 * together with measured section positions, decide the active tab and whether the top bar carries
 * the price.
 */
import { isFuture } from '#/components/dates/comparisons';
import { DATE_FORMAT } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useNow } from '#/components/dates/useNow';
import './performance/texts';
import './texts';
import { type ComponentRef, createElement, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { useDelta } from '#/components/lineChart/useDelta';
import { usePointer } from '#/components/lineChart/usePointer';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { MutualFundOrderSide, MutualFundShareClass } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { type QueryState, useQueryState } from '#/core/graphql/useQueryState';
import { Journey } from '#/core/log/logTags';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useShareClassTranslation } from '#/domain/funds/useShareClassTranslation';
import {
  useFundNavHistoryQuery,
  useFundProductQuery,
  useMutualFundHoldingQuery,
  useMutualFundOrderScheduleQuery,
} from '../common/fundProduct.generated';
import { useInvestmentRoute } from '../common/gates/useInvestmentRoute';
import { getHistoricalNavFromDate, MutualFundNavChartType } from '../common/navPeriods';
import { FundInformativeInsightBox, useFundInformativeInsightBox } from '../common/tooltips/FundTooltips';
import { useFundTooltips } from '../common/tooltips/useFundTooltips';
import { MutualFundDetailsBreakdownTab } from './breakdown/MutualFundDetailsBreakdownTab';
import { FundDetailsScreenHeader } from './FundDetailsScreenHeader';
import {
  FundDetailsScreenTabController,
  SECTION_KEYS,
  type SectionKey,
  TAB_CONTAINER_HEIGHT,
} from './FundDetailsScreenTabController';
import { FundDetailsTopBar } from './FundDetailsTopBar';
import {
  useFundBreakdownsQuery,
  useFundPerformanceQuery,
  useMutualFundGroupDetailsQuery,
} from './fundDetails.generated';
import { MutualFundDetailsCtaFooter } from './MutualFundDetailsCtaFooter';
import { MutualFundDetailsPerformanceTab } from './performance/MutualFundDetailsPerformanceTab';
import { MutualFundDetailsProfileTab } from './profile/MutualFundDetailsProfileTab';
import { ShareClassDrawer } from './ShareClassDrawer';
import { screenStyles } from './screenStyles';

/**
 * Merges the flag's name into the shared interface. The value true is only a type here and says
 * nothing about whether the flag is on.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_mutual_funds_historical_figures: true;
  }
}

/** The way to try again, where the bank's figures are missing because a reading has failed. */
const retryOf = ({ data, hasError, refetch }: QueryState<unknown>) =>
  hasError && data === undefined ? refetch : undefined;

/** How often the bank is asked for the next cut-off once the last one has passed. */
const SCHEDULE_INTERVAL = 15_000;

/**
 * Shows a cached answer at once and still asks the server, for figures that may have changed
 * since. The queries for the group and the breakdowns go without it.
 */
const FRESH = { fetchPolicy: 'cache-and-network' } as const;

/** One fund of a group. Choosing another share class shows that one in its place. */
export function MutualFundDetailsScreen({ route }: ScreenProps<'MutualFundDetails'>) {
  // The route only gives the first isin. ShareClassPage has no key, so a change of class keeps its
  // state, such as the chart period, and only the queries' variables change.
  const [isin, setIsin] = useState(route.params.isin);
  return <ShareClassPage isin={isin} onChangeShareClass={setIsin} />;
}

type PageProps = { isin: string; onChangeShareClass: (isin: string) => void };

/**
 * Gathers the page's queries. Each has its own loading and error state, so a failed one leaves the
 * others standing. A new isin asks all of them again, a new chartType only the price history.
 */
function useFundDetails(isin: string, chartType: MutualFundNavChartType) {
  const variables = { isin };
  const today = useHongKongToday();
  // From the top of the page down: a browser may ask only six things at a time.
  const product = useQueryState(useFundProductQuery({ variables, ...FRESH }), (data) => data.fundProduct);
  const group = useQueryState(useMutualFundGroupDetailsQuery({ variables }), (data) => data.mutualFundGroupDetails);
  // The whole answer: nothing held is known as well, and isn't waited for again.
  const { data: held, ...holdingStatus } = useQueryState(
    useMutualFundHoldingQuery({ variables, ...FRESH }),
    (data) => data,
  );
  // Turns null, the answer for nothing held, into undefined. As missing data looks the same,
  // isLoading and hasError have to tell whether there is an answer at all.
  const holding = { ...holdingStatus, data: held?.mutualFundHolding ?? undefined };
  // The start date is part of the variables, so another period or a new day asks for other points.
  const navs = useQueryState(
    useFundNavHistoryQuery({
      variables: { isin, from: getHistoricalNavFromDate(chartType, DATE_FORMAT, today) },
      ...FRESH,
    }),
    (data) => data.fundNavHistory,
  );
  const performance = useQueryState(useFundPerformanceQuery({ variables, ...FRESH }), (data) => data.fundPerformance);
  const breakdowns = useQueryState(useFundBreakdownsQuery({ variables }), (data) => data.fundBreakdowns);
  // Read past the cache, since a stored answer may hold a cut-off that has passed. The dates are
  // those of a buy order.
  const schedule = useQueryState(
    useMutualFundOrderScheduleQuery({
      variables: { input: { isin, orderSide: MutualFundOrderSide.Buy } },
      fetchPolicy: 'network-only',
    }),
    (data) => data.mutualFundOrderSchedule,
  );
  // Undefined until the schedule is there, and polling is skipped until then. With a cut-off at
  // 15:00 nothing is polled at 14:59; at 15:01 the bank is asked at once and then every 15
  // seconds, until an answer brings a cut-off that lies ahead.
  const cutOff = schedule.data?.placementTime;
  const now = useNow(cutOff);
  // From the cut-off on, an order has other dates.
  usePollWhileShown(schedule.refetch, SCHEDULE_INTERVAL, {
    skip: !cutOff || isFuture(cutOff, now),
    startsAtOnce: true,
  });
  // While another share class loads, nothing of the one before may show or be traded.
  const productDetails = product.data?.isin === isin ? product.data : undefined;
  // product serves for loading, error and refetch. The fund's data is to be read from
  // productDetails, which is undefined as long as the answer belongs to another isin.
  return { product, productDetails, performance, breakdowns, group, holding, navs, schedule };
}

function ShareClassPage({ isin, onChangeShareClass }: PageProps) {
  const t = useTranslation();
  const today = useHongKongToday();
  const originRoute = useInvestmentRoute();
  const { errorAlert, openErrorAlert, dismissErrorAlert } = useErrorAlert();
  const translateShareClass = useShareClassTranslation(Journey.MF_PRODUCT_DETAIL);
  const isHistoricalFiguresEnabled = useIsCustomerFeatureFlagEnabled('invest_mutual_funds_historical_figures');
  // Set by the performance tab and read by the history query, the header and the check for a whole
  // period. It is kept here because the tab is built anew for each isin.
  const [chartType, setChartType] = useState<MutualFundNavChartType>(MutualFundNavChartType.OneYear);
  // Asked first: they stand above the chart.
  const { tooltips, isBuyDisabled, isLoading: areHintsLoading } = useFundTooltips({ isin, originRoute });
  const { product, productDetails, performance, breakdowns, group, holding, navs, schedule } = useFundDetails(
    isin,
    chartType,
  );
  // The hints stand above the chart and the position above the returns. Neither is to push them away from a finger.
  const isWaiting = useBriefWait(areHintsLoading || holding.isLoading, FOR_TWO_ANSWERS);
  // Held above the performance tab, so they outlast its rebuilding for another isin. As hook calls
  // they must stay the same in number.
  const pointers = [usePointer(), usePointer()];
  // Undefined while a period has no answer yet, so the tab can tell that from an answer without
  // points.
  const chartPoints = navs.data?.points.map(({ date, nav }) => ({ x: date, y: nav }));
  // Both figures come from the points of the chosen period and change with it.
  const { delta, deltaPercentage } = useDelta(chartPoints);
  const { shouldDisplay: hasWord } = useFundInformativeInsightBox(isin);
  // Hidden hints are taken out beforehand, so that an empty list means no padded container at all.
  // The elements go to createElement as separate children, which is why they need no keys.
  const hints = [...tooltips, { isVisible: hasWord, element: <FundInformativeInsightBox isin={isin} /> }]
    .filter(({ isVisible }) => isVisible)
    .map(({ element }) => element);
  const shareClassDrawer = useIsVisible();
  const dividendDrawer = useIsVisible();
  const footer = useComponentLayout();
  // While waiting, the sections are hidden by style but stay mounted, so they keep their state and
  // refs. React Native ignores the false that stands in the list otherwise.
  const section = [styles.content, isWaiting && styles.waiting];

  const { activeSection, isHeaderGone, scrollViewRef, topRef, refOf, measure, onScroll, scrollToSection } =
    useSections();

  // Empty until the group is loaded. Then shown is undefined too, and neither the share class name
  // nor the dividend section can appear.
  const funds = group.data?.funds ?? [];
  const shown = funds.find((fund) => fund.isin === isin);
  // Only loading without anything to show counts, so a refresh behind cached details brings no
  // skeletons. After a change of class the old details are dropped, and loading counts again.
  const isLoadingProductDetails = product.isLoading && !productDetails;
  // A failed refresh doesn't take away details that are already there.
  const hasScreenError = product.hasError && !productDetails;
  const lastDividend = performance.data?.lastDividend;
  // The price comes with the points of a period, and no period changes it.
  const [known, setKnown] = useState(navs.data);
  // Sets state during rendering, which React answers by rendering again at once. The comparison
  // ends this after one round, as known is navs.data by then. While another period loads navs.data
  // is undefined, so the last price stays.
  if (navs.data && navs.data !== known) setKnown(navs.data);
  // What is remembered may still belong to the class shown before, and its price must not appear
  // under the new isin.
  const currentNav = known?.isin === isin ? known.currentNav : undefined;
  // A class that is younger than the period has no return over it.
  const hasWholePeriod = (navs.data?.points[0]?.date ?? '') <= getHistoricalNavFromDate(chartType, DATE_FORMAT, today);
  // Goes to the top bar and the header alike. NaN marks a missing return, which both leave out: if
  // the period starts in March and the first point is from May, the percentage would cover less
  // than its label says.
  const price = {
    nav: currentNav,
    currency: productDetails?.currency,
    deltaPercentage: hasWholePeriod ? deltaPercentage : Number.NaN,
    chartType,
  };

  // Has to stay below all hooks, since React needs the same hook calls on every render.
  if (hasScreenError) return <FullscreenError withNavbar refetch={product.refetch} />;

  // The sticky index 1 means the second child of the ScrollView, the tab bar, so nothing may be
  // put before it without changing the index. The empty view at the end is as high as the footer,
  // which would otherwise cover the last lines. The performance tab is keyed by isin and starts
  // afresh for each class. Sell shows for any holding but is disabled at 0 tradable units. A
  // change of period doesn't set the footer to loading, because currentNav is kept.
  return (
    <View style={screenStyles.screen}>
      <FundDetailsTopBar isin={isin} fundName={productDetails?.fundName} isPriceVisible={isHeaderGone} {...price} />
      <ScrollView
        ref={scrollViewRef}
        stickyHeaderIndices={[1]}
        scrollEventThrottle={32}
        onScroll={onScroll}
        onContentSizeChange={measure}
        testID="MutualFundDetails"
      >
        <View ref={topRef}>
          <FundDetailsScreenHeader
            {...price}
            hasPriceError={!currentNav && Boolean(retryOf(navs))}
            isLoading={isLoadingProductDetails}
            product={productDetails}
            shareClass={shown && translateShareClass(shown.shareClass, shown.currency)}
            isShareClassLoading={group.isLoading}
            onPressShareClass={funds.length > 1 ? shareClassDrawer.show : undefined}
          />
        </View>
        <FundDetailsScreenTabController scrollToSection={scrollToSection} activeSection={activeSection} />
        {isWaiting ? (
          <View style={styles.content}>
            <RectangleLoadingSkeleton width="100%" height={CHART_HEIGHT} borderRadius="xl" />
          </View>
        ) : (
          hints.length > 0 && createElement(View, { style: styles.hints }, ...hints)
        )}
        <View ref={refOf('Performance')} style={section}>
          <MutualFundDetailsPerformanceTab
            key={isin}
            performances={performance.data?.performances}
            ratios={performance.data?.ratios}
            isLoadingProductDetails={isLoadingProductDetails}
            isLoadingReturns={performance.isLoading && !performance.data}
            onRetryReturns={retryOf(performance)}
            onRetryChart={retryOf(navs)}
            lastUpdated={performance.data?.asOf}
            chartPoints={chartPoints}
            onSelectChartTypeChange={setChartType}
            selectedChartType={chartType}
            pointers={pointers}
            delta={delta}
            isHistoricalFiguresEnabled={isHistoricalFiguresEnabled}
            isPostPurchaseModuleDisplayed={Boolean(holding.data) || holding.hasError}
            holdingData={holding.data}
            refetchHolding={holding.refetch}
            hasHoldingError={holding.hasError}
            shouldDisplayDividendSection={shown?.shareClass === MutualFundShareClass.Div}
            onDividendInfoIconPress={dividendDrawer.show}
            dividendFrequency={productDetails?.dividendFrequency}
            dividendYield={productDetails?.dividendYieldRate}
            dividendLastUnit={lastDividend?.unit}
            dividendLastExDate={lastDividend?.date}
            dividendCurrency={lastDividend?.currency}
          />
        </View>
        <View ref={refOf('Breakdown')} style={section}>
          <MutualFundDetailsBreakdownTab
            isLoadingProductDetails={isLoadingProductDetails || (breakdowns.isLoading && !breakdowns.data)}
            fundAssetClass={productDetails?.fundAssetClass}
            breakdowns={breakdowns.data}
            onRetry={retryOf(breakdowns)}
          />
        </View>
        <View ref={refOf('Profile')} style={section}>
          <MutualFundDetailsProfileTab
            isin={isin}
            productDetails={productDetails}
            isLoadingProductDetails={isLoadingProductDetails}
            orderSchedule={schedule.data}
            hasOrderScheduleError={schedule.hasError}
            isLoadingOrderSchedule={schedule.isLoading}
            refetchOrderSchedule={schedule.refetch}
          />
        </View>
        <View style={{ height: footer.height }} />
      </ScrollView>
      <MutualFundDetailsCtaFooter
        originRoute={originRoute}
        hasScreenError={hasScreenError}
        openErrorAlert={openErrorAlert}
        dismissErrorAlert={dismissErrorAlert}
        productDetails={productDetails}
        isLoadingDetails={isLoadingProductDetails || (navs.isLoading && !currentNav)}
        currentNav={currentNav}
        isSellable={Boolean(holding.data)}
        isBuyDisabled={isBuyDisabled}
        isSellDisabled={holding.data?.tradableUnits === 0}
        isBuyLoading={false}
        onLayout={footer.onLayout}
      />
      <ShareClassDrawer
        isVisible={shareClassDrawer.isVisible}
        onDismiss={shareClassDrawer.hide}
        funds={funds}
        selectedIsin={isin}
        onSelect={(chosen) => {
          // React puts both changes into one render, so the drawer closes as the page turns to the
          // new class. Choosing the class already shown sets the same isin and just closes the
          // drawer.
          shareClassDrawer.hide();
          onChangeShareClass(chosen);
        }}
      />
      <MoreInfoDrawer
        isVisible={dividendDrawer.isVisible}
        title={t('mutualFunds.product.details.dividend.title')}
        infoText={t('mutualFunds.product.details.dividend.info')}
        onDismiss={dividendDrawer.hide}
      />
      {errorAlert}
    </View>
  );
}

/**
 * Scroll offset beyond which the header's price counts as gone: at 96 the top bar still hides its
 * price, at 97 it shows it. The number is fixed, not measured, so changes to the header's padding
 * or price fonts may call for another.
 */
const HEADER_PRICE_BOTTOM = 96;
/**
 * Height of the one placeholder that stands for the sections while the page waits for hints and
 * holding.
 */
const CHART_HEIGHT = 380;

/** Which section is in view, and the way to each. */
function useSections() {
  const scrollViewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const topRef = useRef<ViewInstance>(null);
  // Views by section, filled in by refOf. They are kept in refs, as neither views nor positions
  // need a new render.
  const sections = useRef<Partial<Record<SectionKey, ViewInstance | null>>>({});
  // Distance of each section from the top of the content, whatever the scroll position. Written by
  // measure, read by startOf.
  const tops = useRef<Partial<Record<SectionKey, number>>>({});
  // Undefined before the first scroll event and wherever no section is reached; the tab bar then
  // marks its first tab.
  const [activeSection, setActiveSection] = useState<SectionKey>();
  const [isHeaderGone, setIsHeaderGone] = useState(false);

  // Offset at which a section starts just below the sticky tab bar. With a top of 600 and a gap of
  // 8 it is 600 - 44 - 8 = 548. A section not measured yet gives 0, the top of the page.
  const startOf = (section: SectionKey) =>
    Math.max(0, (tops.current[section] ?? 0) - TAB_CONTAINER_HEIGHT - Spacings.S);

  /** In a browser, no section reports that what stands above it has pushed it down. */
  function measure() {
    // The header is asked first, because the sections' callbacks subtract its position. It is the
    // first thing in the content, so its top is the content's top.
    let start = 0;
    topRef.current?.measureInWindow((_x, top) => {
      start = top;
    });
    // Asked for at the same moment, so that a scroll moves them alike.
    for (const section of SECTION_KEYS)
      sections.current[section]?.measureInWindow((_x, top) => {
        // With the header at -100 in the window and a section at 500, the section's top is 500 -
        // (-100) = 600. Scrolling another 50 gives -150 and 450, which is 600 again.
        tops.current[section] = top - start;
      });
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
    // The last section may be too short to ever reach the tab bar, so the end of the page counts
    // as reaching it. The 1 allows for fractions: an offset of 1299.4 in a window of 700 ends at
    // 1999.4, which is enough for content of 2000.
    const isAtEnd = contentOffset.y + layoutMeasurement.height >= contentSize.height - 1;
    // The 1 lets a scroll that stops at 547.5 instead of 548 still mark the section that was
    // tapped.
    const reached = SECTION_KEYS.filter((section) => startOf(section) <= contentOffset.y + 1);
    setActiveSection(isAtEnd ? SECTION_KEYS.at(-1) : reached.at(-1));
    setIsHeaderGone(contentOffset.y > HEADER_PRICE_BOTTOM);
  }

  return {
    scrollViewRef,
    activeSection,
    isHeaderGone,
    onScroll,
    topRef,
    // Makes a new function on each render, so React calls the old one with null and the new one
    // with the view. Both happen in the same commit, after which the entry is filled again.
    refOf: (section: SectionKey) => (view: ViewInstance | null) => {
      sections.current[section] = view;
    },
    measure,
    // Reads the positions at the moment of the tap, so it uses the latest measurement. It aims at
    // the same offset that onScroll tests, and the tapped tab becomes the active one on arrival.
    scrollToSection: (section: SectionKey) => scrollViewRef.current?.scrollTo({ y: startOf(section), animated: true }),
  };
}

const styles = StyleSheet.create({
  content: { paddingTop: Spacings.L, paddingHorizontal: Spacings.L },
  waiting: { display: 'none' },
  hints: { gap: Spacings.M, paddingTop: Spacings.L, paddingHorizontal: Spacings.L },
});
