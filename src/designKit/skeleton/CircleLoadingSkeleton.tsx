/*
 * Draws a round placeholder as a square with fully rounded corners: a radius of 20 gives a 40 by
 * 40 box with corners of 20.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { RectangleLoadingSkeleton } from './RectangleLoadingSkeleton';
import type { ShimmerProps } from './shimmer';

interface CircleLoadingSkeletonProps extends ShimmerProps {
  radius: number;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CircleLoadingSkeleton({ radius, ...props }: CircleLoadingSkeletonProps) {
  return <RectangleLoadingSkeleton width={radius * 2} height={radius * 2} borderRadius="circular" {...props} />;
}
