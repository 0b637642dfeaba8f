import { type RefObject, useEffect, useEffectEvent } from 'react';

const WHEEL_DISTANCE_TO_DOUBLE = 200;

function spreadOf({ touches: [first, second] }: TouchEvent): number {
  return first && second ? Math.hypot(first.clientX - second.clientX, first.clientY - second.clientY) : 0;
}

/** Reports each step of a pinch on a touch screen or a trackpad, as the factor by which it zooms. */
export function usePinch(target: RefObject<HTMLElement | null>, onPinch: (factor: number) => void) {
  const pinch = useEffectEvent(onPinch);

  useEffect(() => {
    const listening = new AbortController();
    const options = { passive: false, signal: listening.signal };
    let lastSpread = 0;

    const handleTouchStart = (event: TouchEvent) => {
      lastSpread = spreadOf(event);
    };
    const handleTouchMove = (event: TouchEvent) => {
      const spread = spreadOf(event);
      if (spread > 0 && lastSpread > 0) pinch(spread / lastSpread);
      lastSpread = spread;
    };
    // A trackpad's pinch arrives as a wheel with the control key.
    const handleWheel = (event: WheelEvent) => {
      if (!event.ctrlKey) return;
      event.preventDefault();
      pinch(2 ** (-event.deltaY / WHEEL_DISTANCE_TO_DOUBLE));
    };

    target.current?.addEventListener('touchstart', handleTouchStart, options);
    target.current?.addEventListener('touchmove', handleTouchMove, options);
    target.current?.addEventListener('wheel', handleWheel, options);
    return () => listening.abort();
  }, [target]);
}
