/*
 * Lays out the drawing area of a chart: an SVG of the given size with an optional gradient at the
 * back and the chart's own shapes over it. When gradientArea is given, the gradient is clipped to
 * that path; otherwise it is drawn unclipped.
 */
import { type ReactNode, useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ClipPath, Defs, G, Path, Svg } from 'react-native-svg';
import { LinearGradientBackground } from './LinearGradientBackground';
import type { ChartDimension, GradientBackground } from './types';

export interface ChartContainerProps {
  dimension: ChartDimension;
  gradientBackground?: GradientBackground;
  /** A path that confines the gradient background, such as the area under the line. */
  gradientArea?: string;
  /**
   * Applied after the margins from dimension, so it can override them.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Rendered after the SVG and outside it, so these can be ordinary views, for instance ones laid
   * over the chart.
   */
  elementsAfter?: ReactNode;
  children?: ReactNode;
}

export function ChartContainer({
  dimension: { width, height, marginVertical, marginHorizontal },
  gradientBackground,
  gradientArea,
  containerStyle,
  elementsAfter,
  children,
}: ChartContainerProps) {
  // Clip paths are referred to by id, so each chart gets its own and does not clip with another's
  // area.
  const areaId = useId();
  return (
    <View style={[{ marginVertical, marginHorizontal }, containerStyle]}>
      <Svg width={width} height={height}>
        {gradientArea ? (
          <Defs>
            <ClipPath id={areaId}>
              <Path d={gradientArea} />
            </ClipPath>
          </Defs>
        ) : null}
        {gradientBackground && (
          <G clipPath={gradientArea ? `url(#${areaId})` : undefined}>
            <LinearGradientBackground fillWidth={width} {...gradientBackground} />
          </G>
        )}
        {children}
      </Svg>
      {elementsAfter}
    </View>
  );
}
