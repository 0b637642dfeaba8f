import { createContext, type ReactNode, useState } from 'react';
import type { Day } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useJourneyContext } from '../../common/useJourneyContext';
import { countDays, moveOutOfThePast } from '../dates/coverDays';

export type DateRange = {
  startDate?: Day;
  endDate?: Day;
  setStartDate: (day: Day | undefined) => void;
  setEndDate: (day: Day | undefined) => void;
  tripDurationInDays: number;
  /** The day on which ages are counted: the first day of cover, or today until that is chosen. */
  firstDay: Day;
};

const DateRangeSelectContext = createContext<DateRange | undefined>(undefined);

export function DateRangeSelectProvider({ children }: { children: ReactNode }) {
  const today = useHongKongToday();
  const [chosenStart, setStartDate] = useState<Day>();
  const [chosenEnd, setEndDate] = useState<Day>();
  const { from: startDate, to: endDate } = moveOutOfThePast({ from: chosenStart, to: chosenEnd }, today);
  const tripDurationInDays = startDate && endDate ? countDays(startDate, endDate) : 0;
  return (
    <DateRangeSelectContext
      value={{ startDate, endDate, setStartDate, setEndDate, tripDurationInDays, firstDay: startDate ?? today }}
    >
      {children}
    </DateRangeSelectContext>
  );
}

export const useDateRange = () => useJourneyContext(DateRangeSelectContext, 'useDateRange', 'DateRangeSelectProvider');
