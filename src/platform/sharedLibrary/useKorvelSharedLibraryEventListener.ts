import { useEffect, useRef } from 'react';
import { KorvelSharedLibrary } from './KorvelSharedLibrary';

/** `OnDeviceLocked` says true when an Android phone is locked, and false when it is unlocked. */
export const KorvelSharedLibraryEvents = { OnDeviceLocked: 'onDeviceLocked' } as const;
export type KorvelSharedLibraryEvents = (typeof KorvelSharedLibraryEvents)[keyof typeof KorvelSharedLibraryEvents];

/** One listener at a time. It is released at the latest when the screen closes or `enabled` turns false. */
export function useKorvelSharedLibraryEventListener(event: KorvelSharedLibraryEvents, { enabled = true } = {}) {
  const release = useRef<() => void>(undefined);

  function releaseEventListener(): void {
    release.current?.();
    release.current = undefined;
  }

  function setupEventListener(callback: (value: boolean) => void): void {
    releaseEventListener();
    if (enabled) release.current = KorvelSharedLibrary[event](callback);
  }

  useEffect(() => (enabled ? () => release.current?.() : undefined), [enabled]);

  return { setupEventListener, releaseEventListener };
}
