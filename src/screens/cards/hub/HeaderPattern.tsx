import { StyleSheet, View } from 'react-native';
import { Circle, G, Svg } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';

/** Faint rings that spread from behind the card. */
export function HeaderPattern() {
  return (
    <View aria-hidden style={styles.pattern}>
      <Svg width="100%" height="100%" viewBox="0 0 320 320" preserveAspectRatio="xMidYMin slice">
        <G fill="none" stroke={Colors.Primary.brand} strokeOpacity={0.1} strokeWidth={1.5}>
          {[150, 190, 230, 270, 310].map((radius) => (
            <Circle key={radius} cx={160} cy={95} r={radius} />
          ))}
        </G>
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  pattern: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
