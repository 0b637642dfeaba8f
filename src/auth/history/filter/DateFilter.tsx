import { use } from 'react';
import { CalendarModal } from '#/components/datePicker/CalendarModal';
import { fromHongKongDay, getHKTNow, toHongKongDay } from '#/components/dates/hongKongTime';
import { DropdownButton } from '#/components/dropdownFilter/DropdownButton';
import { useCalendarButtonLabel } from '#/components/dropdownFilter/useCalendarButtonLabel';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { AuthenticationEventsFilterContext } from './AuthenticationEventsFilterContext';

export function DateFilter() {
  const { filter, updateFilter } = use(AuthenticationEventsFilterContext);
  const calendar = useIsVisible();
  const from = filter.from ? fromHongKongDay(filter.from) : undefined;
  const to = filter.to ? fromHongKongDay(filter.to) : undefined;
  const label = useCalendarButtonLabel(from, to);

  return (
    <>
      <DropdownButton label={label} isActive={Boolean(from)} onPress={calendar.show} />
      <CalendarModal
        isOpen={calendar.isVisible}
        closeModal={calendar.hide}
        initialFrom={from}
        initialTo={to}
        maxDate={getHKTNow()}
        onSuccess={(first, last) => updateFilter({ from: toHongKongDay(first), to: toHongKongDay(last) })}
      />
    </>
  );
}
