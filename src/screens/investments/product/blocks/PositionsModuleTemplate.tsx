import '../texts';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import type { InvestmentCurrency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { DeltaLabel } from '../../common/DeltaLabel';

/** What a position module shows; a product passes its own holding under these names. */
export type PositionsData = {
  totalMarketValue: number;
  tradingCurrency: InvestmentCurrency;
  averageBuyCostPerShare: number;
  sharesQuantity: number;
  unrealizedPnl?: number | null;
  unrealizedPnlPercentage?: number | null;
  totalDividends?: number | null;
};

export type PositionsModuleTemplateProps = {
  /** Nothing shows for a product that is not held. */
  data: PositionsData | undefined;
  averageCostDecimalPlace: number;
  /** Whatever the quantity has when left out. */
  sharesQuantityDecimalPlaces?: number;
  unitsLabel: string;
  dividendsHidden?: boolean;
  isLoading?: boolean;
  hasError?: boolean;
  refetch?: () => unknown;
  moduleContainerStyle?: StyleProp<ViewStyle>;
};

function Figure({ label, value, align = 'left' }: { label: string; value: string; align?: 'left' | 'right' }) {
  return (
    <View style={styles.figure}>
      <Text type="Label2LightGrey700" textAlign={align}>
        {label}
      </Text>
      <Text type="Label1BoldBlack" textAlign={align} hasTabularFigures>
        {value}
      </Text>
    </View>
  );
}

export function PositionsModuleTemplate({
  data,
  averageCostDecimalPlace,
  sharesQuantityDecimalPlaces,
  unitsLabel,
  dividendsHidden = true,
  isLoading,
  hasError,
  refetch,
  moduleContainerStyle,
}: PositionsModuleTemplateProps) {
  const t = useTranslation();
  if (!data && !isLoading && !hasError) return null;

  function renderBody() {
    if (!data) {
      return hasError ? (
        <ErrorBlock imageSize="MODULE" hideDescription onRetryPress={refetch} />
      ) : (
        <View style={styles.placeholders}>
          <RectangleLoadingSkeleton width="100%" height={40} borderRadius="m" />
          <RectangleLoadingSkeleton width="100%" height={40} borderRadius="m" />
        </View>
      );
    }
    const amount = (value: number, decimalPlaces?: number) =>
      amountWithCurrency(value, data.tradingCurrency, decimalPlaces);
    return (
      <View style={styles.body}>
        <View style={styles.headline}>
          <Text type="Label2LightGrey700">{t('investments.positionsModule.value')}</Text>
          <Text type="H3BoldBlack" hasTabularFigures>
            {amount(data.totalMarketValue)}
          </Text>
          {typeof data.unrealizedPnl === 'number' && (
            <DeltaLabel delta={data.unrealizedPnl} deltaPercentage={data.unrealizedPnlPercentage} />
          )}
        </View>
        <Divider />
        <View style={styles.row}>
          <Figure label={unitsLabel} value={formatDecimal(data.sharesQuantity, sharesQuantityDecimalPlaces)} />
          <Figure
            label={t('investments.positionsModule.averageCost')}
            value={amount(data.averageBuyCostPerShare, averageCostDecimalPlace)}
            align="right"
          />
        </View>
        {!dividendsHidden && typeof data.totalDividends === 'number' && (
          <Figure label={t('investments.positionsModule.dividends')} value={amount(data.totalDividends)} />
        )}
      </View>
    );
  }

  return (
    <Module headerTitle={t('investments.positionsModule.title')} moduleContainerStyle={moduleContainerStyle}>
      {renderBody()}
    </Module>
  );
}

const styles = StyleSheet.create({
  placeholders: { gap: Spacings.M },
  body: { gap: Spacings.M },
  headline: { gap: Spacings.XXS },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.M },
  figure: { flexShrink: 1, gap: Spacings.XXS },
});
