import type { ReactNode } from 'react';
import { ScreenBoundary, type ScreenFallbacks, ScreenFallbacksContext } from './lazyScreen';

const NOTHING: ScreenFallbacks = { Loading: () => null, Failed: () => null };

/** A part that its screen can do without: if it breaks, it vanishes, and the rest stays. */
export function OptionalPart({ children }: { children: ReactNode }) {
  return (
    <ScreenFallbacksContext value={NOTHING}>
      <ScreenBoundary>{children}</ScreenBoundary>
    </ScreenFallbacksContext>
  );
}
