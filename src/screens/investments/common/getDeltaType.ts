/**
 * Sorts a change by its sign; zero, missing and NaN give NONE.
 */
export type DeltaType = 'UP' | 'DOWN' | 'NONE';

export function getDeltaType(change: number | null | undefined): DeltaType {
  if (!change) return 'NONE';
  return change > 0 ? 'UP' : 'DOWN';
}
