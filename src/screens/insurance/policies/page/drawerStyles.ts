/*
 * Holds the side padding for the body of a drawer.
 */
import { StyleSheet } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';

export const drawerStyles = StyleSheet.create({ body: { paddingHorizontal: Spacings.L } });
