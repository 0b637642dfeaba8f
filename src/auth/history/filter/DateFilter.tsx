/*
 * Filters the history by a range of days picked in a calendar. The filter keeps Hong Kong days,
 * while the calendar and the label take converted dates, so values are converted on the way in and
 * back again on success.
 */
import { use } from 'react';
import { CalendarModal } from '#/components/datePicker/CalendarModal';
import { fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { DropdownButton } from '#/components/dropdownFilter/DropdownButton';
import { useCalendarButtonLabel } from '#/components/dropdownFilter/useCalendarButtonLabel';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { AuthenticationEventsFilterContext } from './AuthenticationEventsFilterContext';

export function DateFilter() {
  const { filter, updateFilter } = use(AuthenticationEventsFilterContext);
  const calendar = useIsVisible();
  // Caps the calendar, since a history has no events after today.
  const today = useHongKongToday();
  const from = filter.from ? fromHongKongDay(filter.from) : undefined;
  const to = filter.to ? fromHongKongDay(filter.to) : undefined;
  const label = useCalendarButtonLabel(from, to);

  // Both ends are written in one update, so from alone can tell whether the button is active.
  return (
    <>
      <DropdownButton label={label} isActive={Boolean(from)} onPress={calendar.show} />
      <CalendarModal
        isOpen={calendar.isVisible}
        closeModal={calendar.hide}
        initialFrom={from}
        initialTo={to}
        maxDate={today}
        onSuccess={(first, last) => updateFilter({ from: toHongKongDay(first), to: toHongKongDay(last) })}
      />
    </>
  );
}
