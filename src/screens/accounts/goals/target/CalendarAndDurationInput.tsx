/*
 * Shows the chosen date as a field that opens the date drawer when pressed. The field owns whether
 * the drawer is visible, while the date itself stays with the caller. Selecting and clearing are
 * wrapped here, so that the drawer closes before the caller hears of the change.
 */
import type { LocalizedCalendarFormat } from '#/components/calendar/calendarSpec';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { StaticInput } from '#/components/staticInput/StaticInput';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { DateChoice } from './CalendarAndDurationDrawer';
import { CalendarAndDurationDrawer } from './CalendarAndDurationDrawer';

type Props = DateChoice & {
  placeHolderTS: TextKey;
  calendarSpec?: LocalizedCalendarFormat;
  disabled?: boolean;
  onPress?: () => void;
};

/**
 * `onSelectDate` and `onClear` are taken out of the rest, so `dates` holds just the date and its
 * limits, and the drawer receives the wrapped handlers instead of the caller's own.
 */
export function CalendarAndDurationInput({
  placeHolderTS,
  calendarSpec,
  disabled,
  onPress,
  onSelectDate,
  onClear,
  ...dates
}: Props) {
  const t = useTranslation();
  const { getCalendarDate } = useDayjsi18n();
  const drawer = useIsVisible();
  const { date } = dates;

  function open() {
    drawer.show();
    onPress?.();
  }

  function select(chosen: Date) {
    drawer.hide();
    onSelectDate(chosen);
  }

  // Serves both the remove control of the field and the clear button in the drawer. Hiding a
  // drawer that is already closed changes nothing visible.
  function clear() {
    drawer.hide();
    onClear();
  }

  return (
    <>
      <StaticInput
        placeholder={t(placeHolderTS)}
        value={date && getCalendarDate(date, calendarSpec)}
        isDisabled={disabled}
        onPress={open}
        onRemove={date && clear}
      />
      <CalendarAndDurationDrawer
        {...dates}
        isVisible={drawer.isVisible}
        onSelectDate={select}
        onClear={clear}
        onDismiss={drawer.hide}
        onBackButtonPress={drawer.hide}
      />
    </>
  );
}
