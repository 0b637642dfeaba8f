import { createContext, type RefObject, use, useEffect, useEffectEvent, useRef } from 'react';
import type { SnapshotRef } from '#/core/device/sharePicture';
import { sharePicture } from '#/core/device/sharePicture';
import { Journey, Logger, Squad } from '#/core/log/Logger';

/** Leaves time for the screen to slide in and for its pictures to load. */
const SHARE_ON_ARRIVAL_DELAY = 600;

/** Whether the detail was opened in order to be shared, until it has been. Its view may change meanwhile. */
export const OpenShareContext = createContext<RefObject<boolean>>({ current: false });

/** A detail that was opened to be shared waits until it `isComplete`: the picture could not be filled in later. */
export function useActivityShare(viewRef: SnapshotRef, isComplete = true) {
  const isSharing = useRef(false);

  async function handleShare() {
    if (isSharing.current) return;
    isSharing.current = true;
    await sharePicture(viewRef, 'activity-detail.png').catch((reason: unknown) =>
      Logger.error('Snapshot or sharing failed', { reason }, { squad: Squad.PFM, journey: Journey.VIEW_ACTIVITIES }),
    );
    isSharing.current = false;
  }

  const isShareDue = use(OpenShareContext);
  const shareOnArrival = useEffectEvent(handleShare);
  useEffect(() => {
    if (!isComplete || !isShareDue.current) return undefined;
    const timer = setTimeout(() => {
      isShareDue.current = false;
      shareOnArrival();
    }, SHARE_ON_ARRIVAL_DELAY);
    return () => clearTimeout(timer);
  }, [isComplete, isShareDue]);

  return { handleShare };
}
