import { twoDigits } from './twoDigits';

type CountdownMode = 'SHORT' | 'LONG';

/** A count-down: "01:05". Under a minute "SHORT" gives the bare seconds. */
export function formatSeconds(milliseconds: number, mode: CountdownMode): string {
  const totalSeconds = Math.max(0, Math.floor(milliseconds / 1000));
  const minutes = Math.floor(totalSeconds / 60);
  const seconds = totalSeconds % 60;
  return mode === 'SHORT' && minutes === 0 ? String(seconds) : `${twoDigits(minutes)}:${twoDigits(seconds)}`;
}
