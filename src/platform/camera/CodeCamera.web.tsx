import { useEffect, useEffectEvent, useRef } from 'react';
import { findCode } from './browser/findCode';
import type { CodeCameraProps } from './CodeCameraProps';

const LOOK_INTERVAL = 200;
const FILL = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;

const stop = (stream: MediaStream) => {
  for (const track of stream.getTracks()) track.stop();
};

export function CodeCamera({ onCode, onFailure }: CodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const fail = useEffectEvent(onFailure);
  const look = useEffectEvent(async () => {
    const { current } = video;
    const text = current?.videoWidth ? await findCode(current, current.videoWidth, current.videoHeight) : undefined;
    if (text && video.current) onCode(text);
  });

  useEffect(() => {
    const opening = (async () => navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } }))();
    opening.then((stream) => video.current && Object.assign(video.current, { srcObject: stream }), fail);
    const timer = setInterval(() => look().catch(fail), LOOK_INTERVAL);
    return () => {
      clearInterval(timer);
      opening.then(stop, () => undefined);
    };
  }, []);

  return <video ref={video} autoPlay muted playsInline style={FILL} />;
}
