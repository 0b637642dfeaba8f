/*
 * Lays out the home tab of the investments hub: action buttons, notices, portfolio and cash,
 * holdings or watchlist, a banner, activities and offerings. The queries for these parts are
 * mostly started here and their results passed down, so that one pull can refetch them together
 * and one cash reading can serve the action panel, the summary and the cash section. The chosen
 * tab comes from the hub's context rather than from local state. Alerts and the drawer are
 * rendered beside the scrolling content, while the hooks that open them are called here.
 */
import './texts';
import { use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { InformationDrawer } from '#/components/informationDrawer/InformationDrawer';
import { withBulletPoints } from '#/components/informationDrawer/withBulletPoints';
import { useCardMargin } from '#/components/listingCard/useCardMargin';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { combineQueries } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Module } from '#/designKit/moduleContainer/Module';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { HighlightTooltip } from '../../explore/HighlightTooltip';
import { useInvestmentAccountTierProgress } from '../../feeTiers/useInvestmentAccountTierProgress';
import { IpoModule } from '../../ipos/module/IpoModule';
import { InvestmentsHubContext } from '../InvestmentsHubContext';
import { IneligibleForAllInvestmentProductsTooltip } from '../notices/IneligibleForAllInvestmentProductsTooltip';
import { RequestedDocumentsNotice, useRequestedDocuments } from '../notices/RequestedDocumentsNotice';
import { ServiceLimitationTooltip, useServiceLimitationTooltip } from '../notices/serviceLimitation';
import { HomeActionPanel } from './actions/HomeActionPanel';
import { useCanTransferOut } from './actions/useCanTransferOut';
import { useIpoAvailableCount } from './actions/useIpoAvailableCount';
import { ActivitiesModule } from './activities/ActivitiesModule';
import { useActivitiesData } from './activities/useActivitiesData';
import { HoldingsSection } from './holdings/HoldingsSection';
import { TapToggle } from './holdings/TapToggle';
import { useHoldingsData } from './holdings/useHoldingsData';
import { Watchlist } from './holdings/Watchlist';
import { CashSection } from './summary/CashSection';
import { PortfolioSummarySection } from './summary/PortfolioSummarySection';
import { usePortfolioAndCashValueData } from './summary/usePortfolioAndCashValueData';
import { useZephyrBanner } from './zephyr/useZephyrBanner';
import { ZephyrBanner } from './zephyr/ZephyrBanner';

/** The customer's own investments, and the ways from here. */
export function HomeTab() {
  const t = useTranslation();
  const paddingHorizontal = useCardMargin();
  const aboveTabBar = useBottomTabBarAwareStyle(Spacings.XXL);
  // Holds the selected tab and its setter. HoldingsSection reads its folded sections from the same
  // context, so those survive a switch to the watchlist, which unmounts the section.
  const { home } = use(InvestmentsHubContext);

  const portfolio = usePortfolioAndCashValueData();
  // The rest, without the data, is the query's status, and goes into the combined summary below.
  const { data: tierProgress, ...tier } = useInvestmentAccountTierProgress();
  // The refetch is taken out for the pull to refresh; what remains is spread into HoldingsSection
  // as its props.
  const { refetchAll: refetchHoldings, ...holdings } = useHoldingsData();
  const ipos = useIpoAvailableCount();
  // Undefined until the cash value has been read. The action panel relies on that to tell whether
  // “Move money” can open its menu.
  const tmAccountId = portfolio.cashValueDataProps?.tmAccountId;
  const activities = useActivitiesData();
  const documents = useRequestedDocuments();
  const serviceLimitation = useServiceLimitationTooltip();
  // The check is handed to the action panel, but its alert has to be rendered here, at the end of
  // the tree, or a refusal would show nothing.
  const transferOut = useCanTransferOut();
  const { componentProps: zephyr, refetchMember } = useZephyrBanner();

  // The summary needs both, so a failed tier must count as a failure, or it would load for ever.
  const summary = combineQueries(
    {
      isLoading: portfolio.isPortfolioDataLoading,
      hasError: portfolio.hasPortfolioDataError,
      refetch: portfolio.refetchPortfolioData,
    },
    tier,
  );
  // The member's refetch is optional and is spread in only when there is one, so the list has five
  // entries or six and no undefined among them. The cash is refetched on its own because the
  // summary's status is built from the portfolio and the tier alone.
  const refresh = usePullToRefresh([
    summary.refetch,
    portfolio.refetchCashValueData,
    refetchHoldings,
    ipos.refetch,
    activities.refetchActivitiesData,
    ...(refetchMember ? [refetchMember] : []),
  ]);

  // While the service limitation is unknown, the content below the action panel is styled with
  // display 'none' instead of being left out. It stays mounted, so its hooks go on working, and
  // the notice doesn't push the modules down when it arrives. The action panel, the drawer and the
  // alert lie outside that view and are not hidden with it. Under the toggle, a selected tab other
  // than 'holdings' shows the watchlist.
  return (
    <>
      <PullToRefresh {...refresh}>
        <ScrollView>
          <HomeActionPanel
            tmAccountId={tmAccountId}
            cash={{
              isLoading: portfolio.isCashValueDataLoading,
              hasError: portfolio.hasCashValueDataError,
              refetch: portfolio.refetchCashValueData,
            }}
            availableIpoCount={ipos.availableCount}
            canTransferOut={transferOut.canTransferOut}
          />
          <View
            style={[styles.content, { paddingHorizontal }, aboveTabBar, serviceLimitation.isUnknown && styles.waiting]}
          >
            <Notice documents={documents} serviceLimitation={serviceLimitation} />
            <Module moduleBodyStyle={styles.summary}>
              <PortfolioSummarySection
                data={portfolio.portfolioDataProps}
                tierPricingCustomerProgressData={tierProgress}
                cashInHkd={portfolio.cashValueDataProps?.totalCashInHkd}
                isCashLoading={portfolio.isCashValueDataLoading}
                hasError={summary.hasError}
                isLoading={summary.isLoading}
                onRetryPress={summary.refetch}
              />
              <Divider />
              <CashSection {...portfolio} />
            </Module>
            <HighlightTooltip />
            <TapToggle selectedTab={home.selectedTab} onPressTab={home.setSelectedTab} />
            {home.selectedTab === 'holdings' ? <HoldingsSection {...holdings} /> : <Watchlist />}
            <ZephyrBanner {...zephyr} />
            <ActivitiesModule useActivitiesData={activities.activitiesData} filter={activities.activityFilter} />
            <IpoModule />
          </View>
        </ScrollView>
      </PullToRefresh>
      <InformationDrawer
        modal={serviceLimitation.drawer}
        title={t('investments.postOnboardHint.serviceLimitation.title')}
      >
        {withBulletPoints(t('investments.postOnboardHint.serviceLimitation.drawer'))}
      </InformationDrawer>
      {transferOut.errorAlert}
    </>
  );
}

/**
 * Both types are taken from the hooks' return values, so a change in a hook shows up here as a
 * type error.
 */
type NoticeProps = {
  documents: ReturnType<typeof useRequestedDocuments>;
  serviceLimitation: ReturnType<typeof useServiceLimitationTooltip>;
};

/**
 * A requested document takes the place that is kept for the notice about services, so that it pushes nothing away from
 * a finger. Who can't invest in anything is always told so.
 */
function Notice({ documents, serviceLimitation }: NoticeProps) {
  const { common } = use(InvestmentsHubContext);
  // Either false or the notice itself, so it can be rendered as it is or tested for truth.
  const requested = documents.isAnyMissing && <RequestedDocumentsNotice />;
  if (common.isIneligibleForAllInvestmentProducts) {
    return (
      <>
        {requested}
        <IneligibleForAllInvestmentProductsTooltip isVisible />
      </>
    );
  }
  // By now the customer can invest in something, so a requested document stands alone and the
  // service notice is not rendered at all.
  if (requested) return requested;
  // The service notice must not appear and then give way to a requested document. If it is ready
  // to show but the documents are still loading, it therefore counts as awaited. Once they have
  // loaded with none missing, its own isAwaited decides again. The prop is set after the spread,
  // since the later value wins.
  const isAwaited = serviceLimitation.isAwaited || (serviceLimitation.isVisible && documents.isLoading);
  return <ServiceLimitationTooltip {...serviceLimitation} isAwaited={isAwaited} />;
}

/**
 * 'waiting' comes last in the content's style list, so its display value wins over the styles
 * before it.
 */
const styles = StyleSheet.create({
  content: { gap: Spacings.L, paddingTop: Spacings.L },
  summary: { gap: Spacings.M },
  waiting: { display: 'none' },
});
