/*
 * Builds the fee table out of columns instead of rows: tier names in a fixed column, and beside it
 * a sideways scroll view with one column for each kind of product. Nothing ties a name to its fees
 * but position. Both sides must therefore use the same cell heights and the same order of tiers,
 * which the names take from TIER_NAMES and the fees from INVESTMENT_TIER_ID_ORDERED_LIST.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { floatToPercent } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { formatMinimumAmountBenefitText, formatValuePerScheme } from '../feeFormats';
import type { InvestmentStaticConfigurationQuery, TradingFeeFragment } from '../feeTiers.generated';
import { type FundTierBenefits, findMutualFundTierDataFromId, INVESTMENT_TIER_ID_ORDERED_LIST } from '../tiers';
import { TierNameBenefitColumn } from './TierNameBenefitColumn';

type Props = {
  /**
   * May come in any order and may lack a tier, since each one is looked up by its id.
   */
  benefits: InvestmentStaticConfigurationQuery['getInvestmentStaticConfiguration']['tierConfigs'];
  fundBenefits: FundTierBenefits | undefined;
};

/**
 * Funds have no minimum, and neither has a missing fee; the value then stands alone in its cell.
 */
type Cell = { value: string; minimum?: string };

/** Fees by tier. The names stay while the columns scroll. */
export function BenefitsTable({ benefits, fundBenefits }: Props) {
  const t = useTranslation();
  // A missing fee becomes an empty cell and not a missing one, or the fees below it would move up
  // beside the wrong tier.
  const tradingCell = (fee: TradingFeeFragment | undefined): Cell =>
    fee
      ? {
          value: formatValuePerScheme(t, fee.fee, fee.scheme),
          minimum: formatMinimumAmountBenefitText(t, fee.minimumAmount),
        }
      : { value: '' };
  // Puts the configurations in the order of the rows. A tier without one keeps its place as
  // undefined: with only the first and third found, the result is first, undefined, third.
  const configs = INVESTMENT_TIER_ID_ORDERED_LIST.map((tier) => benefits.find(({ tierId }) => tierId === tier));

  // Titles serve as React keys too, so no two columns may have the same one. The funds column
  // reads fundBenefits by tier, apart from the configurations behind the other three.
  const columns: { title: string; cells: Cell[] }[] = [
    { title: t('investments.fee.tier.page.benefits.hk'), cells: configs.map((one) => tradingCell(one?.hkStocks)) },
    { title: t('investments.fee.tier.page.benefits.us'), cells: configs.map((one) => tradingCell(one?.usStocks)) },
    {
      title: t('investments.fee.tier.page.benefits.crypto'),
      cells: configs.map((one) => tradingCell(one?.virtualAssets)),
    },
    {
      title: t('investments.fee.tier.page.benefits.funds'),
      cells: INVESTMENT_TIER_ID_ORDERED_LIST.map((tier) => ({
        value: floatToPercent(findMutualFundTierDataFromId(tier, fundBenefits)?.subscriptionFee),
      })),
    },
  ];

  return (
    <View style={styles.table}>
      <View>
        <View style={[styles.cell, styles.head]}>
          <Text type="Label2MediumBlack">{t('investments.fee.tier.learnMore.page.table.tier')}</Text>
        </View>
        <TierNameBenefitColumn cellStyle={styles.cell} />
      </View>
      <SidewaysScrollView tabIndex={0} showsHorizontalScrollIndicator>
        {columns.map(({ title, cells }) => (
          <View key={title} style={styles.column}>
            <View style={[styles.cell, styles.head]}>
              <Text type="Label2MediumBlack">{title}</Text>
            </View>
            {cells.map(({ value, minimum }, index) => (
              <View key={INVESTMENT_TIER_ID_ORDERED_LIST[index]} style={styles.cell}>
                <Text type="Label2BoldBlack">{value}</Text>
                {minimum ? <Text type="Label2LightGrey700">{minimum}</Text> : null}
              </View>
            ))}
          </View>
        ))}
      </SidewaysScrollView>
    </View>
  );
}

/**
 * Fixed heights keep names and fees level across the two sides. The head's 40 overrides the cell's
 * 52, so the third tier starts at 40 + 2 × 52 = 144 on both. A value and its minimum have to fit
 * within one cell.
 */
const styles = StyleSheet.create({
  table: { flexDirection: 'row' },
  column: { minWidth: 120 },
  cell: { height: 52, justifyContent: 'center', paddingRight: Spacings.SM },
  head: { height: 40, borderBottomWidth: 1, borderBottomColor: Colors.Supporting.grey200 },
});
