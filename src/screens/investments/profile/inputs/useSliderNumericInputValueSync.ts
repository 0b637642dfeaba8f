import { startTransition, useEffect, useRef, useState } from 'react';
import {
  getProjectedValueFromSliderValue,
  getSliderValueFromProjectedValue,
} from '#/components/slider/projectedValues';
import type { LogTag } from '#/core/log/logTags';

/** The lower of two positions that are equally close. Nothing for an empty list. */
export const findExactOrClosestSliderIndex = (value: number, sliderValues: readonly number[]): number | undefined =>
  sliderValues.length > 0 ? getSliderValueFromProjectedValue(value, sliderValues) : undefined;

type Options = {
  value: number;
  setValue: (value: number) => void;
  sliderValues: readonly number[];
  loggerContext: LogTag;
};

/** A slider and a number field that answer one question and follow each other. */
export function useSliderNumericInputValueSync({ value, setValue, sliderValues, loggerContext }: Options) {
  const [sliderValue, setSliderValue] = useState(0);
  const isFromSlider = useRef(false);

  useEffect(() => {
    if (isFromSlider.current) {
      isFromSlider.current = false;
      return;
    }
    const position = findExactOrClosestSliderIndex(value, sliderValues);
    if (position !== undefined) startTransition(() => setSliderValue(position));
  }, [value, sliderValues]);

  return {
    sliderValue,
    onSliderValueChange(position: number) {
      setSliderValue(position);
      const next = getProjectedValueFromSliderValue(position, sliderValues, loggerContext);
      // Without a change of the answer nobody would take the mark away again.
      isFromSlider.current = next !== value;
      startTransition(() => setValue(next));
    },
    onNumericInputChange(next: number | undefined) {
      isFromSlider.current = false;
      setValue(next ?? 0);
    },
  };
}
