/*
 * Shows the average balance of one month at a time, with a pager, a bar chart of the months around
 * it and the currencies that make it up. The outer view draws the page and chooses between error,
 * placeholders and content; the inner one keeps which month is in focus. That single index drives
 * the label, the amount, the highlighted bar and the currency list, so they move together. The
 * months must come latest first.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { IconCardScrollPage } from '#/components/iconCardPage/IconCardScrollPage';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { CurrencyAmountCard, CurrencyAmountListingItem, LoadingCurrencies, type LoadingType } from './currencyAmounts';
import { getDateStrings } from './getDateStrings';
import type { MonthlyAverage } from './months';
import { facadeAmount, getFocusedMonthLabel, sortItems } from './months';
import { useKivEntryCardsOutside } from './useKivEntryCardsOutside';

/**
 * Bar heights are worked out against this and the chart's box has the same height, so the tallest
 * bar just fills it.
 */
const CHART_HEIGHT = 96;
const CHART_MONTHS = 12;
/**
 * Width and height of each placeholder, before scaling to the screen. The widths serve as React
 * keys too, so no two may be equal.
 */
const LOADING_BARS = [
  [150, 16],
  [192, 24],
  [104, 16],
] as const;

type Months = {
  /**
   * Latest month first. The view opens on index 0, and the directions of the pager and the chart
   * rest on this order.
   */
  monthlyAverageBalances: readonly MonthlyAverage[];
  /**
   * Its presence also picks the layout: pressable cards with it, plain rows without.
   */
  onCurrencyPress?: (currencyCode: CurrencyCode) => void;
};
type Props = Months &
  QueryStatus & { title: string; backIcon: KivIconName; tipDescription?: string; loadingType: LoadingType };

/**
 * MonthContent is mounted only when there is neither loading nor an error. Its focused month is
 * therefore forgotten whenever a reload or a failure takes it off the screen, and it starts again
 * at the latest.
 */
export function MonthlyAverageBalanceView({
  title,
  backIcon,
  tipDescription,
  loadingType,
  isLoading,
  hasError,
  refetch,
  ...months
}: Props) {
  // The latest month's currency decides which offers are asked for. With no months it is
  // undefined, and the hook falls back to HKD.
  const { showEntryCards, renderEntryCards } = useKivEntryCardsOutside(months.monthlyAverageBalances[0]?.currencyCode);
  const { brand, black, white } = Colors.Primary;
  return (
    <IconCardScrollPage
      topNavBar={{
        theme: 'light',
        headerBackgroundColor: brand,
        centerComponent: title,
        leftComponent: { icon: backIcon, onPress: NavigationService.goBack },
      }}
      upperBgColor={brand}
      icon={{
        iconComponent: 'addMoney',
        backgroundColor: Colors.Supporting.highlight,
        tintColor: black,
        borderColor: white,
      }}
    >
      <View style={styles.content}>
        {hasError && <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />}
        {isLoading && (
          <>
            <LoadingAmount />
            <View style={styles.currencies}>
              <LoadingCurrencies loadingType={loadingType} />
            </View>
          </>
        )}
        {!hasError && !isLoading && <MonthContent {...months} />}
        {!isLoading && tipDescription && <Text type="Label2LightGrey700">{tipDescription}</Text>}
        {!isLoading && showEntryCards && renderEntryCards()}
      </View>
    </IconCardScrollPage>
  );
}

function LoadingAmount() {
  const { getResponsiveValue } = useDimensions();
  return (
    <View style={styles.loading}>
      {LOADING_BARS.map(([width, height]) => (
        <RectangleLoadingSkeleton
          key={width}
          width={getResponsiveValue(width)}
          height={getResponsiveValue(height)}
          borderRadius="circular"
        />
      ))}
    </View>
  );
}

function MonthContent({ monthlyAverageBalances: months, onCurrencyPress }: Months) {
  const t = useTranslation();
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  // Counts back from the latest month: 0 is the latest, 1 the month before it.
  const [index, setIndex] = useState(0);
  const today = useHongKongToday();
  const dates = useDayjsi18n();
  const focused = months[index];
  // An empty list ends here, since months[0] is undefined. The hooks all stand above this return
  // so that they run in the same order on each render. The date is cut by position: '2024-03-15'
  // gives month 3 and year 2024, counted from 1 as getDateStrings expects, and the text then names
  // the last day of March.
  if (!focused)
    return (
      <Text type="Label1LightBlack" textAlign="center">
        {t(
          'accounts.monthlyAverageBalance.empty',
          getDateStrings(Number(today.slice(5, 7)), Number(today.slice(0, 4)), toHongKongTime(today), dates),
        )}
      </Text>
    );

  // The chart turns a whole page at a time. Index 14 gives 14 - 2 = 12, so months 12 to 23 are
  // drawn, and the bars stay in place until the focus leaves that range.
  const pageStart = index - (index % CHART_MONTHS);
  // Taken over all months and not just the page, so bars on different pages can be compared. The
  // floor of 1 prevents a division by zero when no average is above zero.
  const highest = Math.max(1, ...months.map(({ amount }) => amount));
  // With a highest of 200, an average of 50 gives 96 * 50 / 200 = 24. Zero and negative averages
  // give 0, and the bar style's minHeight still leaves a stub to see. When balances are hidden,
  // all bars get the full height, because their proportions would give the amounts away.
  const heightOf = ({ amount }: MonthlyAverage) =>
    hasHiddenAccountBalance ? CHART_HEIGHT : (CHART_HEIGHT * facadeAmount(amount)) / highest;

  // The earlier button adds to the index and stops at the last entry; the later one subtracts and
  // stops at 0. The chart is kept from screen readers, who hear the new month from the live label
  // instead. The currency list is copied before sorting, as sort reorders in place and the array
  // belongs to the query's data.
  return (
    <>
      <View style={styles.pager}>
        <IconButton
          icon="chevronBack"
          aria-label={t('accounts.monthlyAverageBalance.earlier')}
          disabled={index === months.length - 1}
          onPress={() => setIndex(index + 1)}
        />
        <Text type="H4MediumBlack" aria-live="polite">
          {getFocusedMonthLabel(focused, dates)}
        </Text>
        <IconButton
          icon="chevronForward"
          aria-label={t('accounts.monthlyAverageBalance.later')}
          disabled={index === 0}
          onPress={() => setIndex(index - 1)}
        />
      </View>
      <View style={styles.amount}>
        <Amount
          amount={hasHiddenAccountBalance ? HIDDEN_AMOUNT : facadeAmount(focused.amount)}
          currencyLabel={focused.currencyCode}
          fontSize="m"
        />
      </View>
      <View aria-hidden style={styles.chart}>
        {months.slice(pageStart, pageStart + CHART_MONTHS).map((month) => (
          <View
            key={`${month.year}-${month.month}`}
            style={[styles.bar, month === focused && styles.focusedBar, { height: heightOf(month) }]}
          />
        ))}
      </View>
      <View style={styles.currencies}>
        {[...focused.currencyBalances]
          .sort(sortItems)
          .map((balance) =>
            onCurrencyPress ? (
              <CurrencyAmountCard
                key={`CARD-${balance.currencyCode}`}
                {...balance}
                onPress={() => onCurrencyPress(balance.currencyCode)}
              />
            ) : (
              <CurrencyAmountListingItem key={`LIST-ITEM-${balance.currencyCode}`} {...balance} />
            ),
          )}
      </View>
    </>
  );
}

/**
 * The reversed row puts the first entry of a page, its latest month, at the right end, so time
 * runs from left to right.
 */
const styles = StyleSheet.create({
  content: { gap: Spacings.SM, paddingHorizontal: Spacings.L, paddingBottom: Spacings.L },
  loading: { alignItems: 'center', gap: 6, paddingVertical: Spacings.L },
  pager: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  currencies: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S, marginTop: Spacings.S },
  amount: { alignItems: 'center' },
  chart: {
    height: CHART_HEIGHT,
    flexDirection: 'row-reverse',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: Spacings.XS,
  },
  bar: {
    flex: 1,
    maxWidth: Spacings.XL,
    minHeight: Spacings.XXS,
    borderRadius: Spacings.XS,
    backgroundColor: Colors.Supporting.grey200,
  },
  focusedBar: { backgroundColor: Colors.Primary.brand },
});
