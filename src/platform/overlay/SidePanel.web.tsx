import { type KeyboardEvent, useEffect, useRef } from 'react';
import { keepFocusInside } from './browser/keepFocusInside';
import type { SidePanelProps } from './SidePanel';

const fill = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, outline: 'none' } as const;

function handleKey({ key, currentTarget, nativeEvent }: KeyboardEvent<HTMLElement>) {
  if (key === 'Tab') keepFocusInside(currentTarget, nativeEvent);
}

export function SidePanel({ isOpen, label, children }: SidePanelProps) {
  const panel = useRef<HTMLElement>(null);

  useEffect(() => {
    if (!isOpen) return;
    const opener = document.activeElement;
    panel.current?.focus({ preventScroll: true });
    return () => {
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, [isOpen]);

  return (
    <nav
      ref={panel}
      aria-label={label}
      aria-hidden={!isOpen}
      inert={!isOpen}
      tabIndex={-1}
      style={fill}
      onKeyDownCapture={handleKey}
    >
      {children}
    </nav>
  );
}
