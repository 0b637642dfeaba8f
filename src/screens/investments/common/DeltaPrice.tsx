/*
 * Turns a change into signed text such as "+1,234.50 (0.00%)" and draws it. The wording is kept in
 * a function without React, so it can be tested and used where no component is drawn.
 */
import type { ReactNode } from 'react';
import { formatDecimal, toDecimal } from '#/components/numbers/decimalText';
import { Text } from '#/designKit/text/Text';
import type { FontType } from '#/designKit/typography/FontType';

type DeltaDisplayType = 'AMOUNT' | 'PERCENTAGE' | 'BOTH';

export type DeltaPriceProps = {
  fontType: FontType;
  delta?: number | null;
  /** In percent: 3.5 shows as "+3.50%". */
  deltaPercentage?: number | null;
  /** Whatever is given, when left out. */
  deltaDisplayType?: DeltaDisplayType;
  showPercentageSign?: boolean;
  amountDecimalPlaces?: number;
  children?: ReactNode;
};

/**
 * Adds a plus only; a minus comes with the figure itself. The thousands commas have to go before
 * the figure can be read back as a number.
 */
function withSign(value: number | null | undefined, decimalPlaces: number): string {
  const figure = formatDecimal(value, decimalPlaces);
  // By the figure that shows: 0.001 has not moved at two places.
  return toDecimal(figure.replaceAll(',', ''))?.gt(0) ? `+${figure}` : figure;
}

export function getDeltaText({
  delta,
  deltaPercentage,
  deltaDisplayType = 'BOTH',
  showPercentageSign = true,
  amountDecimalPlaces = 2,
}: Omit<DeltaPriceProps, 'fontType' | 'children'>): string {
  // A part that is not wanted becomes an empty text, just like one without a value, so the last
  // line needs no further cases.
  const amount = deltaDisplayType === 'PERCENTAGE' ? '' : withSign(delta, amountDecimalPlaces);
  const figure = deltaDisplayType === 'AMOUNT' ? '' : withSign(deltaPercentage, 2);
  const percentage = figure && showPercentageSign ? `${figure}%` : figure;
  return amount && percentage ? `${amount} (${percentage})` : amount || percentage;
}

export function DeltaPrice({ fontType, children, ...change }: DeltaPriceProps) {
  return (
    <Text type={fontType} hasTabularFigures>
      {getDeltaText(change)}
      {children}
    </Text>
  );
}
