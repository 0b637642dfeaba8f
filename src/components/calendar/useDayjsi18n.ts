import { createSelector } from '@reduxjs/toolkit';
import type { Day } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useTypedSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { createDateLocaliser } from './createDateLocaliser';

const selectDateLocaliser = createSelector(
  [
    (state: RootState) => state.app.locale,
    (state: RootState) => state.app.appStrings,
    (_: RootState, today: Day) => today,
  ],
  (locale, appStrings) => createDateLocaliser(locale, appStrings),
);

/**
 * `Dayjsi18n` for components. The compiler keeps a formatted date until one of its inputs changes,
 * so the language has to be among them, and so has the day that "Today" stands for.
 */
export function useDayjsi18n() {
  const today = useHongKongToday();
  return useTypedSelector((state) => selectDateLocaliser(state, today));
}
