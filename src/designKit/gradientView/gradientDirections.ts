/*
 * Names the points and directions of gradients and turns a direction into a start and end point. A
 * direction is looked up in StartEnds, whose two side names are then looked up in Coordinates.
 */
import type { GradientPoint } from '#/designKit/theme/SafeLinearGradient';
import { convertStringToType } from './convertStringToType';

/**
 * Fractions of the box: x runs from 0 at the left to 1 at the right, y from 0 at the top to 1 at
 * the bottom.
 */
export const Coordinates = {
  left: { x: 0, y: 0.5 },
  right: { x: 1, y: 0.5 },
  top: { x: 0.5, y: 0 },
  bottom: { x: 0.5, y: 1 },
  topLeft: { x: 0, y: 0 },
  topRight: { x: 1, y: 0 },
  bottomLeft: { x: 0, y: 1 },
  bottomRight: { x: 1, y: 1 },
} as const satisfies Record<string, GradientPoint>;

export const StartEnds = {
  leftToRight: { gradientStart: 'left', gradientEnd: 'right' },
  sides: { gradientStart: 'left', gradientEnd: 'right' },
  topToBottom: { gradientStart: 'top', gradientEnd: 'bottom' },
  bottomToTop: { gradientStart: 'bottom', gradientEnd: 'top' },
  topLeftToBottomRight: { gradientStart: 'topLeft', gradientEnd: 'bottomRight' },
  bottomRightToTopLeft: { gradientStart: 'bottomRight', gradientEnd: 'topLeft' },
  topRightToBottomLeft: { gradientStart: 'topRight', gradientEnd: 'bottomLeft' },
} as const;

/**
 * Derived from the table, so a direction added there is accepted at once in code, but from content
 * only when DIRECTION_TYPES lists it too.
 */
export type GradientDirection = keyof typeof StartEnds;

/** From the first side to the last corner. Nothing uses it yet. */
export const GradientDirections = [
  'leftToRight',
  'topToBottom',
  'bottomToTop',
  'topLeftToBottomRight',
  'bottomRightToTopLeft',
  'topRightToBottomLeft',
] as const satisfies readonly GradientDirection[];

/** The directions that content may name. */
export const DIRECTION_TYPES = [
  'sides',
  'topLeftToBottomRight',
  'bottomRightToTopLeft',
  'topRightToBottomLeft',
  'topToBottom',
  'bottomToTop',
] as const satisfies readonly GradientDirection[];

export function getGradientPoints(direction: GradientDirection): { start: GradientPoint; end: GradientPoint } {
  const { gradientStart, gradientEnd } = StartEnds[direction];
  return { start: Coordinates[gradientStart], end: Coordinates[gradientEnd] };
}

/**
 * Unknown text gives undefined, which lets a component's default direction apply. That includes
 * "leftToRight", which content writes as "sides".
 */
export const convertStringToDirection = convertStringToType(DIRECTION_TYPES, undefined);
