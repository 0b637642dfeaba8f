/*
 * Shows a fund's returns in a card that switches between fixed periods and past calendar years.
 * Both lists take their figures from the helpers in returns.ts and draw them through the same row,
 * which puts a dash where there is no figure. The lists hold no state of their own. The card keeps
 * the chosen view and decides whether a skeleton, an error block or one of the lists is shown.
 */
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { DeltaPrice } from '../../../common/DeltaPrice';
import { screenStyles } from '../screenStyles';
import { FUND_PERIODS, getCalendarReturns, getPeriodReturn, type Performances, type Ratios } from './returns';
import { transformFundPerformancePercentageValue } from './transformFundPerformancePercentageValue';

type Props = { performances?: Performances; ratios?: Ratios };

/**
 * The value is already a percentage, so 12.5 means 12.5%. The transform turns undefined, NaN and
 * infinity into null, and the check is for null alone, so a 0 that reaches the row, as a five-year
 * return can, is drawn by DeltaPrice and not as a dash.
 */
function ReturnRow({ label, value }: { label: string; value: number | undefined }) {
  const deltaPercentage = transformFundPerformancePercentageValue(value);
  return (
    <View style={screenStyles.row}>
      <Text type="Label2LightGrey700">{label}</Text>
      {deltaPercentage === null ? (
        <Text type="Label2BoldGrey700">–</Text>
      ) : (
        <DeltaPrice fontType="Label2BoldGrey700" deltaPercentage={deltaPercentage} showPercentageSign />
      )}
    </View>
  );
}

/**
 * Rows follow the order of FUND_PERIODS. The label key is built from the period, so a period added
 * there also needs its text.
 */
export function FundPeriodReturns({ performances, ratios }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.list}>
      {FUND_PERIODS.map((period) => (
        <ReturnRow
          key={period}
          label={t(`mutualFunds.product.details.performance.subsection.period.${period}`)}
          value={getPeriodReturn(period, performances, ratios)}
        />
      ))}
    </View>
  );
}

export function FundCalendarReturns({ performances }: Pick<Props, 'performances'>) {
  // The year is the first four characters of the date: a date in 2025 gives rows for 2024 back to
  // 2020, and the running year gets none.
  const thisYear = Number(useHongKongToday().slice(0, 4));
  return (
    <View style={styles.list}>
      {getCalendarReturns(performances, thisYear).map(({ year, value }) => (
        <ReturnRow key={year} label={year} value={value} />
      ))}
    </View>
  );
}

/**
 * A defined onRetry is itself the sign of a failed load, so callers must leave it undefined while
 * the data is good, or the error block replaces the figures. Loading is checked first and hides
 * the error. The date line stands outside that choice and appears whenever lastUpdated is set.
 */
export function FundReturnsModule({
  lastUpdated,
  isLoading,
  onRetry,
  ...returns
}: Props & { lastUpdated?: string | null; isLoading: boolean; onRetry?: () => unknown }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const [view, setView] = useState<'period' | 'calendar'>('period');

  return (
    <Module
      headerTitle={t('mutualFunds.product.details.performance.returns.title')}
      moduleContainerStyle={screenStyles.module}
    >
      <TapToggle
        options={(['period', 'calendar'] as const).map((key) => ({
          ...commonTabOptionConfig,
          key,
          label: t(`mutualFunds.product.details.performance.returns.${key}`),
        }))}
        selectedKey={view}
        onPressTap={setView}
        style={styles.toggle}
      />
      {isLoading ? (
        <RectangleLoadingSkeleton width="100%" height={220} borderRadius="m" />
      ) : onRetry ? (
        <ErrorBlock imageSize="MODULE" hideDescription onRetryPress={onRetry} />
      ) : view === 'period' ? (
        <FundPeriodReturns {...returns} />
      ) : (
        <FundCalendarReturns performances={returns.performances} />
      )}
      {lastUpdated ? (
        <Text type="Label2LightGrey700" mt="M">
          {t('mutualFunds.product.details.performance.returns.asOf', {
            date: dates.getLocalisedFormat('dayMonthYear', lastUpdated),
          })}
        </Text>
      ) : null}
    </Module>
  );
}

const styles = StyleSheet.create({ list: { gap: Spacings.SM }, toggle: { marginBottom: Spacings.M } });
