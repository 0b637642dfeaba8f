import { useEffect } from 'react';
import { onBackPress } from '../backButton/backButton';
import { holdKeys } from '../keyboard/holdKeys';
import { DoubleTapShield } from './DoubleTapShield';

const READING_TIME = 1000;

/**
 * Lies over what has opened by itself. Its buttons may stand where the customer was about to press, and nobody has read
 * in the first second what they would answer. `delay` is how long the buttons take to come in.
 */
export function ReadingShield({ delay = 0 }: { delay?: number }) {
  return (
    <DoubleTapShield duration={delay + READING_TIME}>
      <HeldKeys />
    </DoubleTapShield>
  );
}

function HeldKeys() {
  useEffect(() => {
    const release = [holdKeys(), onBackPress(() => true)];
    return () => {
      for (const end of release) end();
    };
  }, []);
  return null;
}
