/*
 * Draws a round step marker that is filled and ticked when the step is done, and outlined when it
 * is not.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';

type Props = { isDone?: boolean; borderWidth?: number; borderColor?: string };

const SIZE = 24;

/** Marks a step, and whether it is done. */
export function ProgressCircle({ isDone, borderWidth, borderColor }: Props) {
  // Only values that were given enter the object, so a missing one cannot overwrite the sheet's
  // with undefined. A width of 0 counts as given.
  const border = {
    ...(borderWidth !== undefined && { borderWidth }),
    ...(borderColor !== undefined && { borderColor }),
  };
  // Later styles win: `done` recolours the circle, and the caller's border overrides both.
  return (
    <View style={[styles.circle, isDone && styles.done, border]}>
      {isDone && <Icon name="tick" size={14} color={Colors.Primary.white} />}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: SIZE / 2,
    borderColor: Colors.Supporting.grey300,
    backgroundColor: Colors.Primary.white,
  },
  done: { borderColor: Colors.Primary.brand, backgroundColor: Colors.Primary.brand },
});
