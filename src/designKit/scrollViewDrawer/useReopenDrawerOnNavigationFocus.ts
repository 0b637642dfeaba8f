import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollViewDrawerAttribute } from './ScrollViewDrawer';

/**
 * Brings a drawer back, scrolled as it was, when the customer returns from a link in it.
 * Call `onNavigateAway` when closing the drawer for that link.
 */
export function useReopenDrawerOnNavigationFocus(isVisible: boolean, reopen: () => void) {
  const navigation = use(NavigationContext);
  const scrollViewDrawerRef = useRef<ScrollViewDrawerAttribute>(null);
  const hasNavigatedAway = useRef(false);

  const handleFocus = useEffectEvent(() => {
    if (hasNavigatedAway.current) reopen();
  });
  useEffect(() => navigation?.addListener('focus', () => handleFocus()), [navigation]);

  useEffect(() => {
    if (!isVisible || !hasNavigatedAway.current) return;
    hasNavigatedAway.current = false;
    const frame = requestAnimationFrame(() => scrollViewDrawerRef.current?.scrollToPreviousPosition());
    return () => cancelAnimationFrame(frame);
  }, [isVisible]);

  const onNavigateAway = () => {
    hasNavigatedAway.current = true;
  };

  return { scrollViewDrawerRef, onNavigateAway };
}
