import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Has the screen reader say `message` when it appears and whenever it changes. A page beneath another goes on by itself,
 * and what it says would seem to be about the page in front.
 */
export function useAnnouncement(message: string | undefined): void {
  const navigation = use(NavigationContext);
  const isInFront = useEffectEvent(() => navigation?.isFocused() ?? true);
  useEffect(() => {
    if (message && isInFront()) AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
  }, [message]);
}
