import type { ReactNode } from 'react';

export type OverlayRootProps = {
  /** A window is open above the children, which takes them from screen readers and the keyboard. */
  isCovered: boolean;
  children: ReactNode;
};

export type OverlayWindowProps = {
  /** No other open window lies above this one. */
  isOnTop: boolean;
  /** Out of the way as if it were closed, while the children keep their state. */
  isSetAside: boolean;
  /** The dialog's name for screen readers. */
  label?: string;
  /** The Escape key, or the screen reader's gesture for it. */
  onEscape: () => void;
  children: ReactNode;
};
