/*
 * Lets a customer choose a date in a drawer, either on a calendar or as a number of months from
 * today. `CalendarAndDurationDrawer` supplies the frame, and `Tabs` holds the draft answer. Both
 * ways of answering lead to one candidate, which is checked against the allowed range and then
 * feeds the reminder and the confirm button. Nothing reaches the caller until confirm or clear is
 * pressed.
 */
import './texts';
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { SingleDatePicker } from '#/components/datePicker/SingleDatePicker';
import { fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { formatCalendarDurationDate } from '#/components/dates/screenFormatters';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { KRVNumericInput } from '#/components/krvNumericInput/KRVNumericInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { DurationReminder } from './DurationReminder';
import { dayAfter } from './months';
import type { Mode } from './TabButtons';
import { TabButtons } from './TabButtons';

/**
 * The two limits are inclusive and are compared as Hong Kong days, so their time of day does not
 * matter.
 */
export type DateChoice = {
  date: Date | undefined;
  minDate: Date;
  maxDate: Date;
  onSelectDate: (date: Date) => void;
  onClear: () => void;
};

type Props = DateChoice & { isVisible: boolean; onDismiss: () => void; onBackButtonPress: () => void };

/**
 * Wider than the range callers may allow: with a latest date 120 months away, 121 fits in the
 * field but gives the out-of-range message.
 */
const LONGEST_DURATION = 999;

/**
 * Runs in the capture phase of a touch. Returning false leaves the touch to the child under the
 * finger, so one tap both closes the keyboard and presses a button; true would take the touch away
 * from it.
 */
function dismissKeyboard() {
  Keyboard.dismiss();
  return false;
}

export function CalendarAndDurationDrawer({ isVisible, onDismiss, onBackButtonPress, ...choice }: Props) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('accounts.create.goal.date')}
      onDismiss={onDismiss}
      onBackButtonPress={onBackButtonPress}
    >
      <Tabs {...choice} />
    </ScrollViewDrawer>
  );
}

function Tabs({ date, minDate, maxDate, onSelectDate, onClear }: DateChoice) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const styles = useStyles();
  const today = useHongKongToday();
  const [mode, setMode] = useState<Mode>('CALENDAR');
  // `date` is only the starting value. Later picks stay here as a draft, and a new `date` prop
  // does not replace the draft while this component stays mounted.
  const [picked, setPicked] = useState(date);
  const [months, setMonths] = useState<number>();

  // An empty field gives undefined, while 0 is a real answer that means today. It then fails the
  // range check if the earliest date is tomorrow.
  const counted = months === undefined ? undefined : fromHongKongDay(dayAfter(today, months, 'month'));
  // Each tab keeps its own answer, so switching back and forth loses neither, but only the open
  // tab counts.
  const candidate = mode === 'CALENDAR' ? picked : counted;
  const day = candidate && toHongKongDay(candidate);
  // Days are compared with plain operators, which relies on the day format sorting in date order.
  const isInRange = day !== undefined && day >= toHongKongDay(minDate) && day <= toHongKongDay(maxDate);
  // Undefined for both a missing and an out-of-range answer. The error message therefore also
  // checks `counted`, to stay silent while the field is empty.
  const chosen = isInRange ? candidate : undefined;
  const range = { from: formatCalendarDurationDate(minDate, dates), to: formatCalendarDurationDate(maxDate, dates) };

  return (
    <View onStartShouldSetResponderCapture={dismissKeyboard}>
      <TabButtons mode={mode} onPressButton={setMode} />
      {mode === 'CALENDAR' ? (
        <SingleDatePicker date={picked} minDate={minDate} maxDate={maxDate} onPickDate={setPicked} withHeader={false} />
      ) : (
        <View style={styles.duration}>
          <KRVNumericInput
            title={t('common.input.calendarDuration.months')}
            value={months}
            decimalPlace={0}
            maxValue={LONGEST_DURATION}
            onChangeNumber={setMonths}
            errorMessage={counted && !chosen ? t('common.input.calendarDuration.outOfRange', range) : undefined}
          />
        </View>
      )}
      <DurationReminder date={chosen} />
      <View style={styles.buttons}>
        <Button label={t('common.cta.confirm')} isDisabled={!chosen} onPress={() => chosen && onSelectDate(chosen)} />
        {date && <Button type="tertiary" label={t('common.input.calendarDuration.clear')} onPress={onClear} />}
      </View>
    </View>
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  duration: {
    paddingHorizontal: Spacings.L,
    paddingTop: getResponsiveValue(98),
    paddingBottom: getResponsiveValue(138),
  },
  buttons: { gap: Spacings.S, marginTop: Spacings.M, marginHorizontal: Spacings.L },
}));
