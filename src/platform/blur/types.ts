import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export type BlurTint = 'light' | 'dark';

export type BlurProps = {
  tint?: BlurTint;
  /** In a browser, for a blur that must not stand out from its page: a translucent colour in place of the tint's. */
  tintColor?: string;
  /** How far what lies behind is smeared, in points. */
  radius?: number;
  /** Painted in place of the blur where the platform has none. */
  fallbackColor?: string;
  /** Fades the blur. Fading a view around it instead would switch it off in a browser. */
  opacity?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

export const DEFAULT_BLUR_RADIUS = 12;

export const FALLBACK_COLORS: Record<BlurTint, string> = {
  light: 'rgba(255, 255, 255, 0.8)',
  dark: 'rgba(15, 28, 36, 0.6)',
};
