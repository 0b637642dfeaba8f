/*
 * Keeps the look and speed of each loading ring as plain data, with durations in milliseconds.
 */
import { Colors } from '#/designKit/colors/Colors';

/** An arc that circles on a faint track. `thickness` is a share of the diameter. */
export type RingAnimation = Readonly<{ color: string; thickness: number; turnDuration: number }>;

/**
 * Each value equals its key, so a type serves both to look up an animation and as a readable test
 * ID.
 */
export const AnimationType = {
  LoadingIndicatorGrey: 'LoadingIndicatorGrey',
  LoadingIndicatorBrand: 'LoadingIndicatorBrand',
} as const;
export type AnimationType = keyof typeof AnimationType;

/**
 * The `Record` type makes a new animation type fail to compile until it has an entry here.
 */
const ANIMATIONS: Record<AnimationType, RingAnimation> = {
  LoadingIndicatorGrey: { color: Colors.Supporting.grey200, thickness: 0.12, turnDuration: 800 },
  LoadingIndicatorBrand: { color: Colors.Primary.brand, thickness: 0.12, turnDuration: 800 },
};

export const WHEEL_ANIMATION: RingAnimation = { color: Colors.Primary.brand, thickness: 0.09, turnDuration: 900 };

export const getAnimation = (type: AnimationType): RingAnimation => ANIMATIONS[type];
