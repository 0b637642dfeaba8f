/*
 * Shows a date as a field that opens a date picker when pressed. The parent owns the date; this
 * component keeps only whether the picker is open. Dates come in and go out as `Day` values and
 * are converted for the picker on the way.
 */
import { SingleDatePickerModal } from '#/components/datePicker/SingleDatePickerModal';
import { type Day, fromHongKongDay, toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import { StaticInput } from '#/components/staticInput/StaticInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import '#/components/datePicker/texts';

type Props = {
  placeholder?: string;
  title?: string;
  date: Day | null;
  /**
   * Optional because a disabled field only displays its date; without it a picked date is dropped.
   */
  onChangeDate?: (date: Day) => void;
  minDate?: Day;
  maxDate?: Day;
  withHeader?: boolean;
  isDisabled?: boolean;
  onOpenPress?: () => void;
};

/**
 * What is left in `picker`, such as the title and the date limits, goes to the modal unchanged.
 */
export function HomeInsuranceDateInput({ placeholder, date, onChangeDate, isDisabled, onOpenPress, ...picker }: Props) {
  const t = useTranslation();
  const drawer = useIsVisible();

  function open() {
    drawer.show();
    onOpenPress?.();
  }

  return (
    <>
      <StaticInput
        placeholder={placeholder || t('payment.field.when')}
        value={date ? toHongKongTime(date).format('DD/MM/YYYY') : undefined}
        iconName={isDisabled ? undefined : 'date'}
        showDownButton={false}
        isDisabled={isDisabled}
        onPress={open}
      />
      <SingleDatePickerModal
        {...picker}
        date={date ? fromHongKongDay(date) : undefined}
        isOpen={drawer.isVisible}
        closeModal={drawer.hide}
        onPickDate={(picked) => onChangeDate?.(toHongKongDay(picked))}
      />
    </>
  );
}
