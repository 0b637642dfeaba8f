import { loadAsync } from 'expo-font';
import type { ReactNode } from 'react';
import { FONT_FAMILIES } from './fontFamilies';

// No single word or character is left alone on the last line. Lines of equal length would cut Chinese words in two.
// Safari, which alone knows this hyphenation, would cut a short text of two lines into three.
// A link that wraps is underlined up to its last word, and not on the blank behind it.
const LINE_BREAKS = `
@supports not (-webkit-hyphens: none) { #root { text-wrap-style: pretty; } }
#root:lang(en) [role="heading"] { text-wrap-style: balance; }
#root span[role="link"] { white-space: normal; }`;

// Asked for before anything is drawn. The first screen does not wait for them: the browser swaps in what comes later,
// and keeps the system's font for what does not come.
loadAsync(FONT_FAMILIES).catch(() => undefined);

export function FontLoader({ children }: { children: ReactNode }) {
  return (
    <>
      <style href="line-breaks" precedence="default">
        {LINE_BREAKS}
      </style>
      {children}
    </>
  );
}
