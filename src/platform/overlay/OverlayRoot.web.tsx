import { type CSSProperties, useLayoutEffect, useRef, useState } from 'react';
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

function createHost(): HTMLElement {
  const host = document.createElement('div');
  // Unlike "hidden", "clip" cannot be scrolled by a field that takes focus while it slides in.
  Object.assign(host.style, { position: 'absolute', inset: '0', overflow: 'clip', pointerEvents: 'none' });
  return host;
}

export function OverlayRoot({ isCovered, children }: OverlayRootProps) {
  const column = useRef<HTMLDivElement>(null);
  // Made by hand. An element of the tree would have to be kept in a state, and setting a state while the page is
  // mounted runs all of its effects before the first paint.
  const [host] = useState(createHost);
  useLayoutEffect(() => column.current?.append(host), [host]);

  return (
    <div ref={column} style={COLUMN}>
      <div style={COLUMN} inert={isCovered} aria-hidden={isCovered || undefined}>
        <HostContext value={host}>{children}</HostContext>
      </div>
    </div>
  );
}
