/*
 * Shows a date in a static field and opens a calendar drawer to change it. Both variants share
 * `DateField` and hold just the drawer's visibility; the date belongs to the parent, which
 * receives a pick through `onChangeDate` and passes the new date back in. They differ in how the
 * date is written, in which drawer opens and in who closes it after a pick.
 */
import { LocalizedCalendarFormat } from '#/components/calendar/calendarSpec';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { StaticInput } from '#/components/dateStaticInput/StaticInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { MonthYearLabels } from './MonthYearDropdowns';
import type { SingleDatePickerProps } from './SingleDatePicker';
import { SingleDatePickerModal, SingleDatePickerModalV2 } from './SingleDatePickerModal';
import './texts';

/**
 * `onPickDate` is left out because the inputs connect the drawer's picks to `onChangeDate`
 * themselves.
 */
type DateInputProps = Omit<SingleDatePickerProps, 'onPickDate' | 'bottomElement'> & {
  placeholder?: string;
  onChangeDate: (date: Date) => void;
  onClear?: () => void;
  onOpenPress?: () => void;
  isDisabled?: boolean;
  errorMessage?: string;
  testID?: string;
};

function DateField({
  placeholder,
  date,
  value,
  onClear,
  onOpen,
  onOpenPress,
  isDisabled,
  errorMessage,
  testID,
}: DateInputProps & { value?: string; onOpen: () => void }) {
  const t = useTranslation();
  // `onRemove` is passed on when there is both a date and an `onClear`, so an empty field gets no
  // handler for clearing.
  return (
    <StaticInput
      placeholder={placeholder ?? t('payment.field.when')}
      value={value}
      onPress={() => {
        onOpen();
        onOpenPress?.();
      }}
      onRemove={date && onClear}
      isDisabled={isDisabled}
      errorMessage={errorMessage}
      testID={testID}
    />
  );
}

/** For a date near today, which it shows as a label such as "Now". */
export function DateInput({
  localizedCalendarFormat = LocalizedCalendarFormat.Payment,
  ...props
}: DateInputProps & { localizedCalendarFormat?: LocalizedCalendarFormat }) {
  const dates = useDayjsi18n();
  const drawer = useIsVisible();
  return (
    <>
      <DateField
        {...props}
        value={props.date && dates.getCalendarDate(props.date, localizedCalendarFormat)}
        onOpen={drawer.show}
      />
      <SingleDatePickerModal
        {...props}
        isOpen={drawer.isVisible}
        closeModal={drawer.hide}
        onPickDate={props.onChangeDate}
      />
    </>
  );
}

/** For a date in any year, which it shows in full. */
export function DateInputV2(props: DateInputProps & MonthYearLabels) {
  const dates = useDayjsi18n();
  const drawer = useIsVisible();
  // `SingleDatePickerModalV2` stays open after a pick, so it is hidden here; the drawer of
  // `DateInput` closes itself.
  const pick = (date: Date) => {
    props.onChangeDate(date);
    drawer.hide();
  };
  return (
    <>
      <DateField
        {...props}
        value={props.date && dates.getLocalisedFormat('dayMonthYear', props.date)}
        onOpen={drawer.show}
      />
      <SingleDatePickerModalV2 {...props} isOpen={drawer.isVisible} closeModal={drawer.hide} onPickDate={pick} />
    </>
  );
}
