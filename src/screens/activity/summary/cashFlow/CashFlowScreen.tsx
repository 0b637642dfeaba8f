/*
 * Shows a year of money coming in and going out, with one month in focus. CashFlowScreen fetches
 * the months and puts a loading wheel or an error with a retry in their place while it has none.
 * CashFlowSummary holds the focus, which a press in the chart changes; the title, tiles, net
 * amount and both category lists are then read from that month's entry, without another query
 * here. The amounts are shown in Hong Kong dollars.
 */
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { amountWithCurrency } from '#/components/numbers/money';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import '../texts';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { ActivityMovement, CurrencyCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CountingNote, SummaryPage } from '#/domain/activities/summary/SummaryPage';
import type { CashFlowQuery } from '#/domain/activities/summary/summaries.generated';
import { useCashFlowQuery } from '#/domain/activities/summary/summaries.generated';
import { getRecentMonths } from '../getRecentMonths';
import { BarChartDouble } from './BarChartDouble';
import { CategoryList } from './CategoryList';

const MONTH_COUNT = 12;

/**
 * The tiles and the chart take their colours from here, which lets the tiles double as the chart's
 * legend.
 */
const COLORS = { positiveColor: ColorsHex.MONEY_IN, negativeColor: Colors.Supporting.grey700 };

export function CashFlowScreen() {
  const t = useTranslation();
  // No month is asked for, so the range ends with the running one: on 2026-04-20 it goes from
  // 2025-05-01 to 2026-04-30. Only the month of today counts, so the variables stay the same until
  // the next month begins.
  const query = useCashFlowQuery({ variables: getRecentMonths(MONTH_COUNT, undefined, useHongKongToday()) });
  const { data: months, hasError, refetch } = useQueryState(query, (data) => data.cashFlow);

  // Months are checked before the error, so those already at hand stay on screen even when
  // hasError is set. An empty list also passes this check and is dealt with in CashFlowSummary.
  return (
    <SummaryPage title={t('transactions.cashflowSummary.title')} refetch={refetch}>
      {months ? (
        <CashFlowSummary months={months} />
      ) : (
        <View style={styles.waiting}>{hasError ? <ErrorBlock onRetryPress={refetch} /> : <LoadingWheel />}</View>
      )}
    </SummaryPage>
  );
}

function CashFlowSummary({ months }: { months: CashFlowQuery['cashFlow'] }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // Counted back from the newest month, as BarChartDouble expects, so 0 starts on the last entry.
  const [focusedIndex, setFocusedIndex] = useState(0);
  // Relies on the months running from the oldest to the newest. With 12 of them, a focusedIndex of
  // 2 reads at(-3), which is the element at index 9, the same one that the chart highlights.
  const focused = months.at(-1 - focusedIndex);
  // An empty list, or an index beyond its start, draws nothing. The hooks stand above this return
  // because React needs them to run in the same order on each render.
  if (!focused) return null;

  const { month, moneyIn, moneyOut, categoriesIn, categoriesOut } = focused;
  // The chart uses label as the React key of a column, so it must differ from month to month.
  // Money going out is passed as a plain size, not with a minus sign, since the chart subtracts it
  // itself: 500 in and 200 out give a dot at 300.
  const periods = months.map((each) => ({
    label: dates.getLocalisedFormat('month', each.month),
    description: [
      `${t('transactions.cashflowSummary.moneyIn')} ${amountWithCurrency(each.moneyIn, CurrencyCode.HKD)}`,
      `${t('transactions.cashflowSummary.moneyOut')} ${amountWithCurrency(each.moneyOut, CurrencyCode.HKD)}`,
    ].join(', '),
    positive: each.moneyIn,
    negative: each.moneyOut,
  }));

  // The net amount is subtracted with Decimal because plain numbers leave traces of binary
  // rounding: 0.3 - 0.1 gives 0.19999999999999998. Each category list hides itself when it has no
  // rows, so the notice for an empty month appears only when both are missing.
  return (
    <>
      <Module
        headerTitle={dates.getLocalisedFormat('fullMonthYear', month)}
        headerStyle={styles.title}
        moduleBodyStyle={styles.chart}
      >
        <View style={styles.tiles}>
          <Tile label={t('transactions.cashflowSummary.moneyIn')} color={COLORS.positiveColor} amount={moneyIn} />
          <Tile label={t('transactions.cashflowSummary.moneyOut')} color={COLORS.negativeColor} amount={moneyOut} />
        </View>
        <BarChartDouble data={periods} focusedIndex={focusedIndex} onFocus={setFocusedIndex} colors={COLORS} />
        <View style={styles.net}>
          <Text type="Label1LightGrey700">{t('transactions.cashflowSummary.net')}</Text>
          <Amount
            amount={Decimal.sub(moneyIn, moneyOut).toNumber()}
            currencyLabel={CurrencyCode.HKD}
            fontSize="s"
            signType="all"
            showColor
          />
        </View>
      </Module>
      <CategoryList
        title={t('transactions.cashflowSummary.moneyIn')}
        month={month}
        movement={ActivityMovement.Credit}
        rows={categoriesIn}
      />
      <CategoryList
        title={t('transactions.cashflowSummary.moneyOut')}
        month={month}
        movement={ActivityMovement.Debit}
        rows={categoriesOut}
      />
      {categoriesIn.length + categoriesOut.length === 0 && (
        <NoItemsView imageType="noActivity" imageSize="MODULE" description={t('transactions.cashflowSummary.empty')} />
      )}
      <CountingNote />
    </>
  );
}

/**
 * Being accessible as a whole makes the tile one element for a screen reader, so that the label is
 * read together with its amount. The dot repeats the colour of the matching columns.
 */
function Tile({ label, color, amount }: { label: string; color: string; amount: number }) {
  return (
    <View accessible style={styles.tile}>
      <View style={styles.legend}>
        <CircleView size={Spacings.S} backgroundColor={color} />
        <Text type="Label2LightGrey700">{label}</Text>
      </View>
      <Amount
        amount={amount}
        currencyLabel={CurrencyCode.HKD}
        fontSize="m"
        fontType="H4BoldBlack"
        currencyFontType="Label2LightGrey700"
      />
    </View>
  );
}

/**
 * The chart's module has no padding at the sides, so that the columns can scroll from edge to
 * edge; the tiles and the net row therefore bring their own. The hidden overflow cuts off what
 * scrolls past the module. Two tiles of 50% fill one row.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginBottom: Spacings.S, paddingHorizontal: Spacings.XS },
  chart: { gap: Spacings.M, padding: 0, paddingVertical: Spacings.M, overflow: 'hidden' },
  tiles: { flexDirection: 'row', paddingHorizontal: Spacings.M },
  tile: { width: '50%', gap: Spacings.XXS },
  legend: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  net: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: Spacings.M,
    paddingHorizontal: Spacings.M,
    borderTopWidth: 1,
    borderTopColor: Colors.Supporting.grey200,
  },
});
