import { useFonts } from 'expo-font';
import type { ReactNode } from 'react';
import { FONT_FAMILIES } from './fontFamilies';

/** The first screen does not wait for the fonts: the browser swaps them in as they arrive. */
export function FontLoader({ children }: { children: ReactNode }) {
  useFonts(FONT_FAMILIES);
  return children;
}
