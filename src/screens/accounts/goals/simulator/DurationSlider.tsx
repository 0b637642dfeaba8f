/*
 * Lets the customer choose a plan's length on a slider with uneven steps. The slider itself works
 * in positions within `STOPS`, and the component translates to months and back, so callers deal in
 * months only.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { Slider } from '#/components/slider/Slider';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MAX_GOAL_MONTHS } from '../target/TargetFields';

/** In months. The steps widen as the plan gets longer, so that a finger can hit each. */
const STOPS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 15, 18, 24, 30, 36, 48, 60, 72, 84, 96, 108, MAX_GOAL_MONTHS];

/**
 * `months` has to be one of `STOPS`, since its position there places the slider.
 */
export function DurationSlider({ months, onChange }: { months: number; onChange: (months: number) => void }) {
  const t = useTranslation();
  const title = t('accounts.savingSimulator.duration');
  // Position 12, for example, stands for 15 months; a position outside the list keeps the present
  // length.
  const monthsAt = (stop: number) => STOPS[stop] ?? months;

  // Whole years are used only above 12: 24 becomes 2 years, while 12 and 18 stay in months.
  function write(count: number) {
    if (count === 1) return t('accounts.savingSimulator.duration.month');
    return count > 12 && count % 12 === 0
      ? t('accounts.savingSimulator.duration.years', { count: count / 12 })
      : t('accounts.savingSimulator.duration.months', { count });
  }

  return (
    <View style={styles.block}>
      <View aria-hidden style={styles.heading}>
        <Text type="Label2LightGrey700">{title}</Text>
        <Text type="H4BoldBlack" hasTabularFigures>
          {write(months)}
        </Text>
      </View>
      <Slider
        aria-label={title}
        minValue={0}
        maxValue={STOPS.length - 1}
        value={STOPS.indexOf(months)}
        getLabel={(stop) => write(monthsAt(stop))}
        onValueChange={(stop) => onChange(monthsAt(stop))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: Spacings.L },
  heading: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
});
