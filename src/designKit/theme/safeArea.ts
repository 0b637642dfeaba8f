import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Spacings } from './Spacings';

const bottomInset = initialWindowMetrics?.insets.bottom ?? 0;

/** The app is drawn under it. Unlike the home indicator it may hold buttons, so nothing may reach into it. */
export const ANDROID_NAVIGATION_BAR_HEIGHT = Platform.OS === 'android' ? bottomInset : 0;

/** Clears the home indicator, and keeps content off the edge of a phone that has none. */
export const SAFE_AREA_BOTTOM_PADDING: number = Math.max(bottomInset, ANDROID_NAVIGATION_BAR_HEIGHT + Spacings.M);

export const hasSafeAreasIOS = Platform.OS === 'ios' && bottomInset > 0;

/** Extra bottom padding on phones with a home indicator or a navigation bar; 0 elsewhere. */
export function iPhoneXPadding(size: 'sm' | 'lg'): number {
  return size === 'lg' ? bottomInset : Math.max(Math.min(bottomInset, Spacings.M), ANDROID_NAVIGATION_BAR_HEIGHT);
}
