/**
 * Pads with a leading zero, 5 to "05", and leaves longer texts alone; NaN stays "NaN", which
 * `withFallback` in the chart code looks for.
 */
export function twoDigits(value: number): string {
  'worklet';
  return String(value).padStart(2, '0');
}
