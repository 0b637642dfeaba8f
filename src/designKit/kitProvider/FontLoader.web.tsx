import { useFonts } from 'expo-font';
import type { ReactNode } from 'react';
import { FONT_FAMILIES } from './fontFamilies';

// No single word or character is left alone on the last line. Lines of equal length would cut Chinese words in two.
const LINE_BREAKS = `
#root { text-wrap-style: pretty; }
#root:lang(en) [role="heading"] { text-wrap-style: balance; }`;

/** The first screen does not wait for the fonts: the browser swaps them in as they arrive. */
export function FontLoader({ children }: { children: ReactNode }) {
  useFonts(FONT_FAMILIES);
  return (
    <>
      <style href="line-breaks" precedence="default">
        {LINE_BREAKS}
      </style>
      {children}
    </>
  );
}
