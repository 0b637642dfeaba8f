import { useSyncExternalStore } from 'react';
import type { FrameSize } from './useFrameSize';

// The page's style sheet makes the root element the frame.
const frame = document.getElementById('root') ?? document.body;
const measure = (): FrameSize => ({ width: frame.clientWidth, height: frame.clientHeight, fontScale: 1 });

let size = measure();
const listeners = new Set<() => void>();

new ResizeObserver(() => {
  const next = measure();
  if (next.width === size.width && next.height === size.height) return;
  size = next;
  for (const listener of listeners) listener();
}).observe(frame);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function useFrameSize(): FrameSize {
  return useSyncExternalStore(subscribe, () => size);
}

export const getFrameSize = (): FrameSize => size;
