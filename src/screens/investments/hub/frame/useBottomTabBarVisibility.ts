import { useEffect } from 'react';
import { resetIsBottomTabBarVisible, setIsBottomTabBarVisible } from '#/core/state/appSlice';
import { useTypedDispatch } from '#/core/state/hooks';

export const TABS_WITH_BOTTOM_TAB_BAR: readonly string[] = ['Home'];

export function useBottomTabBarVisibility(tab: string) {
  const dispatch = useTypedDispatch();
  useEffect(() => {
    dispatch(setIsBottomTabBarVisible(TABS_WITH_BOTTOM_TAB_BAR.includes(tab)));
    return () => void dispatch(resetIsBottomTabBarVisible());
  }, [dispatch, tab]);
}
