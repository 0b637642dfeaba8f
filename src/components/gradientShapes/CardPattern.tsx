/*
 * Lays an SVG over the whole parent, hidden from screen readers and letting touches through.
 */
import { StyleSheet, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';

/** Two faint discs that give a gradient card some depth, at any size. */
export function CardPattern() {
  // The drawing is scaled until it covers the card and is held at the right: on a 320 by 400 card
  // it doubles to 640 by 400 and loses its left half.
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.pattern]}>
      <Svg width="100%" height="100%" viewBox="0 0 320 200" preserveAspectRatio="xMaxYMid slice">
        <Circle cx={330} cy={0} r={130} fill={Colors.Primary.white} fillOpacity={0.06} />
        <Circle cx={270} cy={250} r={120} fill={Colors.Primary.white} fillOpacity={0.05} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ pattern: { pointerEvents: 'none' } });
