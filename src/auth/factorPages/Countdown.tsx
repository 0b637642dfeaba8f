import { useEffect, useEffectEvent, useState } from 'react';
import { formatSeconds } from '#/components/dates/formatSeconds';
import { Text } from '#/designKit/text/Text';
import type { FontType } from '#/designKit/typography/FontType';

const TICK = 1000;

type Props = {
  /** Milliseconds. Read once: give the component a new key to start again. */
  time: number;
  textType: FontType;
  textTranslucent?: boolean;
  onNoTimeLeft: () => void;
};

export function Countdown({ time, textType, textTranslucent, onNoTimeLeft }: Props) {
  const [timeLeft, setTimeLeft] = useState(time);
  // Measured by the clock, since timers sleep while the customer is in another app reading the code.
  const [endsAt] = useState(() => Date.now() + time);
  const finish = useEffectEvent(onNoTimeLeft);

  useEffect(() => {
    const timer = setInterval(() => {
      const left = Math.round((endsAt - Date.now()) / TICK) * TICK;
      if (left > 0) return setTimeLeft(left);
      clearInterval(timer);
      finish();
    }, TICK);
    return () => clearInterval(timer);
  }, [endsAt]);

  return (
    <Text type={textType} translucent={textTranslucent} hasTabularFigures role="timer">
      {formatSeconds(timeLeft, 'SHORT')}
    </Text>
  );
}
