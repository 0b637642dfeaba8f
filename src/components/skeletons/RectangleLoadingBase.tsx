/*
 * Draws the skeleton rectangle with corners of size 'l' unless the caller names another.
 */
import {
  RectangleLoadingSkeleton,
  type RectangleLoadingSkeletonProps,
} from '#/designKit/skeleton/RectangleLoadingSkeleton';

export function RectangleLoadingBase({ borderRadius = 'l', ...props }: RectangleLoadingSkeletonProps) {
  return <RectangleLoadingSkeleton borderRadius={borderRadius} {...props} />;
}
