import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Spacings } from '#/designKit/theme/Spacings';
import { DeltaTriangle as Triangle } from '../../common/DeltaTriangle';

type Props = { type: string; animatedStyle?: ComponentProps<typeof Animated.View>['style'] };

const SIZE = 12;
const DIRECTIONS: Record<string, 'UP' | 'DOWN'> = { positive: 'UP', negative: 'DOWN' };

/** Beside a price that moves. A price that has not moved keeps the room. */
export function DeltaTriangle({ type, animatedStyle }: Props) {
  return (
    <Animated.View style={[styles.row, animatedStyle]}>
      <View style={styles.box}>
        <Triangle deltaType={DIRECTIONS[type] ?? 'NONE'} size={SIZE} />
      </View>
      <View style={styles.gap} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  gap: { width: Spacings.XS },
});
