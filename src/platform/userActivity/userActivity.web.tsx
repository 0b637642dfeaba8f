/*
 * Listens on the whole document in the capture phase, so a handler deeper in the page that stops
 * an event hides nothing, and the surface can simply return its children.
 */
import type { ReactNode } from 'react';

const ACTIVITIES = ['pointerdown', 'keydown', 'wheel', 'input', 'click'];

export function onUserActivity(listener: () => void): () => void {
  const listening = new AbortController();
  for (const activity of ACTIVITIES) {
    document.addEventListener(activity, listener, { capture: true, passive: true, signal: listening.signal });
  }
  return () => listening.abort();
}

export const UserActivitySurface = ({ children }: { children: ReactNode }) => children;
