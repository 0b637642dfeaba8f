/*
 * Shows one virtual asset with its price, chart, position and description, and starts buying or
 * selling it. The symbol in the route drives the requests for quote, chart and checks, while the
 * holdings are loaded as a whole and searched for it. The checks decide on the note in the middle
 * of the page and on the footer's buttons. The page itself waits only for the quote and, briefly,
 * for the holdings. The hooks come before the early returns and have to stay there, as React needs
 * them in the same order on every render.
 */
import '../../common/permissions/texts';
import './texts';
import '../../product/texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { formatDecimal } from '#/components/numbers/decimalText';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { InvestmentCurrency, InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { getNonStockPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';
import { isActiveInvestmentAccountStatus } from '#/domain/investments/isActiveInvestmentAccountStatus';
import { injectSlashToTicker, stripSuffix } from '#/domain/investments/virtualAssets/symbols';
import { useChecks } from '../../common/permissions/useChecks';
import { useForceEmailVerificationAction } from '../../common/permissions/useForceEmailVerificationAction';
import { ChartTypeSelector } from '../../product/blocks/ChartTypeSelector';
import { PositionsModuleTemplate } from '../../product/blocks/PositionsModuleTemplate';
import { Price } from '../../product/blocks/Price';
import { PriceRange } from '../../product/blocks/PriceRange';
import { ProductLogoNameAndLabels } from '../../product/blocks/ProductLogoNameAndLabels';
import { ChartType } from '../../product/chart/ChartType';
import { RecordTime } from '../../product/chart/RecordTime';
import { StockLineChart } from '../../product/chart/StockLineChart';
import { useStockLineChart } from '../../product/chart/useStockLineChart';
import { useStockPrices } from '../../product/chart/useStockPrices';
import { OpenPriceAndVolume } from '../../product/page/OpenPriceAndVolume';
import { usePriceRange } from '../../product/stats/usePriceRange';
import { useStockLabels } from '../../product/stats/useStockLabels';
import { useKnownInvestmentAccount } from '../../product/useKnownInvestmentAccount';
import { useAssetNameTranslation } from '../data/useAssetNameTranslation';
import { useCryptoHoldings } from '../data/useCryptoHoldings';
import { AboutVA } from './AboutVA';
import { EligibilityModal } from './EligibilityModal';
import { Footer } from './Footer';
import { useBlockedInsightDescription } from './useBlockedInsightDescription';
import { trackTrade, useBuyAction } from './useBuyAction';
import { useVADetails } from './useVADetails';

export function InvestmentsVADetailsScreen({ route }: ScreenProps<'InvestmentsVADetailsScreen'>) {
  const { ric, defaultIsRecurring = false } = route.params;
  const startsPlans = useTypedSelector(({ investments }) => investments.startsPlans);
  const t = useTranslation();
  // The footer's height is measured on layout and added to the bottom padding of the scrolling
  // page, so the last block can be scrolled clear of the buttons.
  const footer = useComponentLayout();
  const eligibility = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // Called for what it does, as nothing is taken from it. The account status is read from the
  // store on the next line.
  useKnownInvestmentAccount();
  const accountStatus = useTypedSelector(({ investments }) => investments.accountStatus);
  const [chartType, setChartType] = useState<ChartType>(ChartType.OneDay);

  const details = useVADetails(ric);
  const quote = details.quotesData;
  const { points, hasError: hasChartError, refetch: refetchChart } = useStockPrices(ric, chartType);
  const { holdingData, isHoldingsLoading, holdingsError, refetchHoldings } = useCryptoHoldings();
  const checks = useChecks({ ric });
  const getAssetName = useAssetNameTranslation();

  const firstPrice = points?.[0]?.y;
  // The change over the chosen period is the last trade price less the first point of the chart:
  // from 100 to 103 it is 3. It is null until both are there, and also when the first price is 0.
  // Another chart type loads other points and so gives another change.
  const chart = useStockLineChart(points, quote && firstPrice ? quote.lastTradePrice - firstPrice : null, chartType);
  const range = usePriceRange(quote, InvestmentExchangeCountryCode.Us);
  // One pull renews all that the page shows. A new source of data on this screen belongs in this
  // list, or it stays old after a pull.
  const refresh = usePullToRefresh([
    details.refetchQuotes,
    details.refetchInfo,
    refetchChart,
    refetchHoldings,
    checks.runChecks,
    checks.refetchAnswers,
  ]);
  // Shared by buying and selling, so an unverified email leads to the same alert from either
  // button. The hook supplies the description and the title is set here.
  const { handleEmailUnverified } = useForceEmailVerificationAction(Routes.InvestmentsVADetailsScreen, (description) =>
    openErrorAlert({ title: t('investments.stockDetails.error.emailVerifying.title'), description }),
  );
  const { buyBlockedReason, sellBlockedReason } = checks;
  const insight = useBlockedInsightDescription(buyBlockedReason?.reason, sellBlockedReason?.reason, eligibility.show);
  const buy = useBuyAction({
    ric,
    baseAsset: quote?.baseAsset,
    // Whoever has set up the plan that they came for comes back here, and buys once.
    defaultIsRecurring: defaultIsRecurring && startsPlans,
    buyBlockedReason,
    handleEmailUnverified,
    openErrorAlert,
    // Onboarding for virtual assets opens only from an active investment account. Any other status
    // goes back to the start of the investments stack.
    startOnboarding: () =>
      isActiveInvestmentAccountStatus(accountStatus)
        ? NavigationService.navigateWithParams(Routes.InvestmentsVAOnboardScreen)
        : // It opens on the application, or on where that stands.
          NavigationService.popTo(Routes.InvestmentsStack),
  });

  // Undefined while the holdings load, after a failure and when the customer owns none of this
  // asset. In all three cases there is no Sell button and no label for owning it; the positions
  // block gets the loading and error flags to tell them apart.
  const holding = holdingData.find(({ key }) => key === ric);
  const labels = useStockLabels({
    owned: holding !== undefined,
    todayHighPrice: quote?.todayHighPrice,
    todayLowPrice: quote?.todayLowPrice,
    highPrices: { [RecordTime.Record52Week]: quote?.highPrice52Weeks },
    lowPrices: { [RecordTime.Record52Week]: quote?.lowPrice52Weeks },
  });

  // The labels stand on top, and a notice above the figures. Neither is to push the rest away from a finger.
  const isWaitingForLabels = useBriefWait(isHoldingsLoading, FOR_TWO_ANSWERS);
  // Holds back only the blocks below the note. The price, the chart and the footer are already
  // there, whereas waiting for the labels keeps the whole page behind the loading wheel.
  const isWaitingForNotice = useBriefWait(checks.isFirst, FOR_TWO_ANSWERS);

  // The full-screen error is for a page that has nothing to show. Once there is a quote, a failed
  // refresh leaves it in place. The order matters too: with the next check first, a failed first
  // request would show the loading wheel and offer no way to try again.
  if (!quote && details.quotesError) return <FullscreenError withNavbar refetch={details.refetchQuotes} />;
  if (!quote || isWaitingForLabels) return <FullscreenLoadingWheel withNavbar />;

  const { baseAsset, lastTradePrice } = quote;
  const name = getAssetName(baseAsset);
  // The last trade price sets the decimals for the market prices on the page, so that high, low
  // and open line up with it. The average buy cost gets decimals of its own further down, since it
  // can be of quite another size.
  const decimalPlaces = getNonStockPriceSupportedDecimalPlaces(lastTradePrice);
  const formatPrice = (price: number) => formatDecimal(price, decimalPlaces);

  // The press is tracked before the email check, so it counts even when the customer is sent to
  // verify their email and never reaches the sell screen.
  function sell() {
    trackTrade('SELL', ric, baseAsset);
    if (sellBlockedReason?.divertsTo === 'EMAIL_VERIFICATION') return handleEmailUnverified();
    NavigationService.navigateWithParams(Routes.InvestmentsVASellScreen, { symbol: ric });
  }

  // A blocked trade keeps its button working as long as the block has a divertsTo, because the
  // press then leads to what has to be done first. A block without one disables Buy and removes
  // Sell. Failed checks do the same to both, and the note then shows the general error unless it
  // has a description of its own. Sell also needs a holding.
  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={injectSlashToTicker(stripSuffix(ric), baseAsset)} />
      <PullToRefresh {...refresh}>
        <ScrollView contentContainerStyle={[styles.page, { paddingBottom: footer.height + Spacings.L }]}>
          <View style={styles.inset}>
            <ProductLogoNameAndLabels
              logo={<StockCompanyLogo ticker={baseAsset} size="MD" />}
              name={name}
              subtitle={baseAsset}
              labels={labels}
            />
            <Price
              price={lastTradePrice}
              currency={InvestmentCurrency.Usd}
              delta={range.delta}
              formatPrice={formatPrice}
            />
          </View>
          <StockLineChart
            chart={chart}
            chartType={chartType}
            formatPrice={formatPrice}
            hasError={hasChartError}
            refetch={refetchChart}
          />
          <OpenPriceAndVolume
            chartType={chartType}
            openPrice={quote.openPrice}
            volume={undefined}
            formatPrice={formatPrice}
          />
          <ChartTypeSelector selected={chartType} onSelect={setChartType} />
          <NoteCard
            isVisible={insight.description !== '' || checks.hasError}
            title={insight.title}
            description={insight.description || t('investments.va.details.error')}
            secondaryBtn={
              insight.onDetailPress && {
                label: t('investments.va.details.blocks.risk.cta'),
                onPress: insight.onDetailPress,
              }
            }
          />
          {!isWaitingForNotice && (
            <View style={styles.inset}>
              <PriceRange {...range} formatPrice={formatPrice} periodLabel={t('investments.va.details.lastDay')} />
              <PositionsModuleTemplate
                data={
                  holding && {
                    totalMarketValue: holding.marketValue.amount,
                    tradingCurrency: InvestmentCurrency.Usd,
                    averageBuyCostPerShare: holding.averageBuyCost,
                    sharesQuantity: holding.quantity,
                  }
                }
                averageCostDecimalPlace={getNonStockPriceSupportedDecimalPlaces(holding?.averageBuyCost ?? 0)}
                unitsLabel={t('investments.va.details.units')}
                isLoading={isHoldingsLoading}
                hasError={holdingsError}
                refetch={refetchHoldings}
              />
              <AboutVA ric={ric} longName={name} />
            </View>
          )}
        </ScrollView>
      </PullToRefresh>
      <Footer
        showBuyButton={!checks.hasError && (!buyBlockedReason || buyBlockedReason.divertsTo !== undefined)}
        showSellButton={
          holding !== undefined && !checks.hasError && (!sellBlockedReason || sellBlockedReason.divertsTo !== undefined)
        }
        isBuyButtonLoading={checks.isLoading}
        isSellButtonLoading={checks.isLoading}
        onBuyPress={buy}
        onSellPress={sell}
        onLayout={footer.onLayout}
      />
      <EligibilityModal
        {...eligibility}
        onCTAPress={() => {
          // The visibility belongs to this screen and not to the route, so navigating alone
          // wouldn't reset it, and the drawer could still be open on coming back.
          eligibility.hide();
          NavigationService.navigateWithParams(Routes.InvestmentsProfileHub);
        }}
      />
      {errorAlert}
    </>
  );
}

/**
 * The side margin is on inset and not on page, because the chart and its selector lie outside the
 * inset blocks and can use the full width.
 */
const styles = StyleSheet.create({
  page: { gap: Spacings.M, paddingTop: Spacings.S },
  inset: { gap: Spacings.L, marginHorizontal: Spacings.L },
});
