import { useFonts } from 'expo-font';
import type { ReactNode } from 'react';
import { FONT_FAMILIES } from './fontFamilies';

/** A phone does not redraw texts when a font arrives, so they wait for the bundled files to be read. */
export function FontLoader({ children }: { children: ReactNode }) {
  const [isLoaded, error] = useFonts(FONT_FAMILIES);
  return isLoaded || error ? children : null;
}
