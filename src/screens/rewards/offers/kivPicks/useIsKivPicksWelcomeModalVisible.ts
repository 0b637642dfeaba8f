/*
 * Reads the welcome modal's flag from the store and returns callbacks that change it, so
 * components using this hook share one value. The callbacks stay the same while dispatch does,
 * which suits them for dependency lists.
 */
import { useCallback } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { setIsKivPicksWelcomeModalVisible } from './kivPicksSlice';

export function useIsKivPicksWelcomeModalVisible() {
  const dispatch = useTypedDispatch();
  const isVisible = useTypedSelector(({ kivPicks }) => kivPicks.isKivPicksWelcomeModalVisible);
  const setIsVisible = useCallback(
    (value: boolean) => void dispatch(setIsKivPicksWelcomeModalVisible(value)),
    [dispatch],
  );
  const show = useCallback(() => setIsVisible(true), [setIsVisible]);
  const hide = useCallback(() => setIsVisible(false), [setIsVisible]);
  return { isVisible, setIsVisible, show, hide };
}
