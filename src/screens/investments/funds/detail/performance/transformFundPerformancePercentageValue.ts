/** `DeltaPrice` writes nothing for null: the row then shows a dash. */
export const transformFundPerformancePercentageValue = (value: number | null | undefined): number | null =>
  typeof value === 'number' && Number.isFinite(value) ? value : null;
