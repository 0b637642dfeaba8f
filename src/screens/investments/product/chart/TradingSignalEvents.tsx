import '../texts';
import { Pressable, StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import type { PathResponse } from '#/components/lineChart/types';
import { useTranslation } from '#/core/texts/useTranslation';
import { TouchTarget } from '#/designKit/button/TouchTarget';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { getPatternKey } from '../signals/signalPatterns';
import type { TradingSignalEventFragment } from './stockChart.generated';

const DOT_SIZE = 16;
/** Fits into the chart’s margin, beside which today’s signal stands. */
const RING_SIZE = 32;

type Props = {
  pathResponse: PathResponse;
  events: readonly TradingSignalEventFragment[];
  selectedId: string | undefined;
  onSelect: (id: string) => void;
};

/** On the line where each signal was given. Events from before its first point have no place. */
export function TradingSignalEvents({ pathResponse: { data }, events, selectedId, onSelect }: Props) {
  const t = useTranslation();
  return events.map(({ id, date, isBullish, pattern }) => {
    const day = date.replaceAll('-', '');
    const point = data.find(({ x }) => String(x).slice(0, 8) >= day);
    if (!point || (point === data[0] && String(point.x).slice(0, 8) !== day)) return null;
    const color = isBullish ? Colors.Investment.ChartPositive : Colors.Investment.ChartNegative;
    const isSelected = id === selectedId;
    return (
      <Pressable
        key={id}
        role="button"
        aria-label={t(getPatternKey(pattern, 'title'))}
        aria-pressed={isSelected}
        accessibilityState={{ selected: isSelected }}
        onPress={() => onSelect(id)}
        style={[styles.marker, { left: point.left - RING_SIZE / 2, top: point.top - RING_SIZE / 2 }]}
      >
        <TouchTarget />
        {isSelected ? (
          <CircleView size={RING_SIZE} backgroundColor={colorOfOpacity(color, 0.25)}>
            <CircleView size={DOT_SIZE + 8}>
              <View style={[styles.dot, { backgroundColor: color }]} />
            </CircleView>
          </CircleView>
        ) : (
          <View style={styles.padding}>
            <View style={[styles.dot, { backgroundColor: color }]} />
          </View>
        )}
      </Pressable>
    );
  });
}

const styles = StyleSheet.create({
  marker: {
    position: 'absolute',
    width: RING_SIZE,
    height: RING_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  padding: { padding: 2 },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: DOT_SIZE / 2,
  },
});
