/*
 * Shows the player's page in a sandboxed iframe and, beside it, sends a request to the same
 * address to learn of a failure.
 */
import { type CSSProperties, useEffect, useEffectEvent } from 'react';
import type { VideoFrameProps } from './types';

const FRAME: CSSProperties = { width: '100%', height: '100%', border: 0 };

export function VideoFrame({ url, title, onError }: VideoFrameProps) {
  // Calls the latest onError without making a new callback restart the request.
  const reportError = useEffectEvent(onError);

  // A frame never says that its page failed to load, so the host is asked separately.
  useEffect(() => {
    const request = new AbortController();
    // Without CORS the answer is opaque but still resolves, whatever its status, so only a failed
    // connection gets here.
    fetch(url, { method: 'HEAD', mode: 'no-cors', signal: request.signal }).catch(() => {
      // Aborting rejects the fetch as well, and a changed url or an unmount is no error.
      if (!request.signal.aborted) reportError();
    });
    return () => request.abort();
  }, [url]);

  return (
    <iframe
      src={url}
      title={title}
      style={FRAME}
      allow="autoplay; encrypted-media; fullscreen"
      sandbox="allow-scripts allow-same-origin allow-presentation"
      referrerPolicy="strict-origin"
    />
  );
}
