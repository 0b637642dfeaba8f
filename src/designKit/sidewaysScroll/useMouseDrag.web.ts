import { type RefObject, useEffect } from 'react';
import { dragByMouse } from './browser/dragByMouse';
import type { Scrollable } from './useMouseDrag';

export function useMouseDrag(scrollView: RefObject<Scrollable | null>, isOn: boolean) {
  useEffect(() => {
    const row = scrollView.current?.getScrollableNode();
    if (!isOn || !(row instanceof HTMLElement)) return;
    const listeners = new AbortController();
    // A drag would mark the text on its way. Safari knows no other name.
    row.style.webkitUserSelect = 'none';
    dragByMouse(row, listeners.signal);
    return () => listeners.abort();
  }, [scrollView, isOn]);
}
