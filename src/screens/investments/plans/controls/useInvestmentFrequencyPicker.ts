import { useState } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useIsVisible, type Visibility } from '#/designKit/popupAlert/useIsVisible';
import type { Frequency } from './Frequency';
import { getRecurringOrderRunDayLocalisedLabel } from './getRecurringOrderRunDayLocalisedLabel';

export type FrequencyPicker = {
  /** Days of the month; the first is 1. */
  days: readonly number[];
  drawer: Visibility;
  recurringOrderRunDayLabel: string;
  frequencyKey?: Frequency;
  /** The customer has confirmed a choice of their own. */
  hasDaysUpdated: boolean;
  onConfirmDays: (days: readonly number[]) => void;
  onDateSelectionIconPress: () => void;
};

/** A new list of `defaultDays` takes the place of the choice; the same days in another list do not. */
export function useInvestmentFrequencyPicker({
  defaultDays,
  frequency,
}: {
  defaultDays?: readonly number[];
  frequency?: Frequency;
}): FrequencyPicker {
  const dates = useDayjsi18n();
  const drawer = useIsVisible();
  const [days, setDays] = useState<readonly number[]>(defaultDays ?? [1]);
  const [hasDaysUpdated, setHasDaysUpdated] = useState(false);

  const given = defaultDays?.join();
  const [lastGiven, setLastGiven] = useState(given);
  if (given !== lastGiven) {
    setLastGiven(given);
    if (defaultDays) setDays(defaultDays);
  }

  return {
    days,
    drawer,
    recurringOrderRunDayLabel: getRecurringOrderRunDayLocalisedLabel(days, dates),
    frequencyKey: frequency,
    hasDaysUpdated,
    onConfirmDays(chosen) {
      setDays(chosen);
      setHasDaysUpdated(true);
      drawer.hide();
    },
    onDateSelectionIconPress: drawer.show,
  };
}
