/*
 * Puts a triangle for the direction of a change beside the text of the change. The props meant for
 * the text go on to DeltaPrice untouched, and the triangle is worked out from the same two
 * numbers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';
import { DeltaPrice, type DeltaPriceProps } from './DeltaPrice';
import { DeltaTriangle } from './DeltaTriangle';
import { getDeltaType } from './getDeltaType';

type Props = Omit<DeltaPriceProps, 'fontType'> & {
  fontType?: FontType;
  showDeltaTriangle?: boolean;
  deltaTriangleSize?: number;
  children?: ReactNode;
};

/** How far a price or a holding has moved, and which way. */
export function DeltaLabel({
  fontType = 'Label1BoldGrey700',
  showDeltaTriangle = true,
  deltaTriangleSize,
  children,
  ...price
}: Props) {
  // The amount decides the direction, and the percentage steps in when the amount is missing or 0:
  // a delta of 0 with a deltaPercentage of -1.2 points down.
  return (
    <View style={styles.row}>
      {showDeltaTriangle && (
        <DeltaTriangle
          colorScheme={fontType === 'Label1BoldGrey400' ? 'IncreaseDecrease' : 'PositiveNegative'}
          deltaType={getDeltaType(price.delta || price.deltaPercentage)}
          size={deltaTriangleSize}
        />
      )}
      <DeltaPrice fontType={fontType} {...price}>
        {children}
      </DeltaPrice>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS } });
