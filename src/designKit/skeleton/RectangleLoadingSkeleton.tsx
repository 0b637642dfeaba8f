/*
 * Draws a rectangular placeholder in one of two ways. With a `viewBox` it goes through the SVG of
 * `ContentLoader`, otherwise through the plain views of `SkeletonShape`. Size, corner radius and
 * shimmer settings reach both alike.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Rect } from 'react-native-svg';
import { type CornerRadius, getCornerRadius } from '#/designKit/card/getCornerRadius';
import { ContentLoader } from './ContentLoader';
import { SkeletonShape } from './SkeletonShape';
import type { ShimmerProps } from './shimmer';

const ANY_HEIGHT_ROUND = 999;

export interface RectangleLoadingSkeletonProps extends ShimmerProps {
  width: number | `${number}%`;
  height: number | `${number}%`;
  borderRadius?: CornerRadius | 'circular';
  viewBox?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function RectangleLoadingSkeleton({
  width,
  height,
  borderRadius = 0,
  viewBox,
  containerStyle,
  ...shimmer
}: RectangleLoadingSkeletonProps) {
  // Half the height makes round ends: 40 gives 20. A percentage cannot be halved before layout, so
  // a large number stands in for it.
  const roundEnds = typeof height === 'number' ? height / 2 : ANY_HEIGHT_ROUND;
  const radius = borderRadius === 'circular' ? roundEnds : getCornerRadius(borderRadius);
  return (
    <View
      style={[
        typeof width === 'string' && styles.relativeToParent,
        typeof height === 'string' && styles.asHighAsParent,
        containerStyle,
      ]}
    >
      {viewBox ? (
        <ContentLoader width={width} height={height} viewBox={viewBox} {...shimmer}>
          <Rect width={width} height={height} rx={radius} ry={radius} />
        </ContentLoader>
      ) : (
        <SkeletonShape style={{ width, height, borderRadius: radius }} {...shimmer} />
      )}
    </View>
  );
}

/**
 * A percentage needs a parent with a size to refer to, so the wrapper takes its size from its own
 * parent. `containerStyle` comes later in the list and can override this.
 */
const styles = StyleSheet.create({ relativeToParent: { alignSelf: 'stretch' }, asHighAsParent: { height: '100%' } });
