import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { type GradientFill, LEFT_EDGE, type MaskedBorderProps, type MaskedProps, RIGHT_EDGE } from './types';

export function Masked({ children, style, testID, ...fill }: MaskedProps) {
  return (
    <View style={style} testID={testID}>
      <MaskedView maskElement={<View aria-hidden>{children}</View>}>
        {/* A mask has no size and no voice of its own: this unseen copy gives it both. */}
        <View style={styles.unseen}>{children}</View>
        <Fill {...fill} />
      </MaskedView>
    </View>
  );
}

/** A gradient line along the inside of its parent's edge; what it surrounds shows through. */
export function MaskedBorder({ borderWidth, borderRadius, ...fill }: MaskedBorderProps) {
  return (
    <MaskedView
      style={styles.overParent}
      maskElement={<View style={[StyleSheet.absoluteFill, { borderWidth, borderRadius }]} />}
    >
      <Fill {...fill} />
    </MaskedView>
  );
}

function Fill({ colors, locations = [], start = LEFT_EDGE, end = RIGHT_EDGE }: GradientFill) {
  const [first = 'transparent', second = first, ...others] = colors;
  const [firstStop, secondStop, ...otherStops] = locations;
  const stops =
    firstStop === undefined || secondStop === undefined ? undefined : ([firstStop, secondStop, ...otherStops] as const);
  return (
    <LinearGradient
      colors={[first, second, ...others]}
      locations={stops}
      start={start}
      end={end}
      style={styles.overParent}
    />
  );
}

const styles = StyleSheet.create({
  // Screen readers skip a view whose opacity is exactly 0.
  unseen: { opacity: 0.02 },
  overParent: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
