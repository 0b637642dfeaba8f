/*
 * Redraws an amount frame by frame on its way to a new value. The ref remembers the figure drawn
 * last, so a change in mid-count goes on from there.
 */
import { useEffect, useRef, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { Amount, type AmountProps } from './Amount';

const DURATION = 400;

/**
 * An amount that counts from its last figure to a new one. It appears, and is hidden, at once.
 * Nothing uses it yet.
 */
export function AnimatableAmount({ amount, ...props }: AmountProps) {
  const isStill = useReducedMotion();
  const [passing, setPassing] = useState(amount);
  const lastShown = useRef(amount);

  useEffect(() => {
    const from = lastShown.current;
    const show = (figure: AmountProps['amount']) => {
      lastShown.current = figure;
      setPassing(figure);
    };
    if (isStill || typeof from !== 'number' || typeof amount !== 'number' || from === amount) return show(amount);

    const startedAt = Date.now();
    let frame = 0;
    const step = () => {
      const remaining = Math.max(0, 1 - (Date.now() - startedAt) / DURATION);
      // Fast at first, then slowing down: from 100 to 200, halfway through the time, 0.5 cubed
      // leaves 0.125 of the way, so 187.5 is shown.
      show(amount - (amount - from) * remaining ** 3);
      if (remaining > 0) frame = requestAnimationFrame(step);
    };
    step();
    return () => cancelAnimationFrame(frame);
  }, [amount, isStill]);

  // Anything but a number skips the count, so a hidden amount never waits for the effect.
  return <Amount {...props} amount={typeof amount === 'number' && typeof passing === 'number' ? passing : amount} />;
}
