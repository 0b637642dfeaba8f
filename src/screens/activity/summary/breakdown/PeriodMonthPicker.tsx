/*
 * Lets the user pick a span of months from a grid that shows one year at a time. Months are plain
 * numbers that count on across years, so limits and selection are simple comparisons. The
 * component keeps no state: the year on view and the selected period come from the parent and
 * change through its setters. Turning the year leaves the selection alone.
 */
import '../texts';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { MonthPeriod } from './monthPeriod';
import { chooseMonth, firstDayOfMonth, MONTHS_IN_YEAR, yearOfMonth } from './monthPeriod';

const CELL_HEIGHT = 44;

type Props = {
  year: number;
  setYear: (year: number) => void;
  selectedPeriod: MonthPeriod;
  setSelectedPeriod: (period: MonthPeriod) => void;
  /**
   * Both limits are month numbers, not dates, and both can be chosen themselves.
   */
  min: number;
  max: number;
};

export function PeriodMonthPicker({ year, setYear, selectedPeriod, setSelectedPeriod, min, max }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { start } = selectedPeriod;
  // A period without an end counts as the single month it starts with.
  const end = selectedPeriod.end ?? start;
  // January 2024 is 2024 * 12 + 0 = 24288 and December is 24299, so January 2025 follows as 24300
  // and a span can cross the new year.
  const months = Array.from({ length: MONTHS_IN_YEAR }, (_, index) => year * MONTHS_IN_YEAR + index);

  function renderMonth(month: number) {
    const day = firstDayOfMonth(month);
    const isDisabled = month < min || month > max;
    const isChosen = month >= start && month <= end;
    // For a single month, start and end are the same, so the cell is rounded on both sides. An
    // end's white bold text takes precedence over the disabled font, because it sits on the
    // brand-coloured marker.
    const isEnd = month === start || month === end;
    const font = isDisabled ? 'Label1LightGrey400' : 'Label1MediumBlack';
    return (
      <Pressable
        key={month}
        role="checkbox"
        aria-checked={isChosen}
        aria-label={dates.getLocalisedFormat('fullMonthYear', day)}
        disabled={isDisabled}
        onPress={() => setSelectedPeriod(chooseMonth(selectedPeriod, month))}
        style={[styles.cell, isChosen && styles.band, month === start && styles.first, month === end && styles.last]}
      >
        <View style={[styles.label, isEnd && styles.marker]}>
          <Text type={isEnd ? 'Label1BoldWhite' : font}>{dates.getLocalisedFormat('month', day)}</Text>
        </View>
      </Pressable>
    );
  }

  // The arrows stop at the years of min and max, so a year without any selectable month is not
  // reached through them. The last button keeps the start and moves the end to max; it is disabled
  // once the end is there.
  return (
    <View style={styles.picker}>
      <View style={styles.years}>
        <IconButton
          icon="chevronBack"
          aria-label={t('insights.months.previousYear')}
          disabled={year <= yearOfMonth(min)}
          onPress={() => setYear(year - 1)}
        />
        <Text type="H4MediumBlack" aria-live="polite">
          {year}
        </Text>
        <IconButton
          icon="chevronForward"
          aria-label={t('insights.months.nextYear')}
          disabled={year >= yearOfMonth(max)}
          onPress={() => setYear(year + 1)}
        />
      </View>
      <View style={styles.months}>{months.map(renderMonth)}</View>
      <Button
        type="tertiary"
        size="SM"
        label={t('insights.months.untilNow')}
        isDisabled={end === max}
        onPress={() => setSelectedPeriod({ start, end: max })}
      />
    </View>
  );
}

/**
 * Half the cell height, 22, turns the corners into half circles. The band's ends and the marker
 * share it, so their curves line up.
 */
const radius = CELL_HEIGHT / 2;

/**
 * Cells a quarter of the width put four months in a row and the year in three rows. Only rowGap is
 * set, as a gap between columns would break the band and push the fourth cell onto the next row.
 */
const styles = StyleSheet.create({
  picker: { gap: Spacings.S, paddingHorizontal: Spacings.L },
  years: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  months: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacings.S },
  cell: { width: '25%', height: CELL_HEIGHT },
  band: { backgroundColor: Colors.Supporting.selection },
  first: { borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
  last: { borderTopRightRadius: radius, borderBottomRightRadius: radius },
  label: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius },
  marker: { backgroundColor: Colors.Primary.brand },
});
