import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { KRVProgressBar } from '#/designKit/topNavBar/KRVProgressBar';
import { type BarSegment, getSegments } from './getSegments';

const BASE_HEIGHT = 5;

interface MultiProgressBarProps {
  progress?: number;
  bars: readonly BarSegment[];
  unfilledColor?: string;
  withProportionalBars?: boolean;
  animationDuration?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Each segment is this much higher than the one before. */
  incrementalHeightFactor?: number;
}

export function MultiProgressBar({
  progress = 0,
  bars,
  unfilledColor = Colors.Supporting.grey200,
  withProportionalBars = true,
  animationDuration = 0,
  containerStyle,
  incrementalHeightFactor = 0,
}: MultiProgressBarProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      {getSegments(bars, progress).map(({ position, share, fraction, delay, label, bottomComponent }) => (
        <View key={position} style={{ flex: withProportionalBars ? share : 1 }}>
          <View style={{ marginTop: (bars.length - position) * incrementalHeightFactor }}>
            <KRVProgressBar
              aria-label={label}
              progress={fraction}
              height={BASE_HEIGHT + position * incrementalHeightFactor}
              unfilledColor={unfilledColor}
              isBgRoundCornered
              animationDuration={animationDuration}
              delay={animationDuration ? delay * animationDuration : undefined}
            />
          </View>
          {bottomComponent}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Spacings.XXS } });
