/*
 * Shows spending by category for a chosen period: a filter bar, a pie chart, a link to the cash
 * flow screen and a row for each category. CategoryBreakdown owns the filter; the filter bar sends
 * partial changes up, and Spending uses the merged result as its query variables. The rows and the
 * chart draw on the same query result, so they cannot disagree.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { CircularIcon } from '#/components/cornerIcon/CircularIcon';
import { toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedTopNavBarAwareScrollView } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarAwareScrollView';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Icon } from '#/designKit/icon/Icon';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Module } from '#/designKit/moduleContainer/Module';
import { GeneralPullToRefresh } from '#/designKit/pullToRefresh/GeneralPullToRefresh';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { CountingNote, summaryStyles } from '#/domain/activities/summary/SummaryPage';
import { SummaryRows, TransactionCategoryListItem } from '#/domain/activities/summary/SummaryRows';
import { useSpendingByCategoryQuery } from '#/domain/activities/summary/summaries.generated';
import { getRecentMonths } from '../getRecentMonths';
import type { BreakdownFilter } from './CategoryBreakdownFilter';
import { CategoryBreakdownFilter } from './CategoryBreakdownFilter';
import { TransactionCategoryPieChart } from './TransactionCategoryPieChart';

/**
 * Minimum height of the chart module, so the page does not collapse to the size of the loading
 * wheel and jump when the chart arrives.
 */
const LOADING_HEIGHT = 280;

export function CategoryBreakdown() {
  // Passed as a function so that the starting period is worked out on the first render and not on
  // each one.
  const [filter, setFilter] = useState<BreakdownFilter>(() => getRecentMonths(1));
  const clearOfTabBar = useBottomTabBarAwareStyle(Spacings.L);

  // A change is spread over the current filter, so picking months keeps the chosen categories and
  // accounts. A key sent as undefined overwrites the old value, which is how a choice can be
  // cleared.
  return (
    <GeneralPullToRefresh backgroundColor={Colors.Supporting.background}>
      <AnimatedTopNavBarAwareScrollView contentContainerStyle={clearOfTabBar}>
        <CategoryBreakdownFilter filter={filter} updateFilter={(change) => setFilter({ ...filter, ...change })} />
        <View style={summaryStyles.cards}>
          <Spending filter={filter} />
        </View>
      </AnimatedTopNavBarAwareScrollView>
    </GeneralPullToRefresh>
  );
}

function Spending({ filter }: { filter: BreakdownFilter }) {
  const t = useTranslation();
  // The whole filter serves as the variables, so a field added to BreakdownFilter is sent with the
  // query as well.
  const query = useSpendingByCategoryQuery({ variables: filter });
  const { data: categories, hasError, refetch } = useQueryState(query, (data) => data.spendingByCategory);
  // The detail screen takes a single month, and a longer period hands over its last one: January
  // to March opens on 1 March. The start of the month is taken in Hong Kong time, so the device's
  // own time zone does not shift it.
  const month = toHongKongDay(toHongKongTime(filter.to).startOf('month'));

  // The order of the checks matters. A failed first load has no categories either, so testing for
  // them before the error would leave the wheel turning with no way to retry. An empty list is a
  // finished answer and gets the empty state.
  function renderChart() {
    if (hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
    if (!categories) return <LoadingWheel />;
    return categories.length > 0 ? (
      <TransactionCategoryPieChart categories={categories} />
    ) : (
      <NoItemsAnimatedView
        animationType="NoResult"
        imageSize="MODULE"
        title={t('insights.categories.breakdown.empty.title')}
        description={t('insights.categories.breakdown.empty.description')}
      />
    );
  }

  // The link stays in place while the query loads or fails. The rows and the note wait for at
  // least one category, so an empty period shows the message in the chart module and no empty card
  // below it.
  return (
    <>
      <Module moduleBodyStyle={styles.chart}>{renderChart()}</Module>
      <CashFlowLink />
      {categories && categories.length > 0 && (
        <>
          <SummaryRows title={t('insights.categories.breakdown.title')}>
            {categories.map((row) => (
              <TransactionCategoryListItem
                key={row.category}
                {...row}
                leadsTo={[Routes.CategoryDetailAnalyticsScreen, { category: row.category, month }]}
              />
            ))}
          </SummaryRows>
          <CountingNote />
        </>
      )}
    </>
  );
}

/**
 * Takes no props and does not depend on the filter: the cash flow screen opens without parameters,
 * whatever period is chosen here.
 */
function CashFlowLink() {
  const t = useTranslation();
  return (
    <PressableOpacity
      viewStyle={styles.link}
      onPress={() => NavigationService.navigateWithParams(Routes.CashFlowScreen)}
    >
      <CircularIcon icon="barChart" />
      <View style={styles.linkText}>
        <Text type="Label1MediumBlack">{t('transactions.cashflowSummary.title')}</Text>
        <Text type="Label2LightGrey700">{t('transactions.cashflowSummary.subtitle')}</Text>
      </View>
      <Icon name="chevronForward" size={16} color={Colors.Supporting.grey700} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  chart: { minHeight: LOADING_HEIGHT, alignItems: 'center', justifyContent: 'center', padding: Spacings.M },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  linkText: { flex: 1 },
});
