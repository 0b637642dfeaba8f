import { useEffect, useEffectEvent } from 'react';
import { KorvelSharedLibrary } from './KorvelSharedLibrary';

/** Hears an Android phone being locked and unlocked. */
export function useKorvelSharedLibraryEventListener(onDeviceLocked: (isLocked: boolean) => void): void {
  const report = useEffectEvent(onDeviceLocked);
  useEffect(() => KorvelSharedLibrary.onDeviceLocked((isLocked) => report(isLocked)), []);
}
