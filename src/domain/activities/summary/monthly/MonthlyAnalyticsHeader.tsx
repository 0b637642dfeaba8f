/*
 * Stacks the focused month's amount, the bar chart and a row of captioned figures. The chart's
 * props pass straight through, and the same data and focusedIndex pick the amount above it, so a
 * new index from the caller moves both together. MonthlyAmount also reads a postfix from context,
 * which lets an ancestor add words after the month without passing them through the components
 * between.
 */
import type { ComponentProps } from 'react';
import { createContext, Fragment, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { AmountWithDenomination } from '#/components/amount/AmountWithDenomination';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { Day } from '#/components/dates/hongKongTime';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { MonthlyBarChart } from '../charts/MonthlyBarChart';

/**
 * Without a provider the value is an empty object, and the heading is the month alone.
 */
export const SummaryCategoryContext = createContext<{ datePostfix?: string }>({});

/**
 * descriptionTS is a text key that is translated when drawn. It also serves as the React key, so
 * it must differ between the figures of one row.
 */
type Earning = { amount: number; currency: string; descriptionTS: TextKey };

type Props = ComponentProps<typeof MonthlyBarChart> & { figures: readonly Earning[] };

/** The focused month's amount, the chart of all months, and a row of figures. */
export function MonthlyAnalyticsHeader({ figures, ...chart }: Props) {
  const gap = useDimensions().getResponsiveValue(24);
  // Undefined when there are no months or the index lies outside them; the amount is then 0 and
  // the month's heading is left out.
  const focused = chart.data[chart.focusedIndex];

  return (
    <View style={{ gap }}>
      <MonthlyAmount amount={focused?.value ?? 0} currency={chart.currency} date={focused?.date} />
      <MonthlyBarChart {...chart} />
      <View style={styles.figures}>
        {figures.map((figure, index) => (
          <Fragment key={figure.descriptionTS}>
            {index > 0 && <View style={styles.separator} />}
            <EarningInfo {...figure} />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

export function MonthlyAmount({ amount, currency, date }: { amount: number; currency: string; date?: Day }) {
  const dates = useDayjsi18n();
  const { datePostfix } = use(SummaryCategoryContext);

  // Filtering before the join drops a missing postfix, so no space trails after the month.
  return (
    <View testID="MonthlyAmount" style={styles.centred}>
      <AmountWithDenomination amount={amount} denomination={currency} fontSize="l" />
      {date ? (
        <Text type="Label2LightGrey700" role="heading" mt="XS">
          {[dates.getLocalisedFormat('fullMonthYear', date), datePostfix].filter(Boolean).join(' ')}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The amount and its caption are read out as one item, and each figure takes an equal share of the
 * row.
 */
export function EarningInfo({ amount, currency, descriptionTS }: Earning) {
  const t = useTranslation();
  return (
    <View accessible style={[styles.centred, styles.share]}>
      <AmountWithDenomination amount={amount} denomination={currency} fontSize="s" />
      <Text type="Label1LightGrey700" textAlign="center" mt="S">
        {t(descriptionTS)}
      </Text>
    </View>
  );
}

/**
 * The separator has no height of its own: children of a row stretch to its height by default.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  share: { flex: 1 },
  figures: { flexDirection: 'row', paddingHorizontal: Spacings.XS },
  separator: { width: 1, marginHorizontal: Spacings.S, backgroundColor: Colors.Supporting.grey200 },
});
