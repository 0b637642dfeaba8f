import type { GoNextHandlerType } from './useFlow';

/** Makes a step's handler that first hands its values to `action`, and then moves the flow on. */
export function injectGoNextHandler<Values extends unknown[]>(
  goNext: GoNextHandlerType | undefined,
  action: (...values: Values) => void,
): (...values: Values) => void {
  return (...values) => {
    action(...values);
    goNext?.();
  };
}
