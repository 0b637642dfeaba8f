/*
 * Draws the card of this month's spending: a total, then up to four categories with their amounts
 * and share bars. The outer component runs the query and leaves loading and failure to
 * SummaryCard, while Categories draws the answer, including one with no spending. Hiding balances
 * masks the amounts and removes the bars.
 */
import { StyleSheet, View } from 'react-native';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { getCategoryLabel } from '#/domain/activities/records/activityCategories';
import {
  type SpendingByCategoryQuery,
  useSpendingByCategoryQuery,
} from '#/domain/activities/summary/summaries.generated';
import { getRecentMonths } from '#/screens/activity/summary/getRecentMonths';
import { CardAmount } from './CardAmount';
import { CARD_PADDING_HORIZONTAL } from './CardsCarousel';
import { SummaryCard } from './SummaryCard';
import './texts';

const MAX_CATEGORIES = 4;
const BAR_HEIGHT = 6;

export function SpendingSummaryCard() {
  const t = useTranslation();
  // Asks for a single month, counted from today in Hong Kong. As on the cash flow card, the arrow
  // around refetch drops whatever the press passes.
  const { data, loading, refetch } = useSpendingByCategoryQuery({
    variables: getRecentMonths(1, undefined, useHongKongToday()),
  });

  return (
    <SummaryCard
      title={t('dashboard.spending.title')}
      onTitlePress={() => NavigationService.navigateWithParams(Routes.AnalyticsHome)}
      isLoading={loading}
      onRetry={() => refetch()}
    >
      {data && <Categories categories={data.spendingByCategory} />}
    </SummaryCard>
  );
}

function Categories({ categories }: { categories: SpendingByCategoryQuery['spendingByCategory'] }) {
  const t = useTranslation();
  const { hasHiddenBalance } = useHideBalance();

  // An empty list is a successful answer, not a failure, so it gets its own picture and text and
  // never reaches SummaryCard's error block.
  if (categories.length === 0) {
    return (
      <View style={styles.empty}>
        <Illustration imageType="noActivity" imageSize="MODULE" />
        <Text type="Label1LightGrey700">{t('dashboard.spending.none')}</Text>
      </View>
    );
  }

  // The headline adds up all categories, not just the rows shown: with 400, 300, 200, 100 and 50
  // it reads 1050, while the four rows come to 1000. The rows are the first four in the order
  // received, as nothing here sorts them.
  return (
    <View style={styles.list}>
      <CardAmount
        fontType="H2BoldBlack"
        hkdAmount={highPrecisionSumValues(categories.map(({ totalAmount }) => totalAmount))}
      />
      {categories.slice(0, MAX_CATEGORIES).map(({ category, totalAmount, percentage }) => (
        <View key={category}>
          <View style={styles.line}>
            <Text type="Label1LightBlack" numberOfLines={1}>
              {getCategoryLabel(t, category)}
            </Text>
            <CardAmount hkdAmount={totalAmount} />
          </View>
          <View style={styles.track}>
            {!hasHiddenBalance && <View style={[styles.bar, { width: `${percentage}%` }]} />}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The percentage is used directly as a width, so it must be on a scale of 0 to 100. minWidth
 * equals the height, which keeps a tiny share visible as a round dot. That minimum would also mark
 * a hidden bar, so with hidden balances the bar isn't rendered at all and the empty track remains.
 */
const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacings.S, paddingBottom: Spacings.L },
  list: { gap: Spacings.M, paddingHorizontal: CARD_PADDING_HORIZONTAL },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.S, marginBottom: Spacings.XS },
  track: { height: BAR_HEIGHT, borderRadius: BAR_HEIGHT / 2, backgroundColor: Colors.Supporting.grey100 },
  bar: {
    minWidth: BAR_HEIGHT,
    height: BAR_HEIGHT,
    borderRadius: BAR_HEIGHT / 2,
    backgroundColor: Colors.Primary.brand,
  },
});
