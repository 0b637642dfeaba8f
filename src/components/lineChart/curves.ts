/** Gives the line's slope at each of two or more evenly spaced values, per step from one value to the next. */
export type CurveFactory = (values: readonly number[]) => number[];

function getRises(values: readonly number[]): number[] {
  return values.slice(1).map((value, index) => value - (values[index] ?? value));
}

/** Smooth, yet never beyond two neighbouring values: it shows no price that was not paid. */
export const MONOTONE_CURVE_FACTORY: CurveFactory = (values) => {
  const rises = getRises(values);
  return values.map((_, index) => {
    const before = rises[index - 1] ?? rises[index] ?? 0;
    const after = rises[index] ?? before;
    return before * after > 0 ? (2 * before * after) / (before + after) : 0;
  });
};

/** Flows freely through the values and may swing past them: for placeholders. */
export const NATURAL_CURVE_FACTORY: CurveFactory = (values) => {
  const rises = getRises(values);
  return values.map((_, index) => {
    const before = rises[index - 1] ?? rises[index] ?? 0;
    return (before + (rises[index] ?? before)) / 2;
  });
};
