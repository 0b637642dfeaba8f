import { createSelector } from '@reduxjs/toolkit';
import { useTypedSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { createDateLocaliser } from './createDateLocaliser';

const selectDateLocaliser = createSelector(
  [(state: RootState) => state.app.locale, (state: RootState) => state.app.appStrings],
  createDateLocaliser,
);

/**
 * `Dayjsi18n` for components. The compiler keeps a formatted date until one of its inputs changes,
 * so the language has to be one of them.
 */
export function useDayjsi18n() {
  return useTypedSelector(selectDateLocaliser);
}
