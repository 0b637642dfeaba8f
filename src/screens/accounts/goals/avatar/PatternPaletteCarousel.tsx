/*
 * Lines up pattern circles in a radio group that scrolls sideways. The caller holds the selection:
 * it comes in as `selectedPattern`, and a press goes out through `onSelect`.
 */
import type { ReactElement } from 'react';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { BackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import { getSizes } from './circleSizes';
import { PatternCircle } from './PatternCircle';

type Props = {
  'aria-label': string;
  patterns: readonly BackgroundPatternType[];
  selectedPattern?: BackgroundPatternType;
  onSelect: (pattern: BackgroundPatternType) => void;
  /** A circle before the patterns: the photo, or the way to choose one. */
  photoOption?: ReactElement;
};

export function PatternPaletteCarousel({ patterns, selectedPattern, onSelect, photoOption, ...group }: Props) {
  const { width } = useDimensions();
  // The photo circle has to be counted. At a width of 390, three patterns and a photo get a
  // padding of 31; counted as three circles they would get 75, and the row would overflow.
  const { gap, padding } = getSizes(width, patterns.length + (photoOption ? 1 : 0));

  return (
    <SidewaysScrollView {...group} role="radiogroup" contentContainerStyle={{ gap, paddingHorizontal: padding }}>
      {photoOption}
      {patterns.map((pattern) => (
        <PatternCircle key={pattern} pattern={pattern} isSelected={pattern === selectedPattern} onSelect={onSelect} />
      ))}
    </SidewaysScrollView>
  );
}
