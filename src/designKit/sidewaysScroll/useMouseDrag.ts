import type { RefObject } from 'react';

export interface Scrollable {
  getScrollableNode(): unknown;
}

/** Lets a mouse drag a row in a browser, as a finger does by itself. */
export function useMouseDrag(_scrollView: RefObject<Scrollable | null>, _isOn: boolean) {}
