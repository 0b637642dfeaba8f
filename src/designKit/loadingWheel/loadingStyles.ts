/*
 * Styles for a loading indicator: a square, centred wheel whose sides share one exported constant,
 * and a container that fills its parent and centres its content.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';

export const WHEEL_SIZE = 50;

export const loadingStyles = StyleSheet.create({
  indicator: { alignSelf: 'center' },
  wheel: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', width: WHEEL_SIZE, height: WHEEL_SIZE },
  loadingContainer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Supporting.background,
  },
});
