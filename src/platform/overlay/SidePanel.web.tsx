import { useEffect, useRef } from 'react';
import type { SidePanelProps } from './SidePanel';

const fill = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, outline: 'none' } as const;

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
    <nav ref={panel} aria-label={label} aria-hidden={!isOpen} inert={!isOpen} tabIndex={-1} style={fill}>
      {children}
    </nav>
  );
}
