/*
 * Draws the card that compares money in with money out over the last six months. The outer
 * component runs the query and leaves loading and failure to SummaryCard; Months then draws the
 * amounts of one month above a bar chart of them all. When balances are hidden, the amounts are
 * masked and the bars become equal grey tracks, so the chart gives away no proportions.
 */
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { type CashFlowQuery, useCashFlowQuery } from '#/domain/activities/summary/summaries.generated';
import { getRecentMonths } from '#/screens/activity/summary/getRecentMonths';
import { CardAmount } from './CardAmount';
import { CARD_PADDING_HORIZONTAL } from './CardsCarousel';
import { SummaryCard } from './SummaryCard';
import './texts';

const MONTH_COUNT = 6;
const CHART_HEIGHT = 132;

/**
 * The flow names serve twice, as field names of a month and as endings of the text keys, so they
 * must match both. The order here sets the order of the legend and of the bars.
 */
const FLOWS = [
  { flow: 'moneyIn', color: Colors.Primary.brand },
  { flow: 'moneyOut', color: Colors.Supporting.grey400 },
] as const;

export function CashFlowSummaryCard() {
  const t = useTranslation();
  // The range of months is counted from today in Hong Kong, not from the device's own date. Below,
  // the arrow around refetch keeps the arguments of a press from reaching it as query variables.
  const { data, loading, refetch } = useCashFlowQuery({
    variables: getRecentMonths(MONTH_COUNT, undefined, useHongKongToday()),
  });

  return (
    <SummaryCard
      title={t('dashboard.cashFlow.title')}
      onTitlePress={() => NavigationService.navigateWithParams(Routes.CashFlowScreen)}
      isLoading={loading}
      onRetry={() => refetch()}
    >
      {data && <Months months={data.cashFlow} />}
    </SummaryCard>
  );
}

function Months({ months }: { months: CashFlowQuery['cashFlow'] }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { hasHiddenBalance } = useHideBalance();
  // Both flows share one scale, so their bars can be compared. With a highest amount of 500, a
  // flow of 200 gets a bar of 132 * 200 / 500 = 52.8. The 1 keeps the division valid when the
  // amounts are all zero or the list is empty.
  const highest = Math.max(1, ...months.flatMap(({ moneyIn, moneyOut }) => [moneyIn, moneyOut]));

  // The legend's amounts come from the last entry, so the list has to run from oldest to newest
  // for them to be the current month's. An empty list shows 0.
  return (
    <View style={styles.body}>
      <View style={styles.row}>
        {FLOWS.map(({ flow, color }) => (
          <View key={flow} style={styles.half}>
            <View style={styles.legend}>
              <CircleView size={Spacings.S} backgroundColor={color} />
              <Text type="Label2LightGrey700">{t(`dashboard.cashFlow.${flow}`)}</Text>
            </View>
            <CardAmount hkdAmount={months.at(-1)?.[flow] ?? 0} />
          </View>
        ))}
      </View>

      <View aria-hidden style={styles.row}>
        {months.map((month) => (
          <View key={month.month} style={styles.month}>
            <View style={styles.bars}>
              {FLOWS.map(({ flow, color }) => (
                <View
                  key={flow}
                  style={[
                    styles.bar,
                    hasHiddenBalance
                      ? styles.track
                      : { height: (CHART_HEIGHT * month[flow]) / highest, backgroundColor: color },
                  ]}
                />
              ))}
            </View>
            <Text type="Label2LightGrey700">{dates.getLocalisedFormat('month', month.month)}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The bars stand on a common base line through flex-end. minHeight leaves a sliver for a month
 * with no flow, so its place in the chart stays visible.
 */
const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'space-between', padding: CARD_PADDING_HORIZONTAL, paddingTop: Spacings.XS },
  row: { flexDirection: 'row' },
  half: { flex: 1, gap: Spacings.XXS },
  legend: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  month: { flex: 1, alignItems: 'center', gap: Spacings.XS },
  bars: { height: CHART_HEIGHT, flexDirection: 'row', alignItems: 'flex-end', gap: Spacings.XXS },
  track: { height: '100%', backgroundColor: Colors.Supporting.grey100 },
  bar: { width: Spacings.SM, minHeight: Spacings.XXS, borderRadius: Theme.borderRadius.s },
});
