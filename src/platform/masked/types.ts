import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A place in a box, in fractions of its width and height. */
export type Point = { x: number; y: number };

export type GradientFill = {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1; evenly spread when left out. */
  locations?: readonly number[];
  start?: Point;
  end?: Point;
};

export type MaskedProps = GradientFill & {
  /** Texts and icon glyphs: their shapes are filled with the gradient. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export type MaskedBorderProps = GradientFill & {
  borderWidth: number;
  borderRadius: number;
};

export const LEFT_EDGE: Point = { x: 0, y: 0.5 };
export const RIGHT_EDGE: Point = { x: 1, y: 0.5 };
