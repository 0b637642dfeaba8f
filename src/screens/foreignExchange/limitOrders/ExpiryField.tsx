import './texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { Day } from '#/components/dates/hongKongTime';
import { fromHongKongDay, toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ExpiryCalendarDrawer } from './ExpiryCalendarDrawer';

const CHOICES = ['week', 'month', 'date'] as const;

export type Expiry = { choice: 'week' | 'month' } | { choice: 'date'; day: Day };

export const lastDayOf = (expiry: Expiry, today: Day): Day =>
  expiry.choice === 'date' ? expiry.day : toHongKongDay(toHongKongTime(fromHongKongDay(today)).add(1, expiry.choice));

export function ExpiryField({ expiry, onChange }: { expiry: Expiry; onChange: (expiry: Expiry) => void }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const drawer = useIsVisible();
  const lastDay = fromHongKongDay(lastDayOf(expiry, useHongKongToday()));

  function confirmDate(date: Date) {
    drawer.hide();
    onChange({ choice: 'date', day: toHongKongDay(date) });
  }

  return (
    <View style={styles.field}>
      <Text type="Label1LightGrey700">
        {t('accounts.fx.targetPrice.until', { date: dates.getLocalisedFormat('dayMonthYear', lastDay) })}
      </Text>
      <TapToggle
        optionContentStyle={styles.option}
        options={CHOICES.map((key) => ({
          ...commonTabOptionConfig,
          key,
          label: t(`accounts.fx.targetPrice.expiry.${key}`),
        }))}
        selectedKey={expiry.choice}
        onPressTap={(choice) => (choice === 'date' ? drawer.show() : onChange({ choice }))}
      />
      <ExpiryCalendarDrawer
        drawer={drawer}
        date={expiry.choice === 'date' ? lastDay : undefined}
        onConfirmDate={confirmDate}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: Spacings.S, alignItems: 'center' },
  option: { paddingHorizontal: Spacings.SM },
});
