import { StyleSheet } from 'react-native';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';

/** The box of an arrow that turns a calendar's month. */
export const arrowStyles = StyleSheet.create({
  base: { width: MIN_TOUCH_TARGET, height: MIN_TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
});
