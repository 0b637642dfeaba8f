import { useState } from 'react';
import type { Day } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { clampDay, type DayLimits } from './calendarDays';

/** The day whose month a calendar shows. It starts at the chosen day, else today, and keeps within the limits. */
export function useCalendarCursor(chosenDay: Day | undefined, limits: DayLimits) {
  const today = useHongKongToday();
  const [moved, setMoved] = useState<{ from: Day | undefined; to: Day }>();
  const cursor = moved && moved.from === chosenDay ? moved.to : (chosenDay ?? today);
  return { cursor: clampDay(cursor, limits), onMoveCursor: (to: Day) => setMoved({ from: chosenDay, to }) };
}
