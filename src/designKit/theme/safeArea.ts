import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Spacings } from './Spacings';

const bottomInset = initialWindowMetrics?.insets.bottom ?? 0;

/** Clears the home indicator, and keeps content off the edge of a phone that has none. */
export const SAFE_AREA_BOTTOM_PADDING: number = Math.max(bottomInset, Spacings.M);

export const hasSafeAreasIOS = Platform.OS === 'ios' && bottomInset > 0;

/** Extra bottom padding on phones with a home indicator; 0 elsewhere. */
export function iPhoneXPadding(size: 'sm' | 'lg'): number {
  return size === 'lg' ? bottomInset : Math.min(bottomInset, Spacings.M);
}
