import { type CSSProperties, useState } from 'react';
import { HostContext } from './HostContext';
import type { OverlayRootProps } from './types';

const COLUMN: CSSProperties = {
  display: 'flex',
  flex: 1,
  flexDirection: 'column',
  minHeight: 0,
  position: 'relative',
  isolation: 'isolate',
};

// Unlike "hidden", "clip" cannot be scrolled by a field that takes focus while it slides in.
const HOST: CSSProperties = { position: 'absolute', inset: 0, overflow: 'clip', pointerEvents: 'none' };

export function OverlayRoot({ isCovered, children }: OverlayRootProps) {
  const [host, setHost] = useState<HTMLElement | null>(null);

  return (
    <div style={COLUMN}>
      <div style={COLUMN} inert={isCovered} aria-hidden={isCovered || undefined}>
        <HostContext value={host}>{children}</HostContext>
      </div>
      <div ref={setHost} style={HOST} />
    </div>
  );
}
