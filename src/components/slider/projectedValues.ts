import { Decimal } from 'decimal.js';
import { Logger } from '#/core/log/Logger';
import type { LogTag } from '#/core/log/logTags';

type StepConfig = { min: number; max: number; step: number };

type Projection = { min: number; max: number; stepConfigs: readonly StepConfig[]; loggerContext: LogTag };

/** The amounts that a slider stops at, rising. Both ends of the range are among them; a band ends with its last whole step. */
export function generateSliderProjectedValues({ min, max, stepConfigs, loggerContext }: Projection): number[] {
  if (!(min <= max)) {
    Logger.error('The range of a slider is empty', { min, max }, loggerContext);
    return [];
  }
  const values = new Set([min, max]);
  for (const band of stepConfigs) {
    if (!(band.step > 0)) {
      Logger.error('A band of a slider has no step', { band }, loggerContext);
      continue;
    }
    const end = Math.min(band.max, max);
    for (let value = new Decimal(band.min); value.lte(end); value = value.plus(band.step)) values.add(value.toNumber());
  }
  return [...values].filter((value) => value >= min).sort((a, b) => a - b);
}

export function getSliderStepPropsWithProjectedValues(projectedValues: readonly number[]) {
  return { minValue: 0, maxValue: Math.max(projectedValues.length - 1, 0), stepSize: 1 };
}

/** A position outside the list gives the amount at its nearer end. */
export function getProjectedValueFromSliderValue(
  position: number,
  projectedValues: readonly number[],
  loggerContext: LogTag,
): number {
  const value = projectedValues[Math.round(position)];
  if (value !== undefined) return value;
  Logger.error('A slider is outside its values', { position, count: projectedValues.length }, loggerContext);
  return projectedValues.at(position > 0 ? -1 : 0) ?? 0;
}

/** The position whose amount is closest to a typed one. */
export function getSliderValueFromProjectedValue(amount: number, projectedValues: readonly number[]): number {
  const distances = projectedValues.map((value) => Math.abs(value - amount));
  return Math.max(distances.indexOf(Math.min(...distances)), 0);
}
