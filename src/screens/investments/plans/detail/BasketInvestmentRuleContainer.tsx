/*
 * Shows a basket plan's detail screen with the share each stock has in the basket. The basket is
 * fetched by the rule's id and serves twice: its allocations fill the card, and its template
 * source and name are needed to open the order screen for editing. The trading activation is read
 * once and used both for the hints and as a gate in `edit`.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { formatDecimal } from '#/components/numbers/decimalText';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { EXCHANGE_COUNTRY_CODE } from '#/domain/investments/baskets/constants';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { useInvestmentBasketByRuleQuery } from '../../baskets/common/baskets.generated';
import { useUsTradeActivation } from '../../lists/trade/useUsTradeActivation';
import { InvestmentRuleScreenView, type RuleContainerProps } from './InvestmentRuleScreenView';
import { useBuyingHints } from './useBuyingHints';

/**
 * Placeholder rows for the time of loading; the names serve only as React keys.
 */
const LOADING_ROWS = ['first', 'second', 'third'];

export function BasketInvestmentRuleContainer(props: RuleContainerProps) {
  const t = useTranslation();
  const { id } = props.investmentRule;
  const activation = useUsTradeActivation(EXCHANGE_COUNTRY_CODE);
  const hints = useBuyingHints(activation);
  // The second argument picks the basket out of the response, so `data` is the basket itself and
  // is empty until one has arrived.
  const {
    data: basket,
    isLoading,
    refetch,
  } = useQueryState(
    useInvestmentBasketByRuleQuery({ variables: { input: { investmentRuleId: id } } }),
    ({ investmentBasketByRule }) => investmentBasketByRule,
  );

  // Order matters here. Without a basket there is nothing to pass on, so nothing happens; a
  // customer who still needs activation is sent there; only then does the order screen open. The
  // rule's id goes along with the template's source and name, so that screen is told which plan is
  // meant.
  function edit() {
    if (!basket) return;
    if (activation.isNeeded) return activation.onPress();
    NavigationService.navigateWithParams(Routes.InvestmentsAssetBasketOrderScreen, {
      source: basket.templateSource,
      name: basket.templateName,
      investmentRuleId: id,
    });
  }

  // `isEditUnready` comes after the spread hints because it must replace theirs: editing waits for
  // the basket as well as for whatever the hints wait for. Below, a basket already at hand is
  // shown even during a reload, placeholders appear only without one, and the error with its retry
  // is left for the case of neither basket nor loading.
  return (
    <InvestmentRuleScreenView {...props} {...hints} isEditUnready={!basket || hints.isEditUnready} onRequestEdit={edit}>
      {basket || isLoading ? (
        <Card disableShadow py="S">
          <SectionHeader title={t('investments.recurringRule.detail.allocation')} />
          {basket
            ? basket.allocations.map(({ ric, percentage }) => (
                <View key={ric} style={styles.asset}>
                  <Text type="Label1MediumBlack">{formatStockTitle(ric)}</Text>
                  <Text type="Label1LightBlack" textAlign="right" hasTabularFigures>
                    {formatDecimal(percentage)}%
                  </Text>
                </View>
              ))
            : LOADING_ROWS.map((row) => (
                <View key={row} style={styles.asset}>
                  <RectangleLoadingSkeleton width={100} height={20} borderRadius="m" />
                  <RectangleLoadingSkeleton width={40} height={20} borderRadius="m" />
                </View>
              ))}
        </Card>
      ) : (
        <ErrorBlock onRetryPress={refetch} />
      )}
    </InvestmentRuleScreenView>
  );
}

const styles = StyleSheet.create({
  asset: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacings.M,
    paddingVertical: Spacings.S,
    paddingHorizontal: Spacings.L,
  },
});
