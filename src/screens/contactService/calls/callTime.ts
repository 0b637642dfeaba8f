import { twoDigits } from '#/components/dates/twoDigits';

export const calculateTimeToSecond = (start: number, now: number) => Math.max(0, Math.floor((now - start) / 1000));

/** "05:07", and from an hour on "01:05:07". */
export function formatDisplayTime(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  const rest = [Math.floor(seconds / 60) % 60, seconds % 60];
  return (hours > 0 ? [hours, ...rest] : rest).map((part) => twoDigits(part)).join(':');
}
