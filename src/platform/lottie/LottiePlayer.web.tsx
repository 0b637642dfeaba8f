import { type CSSProperties, useEffect, useEffectEvent, useRef } from 'react';
import { playLottie } from './browser/playLottie';
import type { LottiePlayerProps } from './types';

const STAGE: CSSProperties = { position: 'absolute', inset: 0 };

export function LottiePlayer({ document, isLooping, stillFrame, resizeMode, ...events }: LottiePlayerProps) {
  const stage = useRef<HTMLDivElement>(null);
  const reportStart = useEffectEvent(events.onStart);
  const reportError = useEffectEvent(events.onError);

  useEffect(() => {
    if (!stage.current) return;
    let isWanted = true;
    const playing = playLottie(stage.current, { document, isLooping, stillFrame, resizeMode });
    playing.then(
      () => isWanted && reportStart(),
      (error: unknown) => isWanted && reportError(error),
    );
    return () => {
      isWanted = false;
      // What could not be played has been reported, and shows nothing.
      playing.then((end) => end()).catch(() => {});
    };
  }, [document, isLooping, stillFrame, resizeMode]);

  return <div ref={stage} style={STAGE} />;
}
