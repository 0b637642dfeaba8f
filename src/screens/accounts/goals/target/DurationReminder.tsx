/*
 * Tells the customer on which day the goal ends, with an approximate month count when the day is
 * not a whole number of months away. Without a date the line is still laid out but unseen, so the
 * buttons below it do not jump when a date is picked.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatCalendarDurationDate } from '#/components/dates/screenFormatters';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { getInexactMonths } from './months';

export function DurationReminder({ date }: { date: Date | undefined }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const today = useHongKongToday();
  // From 1 January to 16 March is about 2.48 months, which gives 2; to 1 March is exactly 2, which
  // gives undefined and no warning.
  const month = date && getInexactMonths(today, date);
  return (
    <View aria-hidden={!date} style={!date && styles.unseen}>
      <Text type="Label2LightGrey700" textAlign="center" mt="S" mx="L">
        {t('common.input.calendarDuration.reminder')}
        {date && formatCalendarDurationDate(date, dates)}
        {month !== undefined && (
          <Text type="Label2LightNegative">{t('common.input.calendarDuration.reminder.warning', { month })}</Text>
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ unseen: { opacity: 0 } });
