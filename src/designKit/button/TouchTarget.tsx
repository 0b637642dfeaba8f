import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';

/**
 * As the first child of a pressable, grows what can be hit to a finger's size without moving anything.
 * `hitSlop` would need the control's size, and browsers ignore it.
 */
export function TouchTarget() {
  return <View collapsable={false} style={styles.target} />;
}

const styles = StyleSheet.create({
  target: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: MIN_TOUCH_TARGET,
    minHeight: MIN_TOUCH_TARGET,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
