/*
 * Shows how far the term of a deposit has run, as a bar with the start date and the days left
 * below it.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { fromHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { MultiProgressBar } from '#/components/progressBar/MultiProgressBar';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { TimeDepositAccount } from '#/domain/deposits/useTimeDepositAccounts';

export function TermProgress({ deposit: { startDate, maturityDate } }: { deposit: TimeDepositAccount }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // Read before the early return, since hooks must run in the same order on each render.
  const today = fromHongKongDay(useHongKongToday());
  if (!startDate || !maturityDate) return null;

  const maturity = toHongKongTime(maturityDate);
  const term = maturity.diff(startDate, 'day');
  // Kept between 0 and the term, so the bar is full after maturity and empty before the start.
  // With a term of 90 days and 30 left, progress is 1 - 30 / 90, about 0.67.
  const days = Math.min(term, Math.max(0, maturity.diff(today, 'day')));
  return (
    <View style={styles.block}>
      <MultiProgressBar progress={1 - days / term} bars={[{ value: 1 }]} />
      <View style={styles.ends}>
        <Text type="Label2LightGrey700">
          {t('accounts.timeDeposit.detail.since', { date: dates.getLocalisedFormat('dayMonthYear', startDate) })}
        </Text>
        <Text type="Label2MediumBlack">
          {t(`accounts.timeDeposit.detail.daysLeft${days === 1 ? '.one' : ''}`, { days })}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacings.S },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
