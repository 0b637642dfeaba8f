import { StyleSheet, View } from 'react-native';
import { Line, Svg } from 'react-native-svg';
import { placeValue } from '#/components/lineChart/buildPathByPoints';
import type { PathResponse } from '#/components/lineChart/types';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export const TARGET_COLOR = Colors.SpendingCategories.Entertainment;
const TARGET_DASH_LINE_WIDTH = 1;
const TARGET_DASH_LENGTH = 4;
const TARGET_DASH_GAP = 3;

type Props = {
  pathResponse: PathResponse;
  price: number;
  lower: number;
  upper: number;
  label: string;
};

/** Where a signal expects the price to go. The chart's scale has to have room for it. */
export function TargetPrice({ pathResponse, price, lower, upper, label }: Props) {
  const [line, top, bottom] = [price, upper, lower].map((value) => placeValue(pathResponse, value));
  if (line === undefined || top === undefined || bottom === undefined) return null;
  const { width } = pathResponse;

  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <View style={[styles.range, { top, height: bottom - top }]} />
      <Svg width={width} height={TARGET_DASH_LINE_WIDTH} style={[styles.line, { top: line }]}>
        <Line
          x1={0}
          x2={width}
          y1={TARGET_DASH_LINE_WIDTH / 2}
          y2={TARGET_DASH_LINE_WIDTH / 2}
          stroke={TARGET_COLOR}
          strokeWidth={TARGET_DASH_LINE_WIDTH}
          strokeDasharray={[TARGET_DASH_LENGTH, TARGET_DASH_GAP]}
        />
      </Svg>
      <View style={[styles.label, { top: line }]}>
        <Text type="Label3MediumWhite">{label}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { pointerEvents: 'none' },
  range: { position: 'absolute', left: 0, right: 0, backgroundColor: colorOfOpacity(TARGET_COLOR, 0.15) },
  line: { position: 'absolute', left: 0 },
  label: {
    position: 'absolute',
    left: 0,
    marginTop: -Spacings.S,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 8,
    backgroundColor: TARGET_COLOR,
  },
});
