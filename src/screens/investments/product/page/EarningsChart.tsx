/*
 * Plots the actual and the expected result of each year as two dots in a column, with the figure
 * and the year below. The chosen period goes to useEarningsChartProps, which returns the reports
 * to draw and the date of the next release. One scale is worked out from all these reports, so
 * that heights can be compared between years. The colour of a dot tells whether the result reached
 * the estimate.
 */
import '../texts';
import { type ComponentRef, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatDecimal } from '#/components/numbers/decimalText';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { EarningsPeriod, type InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { StockEarningsQuery } from '../product.generated';
import { type EarningReport, useEarningsChartProps } from '../stats/useEarningsChartProps';
import { DotReference } from './DotReference';

const PLOT_HEIGHT = 140;
/**
 * DotReference has its own size of 12 for the legend; the two have to change together to look
 * alike.
 */
const DOT_SIZE = 12;
const GAIN_COLOR = Colors.Investment.ChartPositive;
const MISS_COLOR = Colors.Investment.ChartNegative;

type Props = {
  fundamentals: NonNullable<StockEarningsQuery['stockEarnings']>;
  exchangeCountryCode: InvestmentExchangeCountryCode;
  ref?: Ref<ComponentRef<typeof View>>;
};

/**
 * Returns a function from a value to its distance from the top of the plot, so the highest value
 * gets 0 and the lowest 128. With values from 1 to 3, 2.5 lands at 0.5 / 2 * 128 = 32.
 */
function getScale(earnings: readonly EarningReport[]) {
  // A year may lack either figure. An undefined left in the list would make both limits NaN, and
  // with them every position.
  const values = earnings.flatMap(({ actual, estimate }) => [actual, estimate]).filter((value) => value !== undefined);
  const [low, high] = [Math.min(...values), Math.max(...values)];
  // `top` places the upper edge of a dot, so its size is taken off: 140 - 12 = 128 keeps the
  // lowest dot inside.
  const room = PLOT_HEIGHT - DOT_SIZE;
  // When all values are equal there is no range to divide by, and the dots go to the middle, at
  // 64.
  return (value: number) => (high > low ? ((high - value) / (high - low)) * room : room / 2);
}

/** Results by year, each beside what analysts had expected. */
export function EarningsChart({ fundamentals, exchangeCountryCode, ref }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const [period, setPeriod] = useState<EarningsPeriod>(EarningsPeriod.FullYear);
  const { earnings, nextEarningReleaseDate } = useEarningsChartProps(fundamentals, period, exchangeCountryCode);
  // Worked out anew at each render, so the scale follows the period: the same amount can stand at
  // another height after a switch.
  const placeOf = getScale(earnings);
  // An empty text from the formatter becomes a dash, here and in the spoken label.
  const format = (amount: number | undefined) => formatDecimal(amount, 2) || '–';

  // The estimate is drawn first, so the actual dot covers it where they meet. A result equal to
  // its estimate has the colour of a gain, and so has one without an estimate, which is compared
  // with itself; 1.20 against 1.25 is a miss. The figure below is the actual one, or the estimate
  // for a year without a result. The checks are against undefined, so that a result of 0 is still
  // drawn.
  return (
    <View ref={ref}>
      <Module headerTitle={t('investments.stockDetails.earnings.title')}>
        <TapToggle<EarningsPeriod>
          options={[
            {
              key: EarningsPeriod.FullYear,
              label: t('investments.stockDetails.earnings.fullYear'),
              ...commonTabOptionConfig,
            },
            {
              key: EarningsPeriod.FirstHalf,
              label: t('investments.stockDetails.earnings.firstHalf'),
              ...commonTabOptionConfig,
            },
          ]}
          selectedKey={period}
          onPressTap={setPeriod}
        />
        <View style={styles.plot}>
          {earnings.map(({ label, actual, estimate }) => (
            <View
              key={label}
              accessible
              role="img"
              aria-label={t('investments.stockDetails.earnings.year', {
                year: label,
                actual: format(actual),
                estimate: format(estimate),
              })}
              style={styles.year}
            >
              <View style={styles.points}>
                {estimate !== undefined && <View style={[styles.point, styles.estimate, { top: placeOf(estimate) }]} />}
                {actual !== undefined && (
                  <View
                    style={[
                      styles.point,
                      {
                        top: placeOf(actual),
                        backgroundColor: actual >= (estimate ?? actual) ? GAIN_COLOR : MISS_COLOR,
                      },
                    ]}
                  />
                )}
              </View>
              <Text type="Label2BoldBlack" textAlign="center" hasTabularFigures numberOfLines={1}>
                {format(actual ?? estimate)}
              </Text>
              <Text type="Label2LightGrey700" textAlign="center">
                {label}
              </Text>
            </View>
          ))}
        </View>
        <View style={styles.legend}>
          <DotReference label={t('investments.stockDetails.earnings.actual')} colors={[GAIN_COLOR, MISS_COLOR]} />
          <DotReference
            label={t('investments.stockDetails.earnings.estimate')}
            colors={[Colors.Primary.white]}
            dotStyle={styles.ring}
          />
        </View>
        {nextEarningReleaseDate && (
          <Text type="Label2LightGrey700" textAlign="center" mt="M">
            {t('investments.stockDetails.earnings.next', {
              date: dates.getLocalisedFormat('dayMonthYear', nextEarningReleaseDate),
            })}
          </Text>
        )}
      </Module>
    </View>
  );
}

/**
 * Shared by the plot and the legend, so that an estimate looks the same in both.
 */
const ring = { borderWidth: 2, borderColor: Colors.Supporting.grey500 } as const;

/**
 * The dots are absolute within `points`, whose height has to be the PLOT_HEIGHT that getScale
 * reckons with.
 */
const styles = StyleSheet.create({
  plot: { flexDirection: 'row', marginTop: Spacings.L },
  year: { flex: 1, alignItems: 'center', gap: Spacings.XXS },
  points: { alignSelf: 'stretch', height: PLOT_HEIGHT, marginBottom: Spacings.S },
  point: {
    position: 'absolute',
    alignSelf: 'center',
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
  },
  estimate: { ...ring, backgroundColor: Colors.Primary.white },
  ring,
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: Spacings.L,
    marginTop: Spacings.M,
  },
});
