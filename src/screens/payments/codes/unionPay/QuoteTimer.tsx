/*
 * Counts down to `expiresAt` on the phone's clock; it shows the time and does nothing at zero.
 */
import { useEffect, useState } from 'react';
import { Text } from '#/designKit/text/Text';

/** Only this text redraws each second. */
export function QuoteTimer({ expiresAt }: { expiresAt: number }) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);

  // Rounds down and stops at zero: 125,400 ms left gives 125, shown as 2:05.
  const seconds = Math.max(0, Math.floor((expiresAt - now) / 1000));
  return (
    <Text type="Label1MediumBrand" role="timer" hasTabularFigures>
      {`${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`}
    </Text>
  );
}
