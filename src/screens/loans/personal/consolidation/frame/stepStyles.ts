/*
 * Holds layout styles for steps: a padded column and a plain group of rows.
 */
import { StyleSheet } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';

export const stepStyles = StyleSheet.create({
  column: { gap: Spacings.M, marginHorizontal: Spacings.L, paddingTop: Spacings.SM, paddingBottom: Spacings.M },
  rows: { gap: Spacings.S },
});
