import '../texts';
import { StyleSheet, View } from 'react-native';
import { withBulletPoints } from '#/components/informationDrawer/withBulletPoints';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFont } from '#/designKit/typography/useFont';
import type { InvestmentAccountTierProgressQuery } from '../../../feeTiers/feeTiers.generated';
import { isRankedTier } from '../../../feeTiers/tiers';
import { Flags } from './Flags';
import { InvestmentsFeeTierBadge } from './InvestmentsFeeTierBadge';
import { ProfitLossValueField } from './ProfitLossValueField';
import { SubSectionTitle } from './SubSectionTitle';
import type { PortfolioFigures } from './usePortfolioAndCashValueData';

type Props = {
  data: PortfolioFigures | null;
  tierPricingCustomerProgressData: InvestmentAccountTierProgressQuery['getInvestmentAccountTierProgress'] | undefined;
  /** All investment cash in Hong Kong dollars. With it, the total is the one on the home screen. */
  cashInHkd?: number;
  isCashLoading?: boolean;
  hasError: boolean;
  isLoading: boolean;
  onRetryPress: () => unknown;
};

const CASH_LINE_HEIGHT = 18;
/** Between the lines of the summary. */
const GAPS = 4 * Spacings.S + Spacings.M;

/** As high as what it stands for, so that nothing below moves when the figures arrive. */
function SummarySkeleton({ title }: { title: string }) {
  const [label, total, gain] = [useFont('Label2BoldBlack'), useFont('H2BoldBlack'), useFont('Label1LightGrey700')];
  return (
    <View style={{ minHeight: 2 * label.lineHeight + total.lineHeight + 3 * gain.lineHeight + GAPS }}>
      <SubSectionTitle title={title} bold />
      <View style={styles.total}>
        <CircleLoadingSkeleton radius={15} />
        <RectangleLoadingSkeleton width={140} height={30} borderRadius="circular" />
      </View>
      <View style={styles.placeholders}>
        <RectangleLoadingSkeleton width="100%" height={12} borderRadius="m" />
        <RectangleLoadingSkeleton width="100%" height={12} borderRadius="m" />
      </View>
    </View>
  );
}

/** What the customer's investments are worth, and what they have gained or lost. */
export function PortfolioSummarySection(props: Props) {
  const { data, tierPricingCustomerProgressData: progress, cashInHkd, isCashLoading } = props;
  const { hasError, isLoading, onRetryPress } = props;
  const t = useTranslation();
  const explanation = useIsVisible();
  const title = t('investments.hub.home.portfolio.title');

  if (hasError) return <ErrorBlock imageSize="MODULE" hideDescription onRetryPress={onRetryPress} />;
  if (isLoading || !data || !progress) return <SummarySkeleton title={title} />;

  const gains = [
    { key: 'unrealized', profitLoss: data.unrealizedPnl, percentage: data.unrealizedPnlPercentage },
    { key: 'realized', profitLoss: data.realizedPnl, percentage: data.realizedPnlPercentage },
    { key: 'total', profitLoss: data.totalPnl, percentage: data.totalPnlPercentage },
  ] as const;

  return (
    <View testID="InvestmentPortfolio">
      <View style={styles.head}>
        <SubSectionTitle title={title} bold onPressMoreIcon={explanation.show} />
        {isRankedTier(progress.tierId) && <InvestmentsFeeTierBadge tier={progress.tierId} />}
      </View>
      <View style={styles.total}>
        <Flags exchangeCountry="ALL" />
        <Text type="H2BoldBlack" hasTabularFigures>
          {amountWithCurrency(data.totalValue, data.displayCurrency)}
        </Text>
      </View>
      {cashInHkd === undefined && isCashLoading && (
        <RectangleLoadingSkeleton width={180} height={CASH_LINE_HEIGHT} borderRadius="m" />
      )}
      {cashInHkd !== undefined && (
        <Text type="Label2LightGrey700">
          {t('investments.hub.home.portfolio.withCash', {
            amount: amountWithCurrency(highPrecisionSumValues([data.totalValue, cashInHkd]), data.displayCurrency),
          })}
        </Text>
      )}
      <View style={styles.gains}>
        {gains.map(({ key, ...gain }) => (
          <View key={key} style={styles.gain}>
            <Text type="Label1LightGrey700">{t(`investments.hub.home.portfolio.${key}`)}</Text>
            <ProfitLossValueField {...gain} />
          </View>
        ))}
      </View>
      <ScrollViewDrawer
        isVisible={explanation.isVisible}
        title={t('investments.hub.home.portfolio.info.title')}
        onDismiss={explanation.hide}
        contentContainerStyle={styles.drawer}
      >
        {withBulletPoints(t('investments.hub.home.portfolio.info.description'))}
      </ScrollViewDrawer>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start', gap: Spacings.S },
  total: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, marginBottom: Spacings.S },
  placeholders: { gap: Spacings.M, marginTop: Spacings.S },
  gains: { gap: Spacings.S, marginTop: Spacings.M },
  gain: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: Spacings.M },
  drawer: { paddingHorizontal: Spacings.L, gap: Spacings.S },
});
