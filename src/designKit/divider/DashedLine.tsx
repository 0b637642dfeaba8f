/*
 * Draws a horizontal or vertical line, as an SVG when the pattern has gaps and as a plain coloured
 * view when it has none. The direction sets both the canvas, which fixes the thickness, and the
 * end points of the line, so the two must be changed together.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';

export const STROKE_WIDTH = 1;

export type LineDirection = 'horizontal' | 'vertical';

type Props = {
  direction?: LineDirection;
  stroke?: string;
  strokeWidth?: number;
  strokeDashLength?: number;
  /**
   * Zero means a solid line, and `strokeDashLength` then has no effect.
   */
  strokeDashGap?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function DashedLine({
  direction = 'horizontal',
  stroke = Colors.Primary.black,
  strokeWidth = 2,
  strokeDashLength = 4,
  strokeDashGap = 2,
  style,
  testID,
}: Props) {
  const isHorizontal = direction === 'horizontal';
  // A stroke is centred on its path, so the path runs at half the width. With the default width of
  // 2 it lies at 1 and the stroke covers 0 to 2; at 0, half of it would fall outside the canvas.
  const middle = strokeWidth / 2;
  // A vertical line has no height of its own: in a row, the outer view stretches to the row's
  // height and `flexGrow` makes the canvas fill it.
  const canvas: ViewStyle = isHorizontal ? { height: strokeWidth } : { width: strokeWidth, flexGrow: 1 };
  const ends = isHorizontal
    ? { x1: 0, x2: '100%', y1: middle, y2: middle }
    : { x1: middle, x2: middle, y1: 0, y2: '100%' };

  return (
    <View aria-hidden style={[{ alignSelf: 'stretch' }, style]} testID={testID}>
      {strokeDashGap === 0 ? (
        // Lists draw hundreds of solid lines, and a plain view costs far less than a drawing.
        <View style={[canvas, { backgroundColor: stroke }]} />
      ) : (
        <View style={canvas}>
          <Svg width="100%" height="100%" style={{ position: 'absolute' }}>
            <Line
              {...ends}
              stroke={stroke}
              strokeWidth={strokeWidth}
              strokeDasharray={[strokeDashLength, strokeDashGap]}
            />
          </Svg>
        </View>
      )}
    </View>
  );
}
