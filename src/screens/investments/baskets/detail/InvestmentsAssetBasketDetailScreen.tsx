/*
 * Shows one basket template with its performance, description, holdings and the customer's plans,
 * above a button that leads to the order. The route carries just the source and name; the template
 * is looked up in the list of its source, while title and texts come from translations and can
 * stand before it arrives. Loading, failure and a template missing from the list are told apart
 * here and passed down as flags. The button waits for the template and the account, and goes
 * through US trading activation first where that is needed.
 */
import '#/domain/investments/baskets/texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { FontHierarchy } from '#/designKit/typography/FontType';
import { getLineHeight } from '#/designKit/typography/getFonts';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { AssetBasketIcon } from '#/domain/investments/baskets/AssetBasketIcon';
import { EXCHANGE_COUNTRY_CODE } from '#/domain/investments/baskets/constants';
import { useAssetBasketTemplateTranslations } from '#/domain/investments/baskets/useAssetBasketTemplateTranslations';
import { DeltaLabel } from '../../common/DeltaLabel';
import { useUsTradeActivation } from '../../lists/trade/useUsTradeActivation';
import { TradeNotices } from '../../product/TradeNotices';
import { useIsBarredFromBuying } from '../../product/useIsBarredFromBuying';
import { useKnownInvestmentAccount } from '../../product/useKnownInvestmentAccount';
import { BasketGone } from '../common/BasketGone';
import { useBasketTemplate } from '../common/useBasketTemplates';
import { AssetsTitle } from './AssetsTitle';
import { BasketAssetRow } from './BasketAssetRow';
import { BasketPlans, useBasketPlans } from './BasketPlans';
import { LastUpdate } from './LastUpdate';

export function InvestmentsAssetBasketDetailScreen({ route }: ScreenProps<'InvestmentsAssetBasketDetailScreen'>) {
  const { source, name } = route.params;
  const t = useTranslation();
  const dates = useDayjsi18n();
  // CtaFooter reports its size through onLayout. That height is added to the scroll padding, so
  // the last plan can be scrolled clear of the button.
  const footer = useComponentLayout();
  // Looked up by identifier, so these texts don't wait for the query and stay readable when it
  // fails.
  const { title, description, information } = useAssetBasketTemplateTranslations()({ source, name });
  // A failed refetch can leave hasError set beside a template. The error block therefore also asks
  // for a missing template, and holdings already loaded stay on screen.
  const { template, isListed, hasError, refetch } = useBasketTemplate({ source, name });
  // Queried here and not in the list below, because pull to refresh needs its refetch.
  const plans = useBasketPlans({ source, name });
  // One pull reloads both the templates and the plans, since the page shows figures from the two
  // queries.
  const refresh = usePullToRefresh([refetch, plans.refetch]);
  // Until this is true the order button stays disabled. It also goes into the check for barred
  // customers and into their notices.
  const isAccountKnown = useKnownInvestmentAccount();
  const activation = useUsTradeActivation(EXCHANGE_COUNTRY_CODE);
  // Has two effects that belong together: it disables the button and shows the notices in the
  // scroll area. Changing one alone would leave a dead button without a reason, or a reason beside
  // a working button.
  const isBarred = useIsBarredFromBuying(isAccountKnown);
  // True until the first answer, good or bad. With neither template, list nor error it is true; an
  // error without data makes it false, which swaps the skeletons for the error block and lets the
  // plans appear.
  const isLoading = !template && !isListed && !hasError;

  // Waits for isListed, as a missing template alone could just mean loading. It stands below the
  // hooks because a refetch can drop the template while the screen is open, and the hooks must
  // still run in the same order.
  if (isListed && !template) return <BasketGone template={{ source, name }} />;

  // From here on a missing template means loading or failure. The performance row is left out on
  // failure, since its skeletons stand for an undefined change and would otherwise stay for good.
  // Dividers go above the holdings from the second on, so three holdings get two.
  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('investments.assetBasket.basketDetails.title')} />
      <PullToRefresh {...refresh}>
        <ScrollView contentContainerStyle={{ paddingBottom: footer.height + Spacings.L }}>
          <View style={styles.top}>
            <AssetBasketIcon size="MD" />
            <Text type="H2BoldBlack" role="heading" textAlign="center">
              {title}
            </Text>
            <Text type="BodyLightGrey700" textAlign="center">
              {description}
            </Text>
            {(template || isLoading) && (
              <View style={styles.performance}>
                <Performance label={t('investments.assetBasket.list.change')} change={template?.percentageChange1Day} />
                <Performance
                  label={t('investments.assetBasket.list.changeYear')}
                  change={template?.percentageChange1Year}
                />
              </View>
            )}
          </View>
          {isBarred && (
            <View style={styles.notice}>
              <TradeNotices isAccountKnown={isAccountKnown} />
            </View>
          )}
          <Card mx="L" px="L" py="M" disableShadow>
            <Text type="Label1BoldBlack" mb="XS">
              {t('investments.assetBasket.basketDetails.about')}
            </Text>
            <Text type="Label1LightGrey700">{information}</Text>
          </Card>
          {hasError && !template ? (
            <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />
          ) : (
            <View style={styles.assets}>
              <AssetsTitle isLoading={isLoading} assetsNumber={template?.holdings.length ?? 0} />
              <LastUpdate
                isLoading={isLoading}
                lastUpdate={
                  template
                    ? t('investments.assetBasket.basketDetails.lastUpdate', {
                        time: dates.getLocalisedFormat('timeDayMonth', template.updatedAt),
                      })
                    : ''
                }
              />
              {template?.holdings.map((holding, index) => (
                <View key={holding.ric ?? holding.stockNameEn}>
                  {index > 0 && <Divider />}
                  <BasketAssetRow holding={holding} />
                </View>
              ))}
            </View>
          )}
          <BasketPlans plans={plans.plans} isHeldBack={isLoading} />
        </ScrollView>
      </PullToRefresh>
      <CtaFooter
        onLayout={footer.onLayout}
        fallbackBackgroundColor={Colors.Supporting.background}
        primaryBtn={{
          label: t('investments.assetBasket.basketDetails.order'),
          isDisabled: !template || !isAccountKnown || isBarred,
          // Activation comes before the order: while it is needed, a press starts it and does not
          // open the order screen. The order gets the same source and name that this screen was
          // opened with.
          onPress: () =>
            activation.isNeeded
              ? activation.onPress()
              : NavigationService.navigateWithParams(Routes.InvestmentsAssetBasketOrderScreen, { source, name }),
        }}
      />
    </>
  );
}

/** While the bank is asked, the figure has its room. */
function Performance({ label, change }: { label: string; change: number | undefined }) {
  // The skeleton takes the height of a Body line at the current font scale, so the label below
  // hardly moves when the figure arrives. Just undefined counts as waiting; a change of 0 is shown
  // as a figure.
  const { getResponsiveFontValue } = useDimensions();
  return (
    <View style={styles.figure}>
      {change === undefined ? (
        <RectangleLoadingSkeleton
          width={64}
          height={getLineHeight(FontHierarchy.Body, getResponsiveFontValue)}
          borderRadius="m"
        />
      ) : (
        <DeltaLabel deltaPercentage={change} fontType="BodyBoldBlack" />
      )}
      <Text type="Label2LightGrey700">{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: Spacings.S, padding: Spacings.L },
  performance: { flexDirection: 'row', gap: Spacings.XL, marginTop: Spacings.S },
  figure: { alignItems: 'center' },
  notice: { gap: Spacings.M, marginHorizontal: Spacings.L, marginBottom: Spacings.M },
  assets: { margin: Spacings.L },
});
