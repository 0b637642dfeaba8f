import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { resetIsBottomTabBarVisible, setIsBottomTabBarVisible } from '#/core/state/appSlice';
import { useTypedDispatch } from '#/core/state/hooks';

export const TABS_WITH_BOTTOM_TAB_BAR: readonly string[] = ['Home'];

/** Another hub may open over Investing, and has the bar. */
export function useBottomTabBarVisibility(tab: string) {
  const dispatch = useTypedDispatch();
  const investing = useNavigation().getParent();

  useEffect(() => {
    const apply = () => void dispatch(setIsBottomTabBarVisible(TABS_WITH_BOTTOM_TAB_BAR.includes(tab)));
    const putBack = () => void dispatch(resetIsBottomTabBarVisible());
    if (investing?.isFocused() !== false) apply();
    const stops = [investing?.addListener('focus', apply), investing?.addListener('blur', putBack)];
    return () => {
      for (const stop of stops) stop?.();
      putBack();
    };
  }, [dispatch, investing, tab]);
}
