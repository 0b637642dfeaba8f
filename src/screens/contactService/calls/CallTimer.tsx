import { useEffect, useState } from 'react';
import { Text } from '#/designKit/text/Text';
import type { FontType } from '#/designKit/typography/FontType';
import { calculateTimeToSecond, formatDisplayTime } from './callTime';

export type CallTimerProps = { callStartTime: number | null; fontType?: FontType };

/** Reads the clock at every tick, since timers stall in the background. Without a start it counts from its own. */
export function CallTimer({ callStartTime, fontType = 'H3LightGrey700' }: CallTimerProps) {
  const [shownAt] = useState(Date.now);
  const [now, setNow] = useState(shownAt);

  useEffect(() => {
    const ticking = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(ticking);
  }, []);

  return (
    <Text type={fontType} role="timer" textAlign="center" hasTabularFigures>
      {formatDisplayTime(calculateTimeToSecond(callStartTime ?? shownAt, now))}
    </Text>
  );
}
