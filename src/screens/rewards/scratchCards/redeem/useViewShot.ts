/*
 * Gives a view a ref and shares a picture of it. A failure is logged rather than passed on, so the
 * caller needs no error handling.
 */
import { type ComponentRef, useRef } from 'react';
import type { View } from 'react-native';
import { type SnapshotRef, sharePicture } from '#/core/device/sharePicture';
import { Journey, Logger, Squad } from '#/core/log/Logger';

/** Never rejects. */
export async function shareViewShot(viewRef: SnapshotRef): Promise<void> {
  try {
    await sharePicture(viewRef, 'scratch-card.png');
  } catch (reason) {
    Logger.error(
      new Error('Snapshot or sharing failed'),
      { reason },
      { squad: Squad.CARDS, journey: Journey.SCRATCH_CARDS },
    );
  }
}

/**
 * The ref must be attached to the view that is to be pictured before share is called.
 */
export function useViewShot() {
  const viewShotRef = useRef<ComponentRef<typeof View>>(null);
  return { viewShotRef, share: () => shareViewShot(viewShotRef) };
}
