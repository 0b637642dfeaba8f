/*
 * Draws the up and down arrows of the trading signals as vector icons.
 */
import type { ComponentType } from 'react';
import Svg, { Path } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';

export type SignalSign = ComponentType<{ size: number }>;

/**
 * The paths use a 12 by 12 box that scales to the size, so at size 8 the stroke of 2 comes out
 * about 1.3 wide.
 */
function Arrow({ size, path, color }: { size: number; path: string; color: string }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 12 12">
      <Path d={path} stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    </Svg>
  );
}

export const BullishSign: SignalSign = ({ size }) => (
  <Arrow size={size} path="M6 10V2M2.5 5.5L6 2l3.5 3.5" color={Colors.State.positive} />
);

export const BearishSign: SignalSign = ({ size }) => (
  <Arrow size={size} path="M6 2v8M2.5 6.5L6 10l3.5-3.5" color={Colors.State.negative} />
);
