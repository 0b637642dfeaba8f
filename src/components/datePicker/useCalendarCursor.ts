import { useState } from 'react';
import { type Day, toHongKongDay } from '#/components/dates/hongKongTime';
import { clampDay, type DayLimits } from './calendarDays';

/** The day whose month a calendar shows. It starts at the chosen day, else today, and keeps within the limits. */
export function useCalendarCursor(chosenDay: Day | undefined, limits: DayLimits) {
  const [moved, setMoved] = useState<{ from: Day | undefined; to: Day }>();
  const cursor = moved && moved.from === chosenDay ? moved.to : (chosenDay ?? toHongKongDay());
  return { cursor: clampDay(cursor, limits), onMoveCursor: (to: Day) => setMoved({ from: chosenDay, to }) };
}
