import './texts';
import '#/components/datePicker/texts';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SingleDatePicker } from '#/components/datePicker/SingleDatePicker';
import { fromHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = {
  drawer: Pick<Visibility, 'isVisible' | 'hide'>;
  date?: Date;
  onConfirmDate: (date: Date) => void;
  title?: string;
};

export function ExpiryCalendarDrawer({ drawer, date, onConfirmDate, title }: Props) {
  const t = useTranslation();
  const tomorrow = toHongKongTime(fromHongKongDay(useHongKongToday())).add(1, 'day').toDate();
  const [picked, setPicked] = useState<Date>();
  const shown = picked ?? date ?? tomorrow;

  function dismiss() {
    setPicked(undefined);
    drawer.hide();
  }

  return (
    <ScrollViewDrawer
      title={title ?? t('accounts.fx.targetPrice.expiry')}
      isVisible={drawer.isVisible}
      onDismiss={dismiss}
      contentContainerStyle={styles.body}
      primaryBtn={{ label: t('common.cta.apply'), onPress: () => onConfirmDate(shown) }}
    >
      <SingleDatePicker
        title={t('common.calendar.title.label')}
        date={shown}
        minDate={tomorrow.toISOString()}
        onPickDate={setPicked}
      />
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacings.M } });
