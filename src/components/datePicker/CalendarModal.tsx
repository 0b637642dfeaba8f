/*
 * Lets the user pick a first and a last day in a drawer and hands them over when the button is
 * pressed. Incoming dates become Hong Kong days, a pick in the grid goes through `extendRange`,
 * and the resulting range feeds the two headers, the grid and the button. Until it is applied the
 * range is a draft inside `RangeCalendar`, and the parent hears nothing of it.
 */
import type { Dayjs } from 'dayjs';
import { ScrollView, View } from 'react-native';
import { type DateValue, toHongKongTime } from '#/components/dates/hongKongTime';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { getKRVDrawerContentBottomMargin } from '#/designKit/drawer/geometry';
import { KRVDrawer } from '#/designKit/drawer/KRVDrawer';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { CalendarCard } from './CalendarCard';
import { type DayRange, extendRange, toDayLimits, toOptionalDay } from './calendarDays';
import { MonthGrid } from './MonthGrid';
import { SingleDatePickerHeader } from './SingleDatePickerHeader';
import { useCalendarCursor } from './useCalendarCursor';
import './texts';

type CalendarModalProps = {
  initialFrom?: DateValue | null;
  initialTo?: DateValue | null;
  minDate?: DateValue;
  maxDate?: DateValue;
  isOpen: boolean;
  /** Also called after applying. */
  closeModal: () => void;
  /** Is given the starts of the first and the last day, in Hong Kong time. They may be the same day. */
  onSuccess: (from: Dayjs, to: Dayjs) => void;
};

/** A drawer for picking a period. */
export function CalendarModal(props: CalendarModalProps) {
  const t = useTranslation();
  return (
    <KRVDrawer isVisible={props.isOpen} title={t('common.calendar.range.title')} onDismiss={props.closeModal}>
      <RangeCalendar {...props} />
    </KRVDrawer>
  );
}

function RangeCalendar({ initialFrom, initialTo, isOpen, closeModal, onSuccess, ...limitDates }: CalendarModalProps) {
  const t = useTranslation();
  const styles = useStyles();
  const limits = toDayLimits(limitDates);
  const initial = { from: toOptionalDay(initialFrom), to: toOptionalDay(initialTo) };
  const [range, setRange] = useFreshOnOpening<DayRange>(isOpen, initial);
  // Opens at the first day, or at the last if that is the one given. It follows the initial days
  // and not the draft, so a pick does not change the day from which the cursor hook judges its own
  // moves.
  const cursor = useCalendarCursor(initial.from ?? initial.to, limits);

  const apply = () => {
    // After a single pick `to` is missing, and the first day serves as both ends: picking just 5
    // May reports 5 May twice. `from` is set by now, because the button stays disabled without it.
    onSuccess(toHongKongTime(range.from), toHongKongTime(range.to ?? range.from));
    closeModal();
  };

  // The footer stands outside the scroll view, so the button does not scroll with the calendar.
  return (
    <>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.body}>
        <CalendarCard>
          <View style={styles.ends}>
            <View style={styles.end}>
              <SingleDatePickerHeader title={t('common.calendar.range.from')} date={range.from} />
            </View>
            <View style={styles.end}>
              <SingleDatePickerHeader title={t('common.calendar.range.to')} date={range.to} />
            </View>
          </View>
          <MonthGrid
            {...cursor}
            selection={range}
            limits={limits}
            onPickDay={(day) => setRange(extendRange(range, day))}
          />
        </CalendarCard>
      </ScrollView>
      <CalendarFooter disabled={!range.from} onSuccess={apply} />
    </>
  );
}

export function CalendarFooter({ disabled, onSuccess }: { disabled?: boolean; onSuccess: () => void }) {
  const t = useTranslation();
  return (
    <View style={useStyles().footer}>
      <Button label={t('common.calendar.applyDates.CTA')} isDisabled={disabled} onPress={onSuccess} />
    </View>
  );
}

/**
 * The bottom margin comes from the drawer's geometry and depends on the screen, hence a dynamic
 * style sheet.
 */
const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  body: { paddingVertical: Spacings.M },
  ends: { flexDirection: 'row' },
  end: { flex: 1 },
  footer: { paddingHorizontal: Spacings.L, paddingBottom: getKRVDrawerContentBottomMargin(getResponsiveValue) },
}));
