import type { OverlayRootProps } from './types';

/** A phone's own windows hide what lies beneath them, so there is nothing to add. */
export function OverlayRoot({ children }: OverlayRootProps) {
  return children;
}
