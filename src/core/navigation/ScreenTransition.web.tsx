import { useLayoutEffect, useRef } from 'react';
import type { ScreenTransitionProps } from './ScreenTransition';

const START_OFFSETS: Record<string, string | undefined> = {
  slide_from_right: 'translateX(24px)',
  slide_from_bottom: 'translateY(32px)',
};

const fill = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 } as const;

/** The native stack only swaps screens in a browser, so a new screen makes its own entrance. */
export function ScreenTransition({ animation, children }: ScreenTransitionProps) {
  const element = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const offset = START_OFFSETS[animation ?? ''];
    if (!offset) return;
    const isCalm = window.matchMedia('(prefers-reduced-motion: reduce)').matches;
    element.current?.animate(
      { opacity: [0, 1], transform: [isCalm ? 'none' : offset, 'none'] },
      { duration: 200, easing: 'cubic-bezier(0.2, 0, 0, 1)' },
    );
  }, [animation]);

  return (
    <div ref={element} style={fill}>
      {children}
    </div>
  );
}
