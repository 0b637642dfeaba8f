/*
 * Gives the tab bar's pill its shape and place, with a radius of half the height so that both ends
 * are half circles.
 */
import { StyleSheet } from 'react-native';
import { BOTTOM_TAB_HEIGHT, BOTTOM_TAB_WIDTH } from '#/components/bottomTabBar/sizes';

export type PillProps = { tabBarBottomSpacing: number };

export const PILL_RADIUS = BOTTOM_TAB_HEIGHT / 2;

export const pillStyles = StyleSheet.create({
  pill: {
    position: 'absolute',
    alignSelf: 'center',
    width: BOTTOM_TAB_WIDTH,
    height: BOTTOM_TAB_HEIGHT,
    borderRadius: PILL_RADIUS,
  },
});
