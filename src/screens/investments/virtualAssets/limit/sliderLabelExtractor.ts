/*
 * Turns a slider position into its amount with thousands separators, so that 2000 reads 2,000; the
 * caller adds the currency.
 */
import { addCommas } from '#/components/numbers/decimalText';
import { getProjectedValueFromSliderValue } from '#/components/slider/projectedValues';
import type { LogTag } from '#/core/log/logTags';

export const sliderLabelExtractor = (sliderValue: number, sliderValues: readonly number[], loggerContext: LogTag) =>
  addCommas(getProjectedValueFromSliderValue(sliderValue, sliderValues, loggerContext));
