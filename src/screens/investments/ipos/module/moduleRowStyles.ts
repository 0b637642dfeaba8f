/*
 * Layout shared by the module's real rows and their skeletons; the minimum height of 44 keeps a
 * short row easy to tap.
 */
import { StyleSheet } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';

export const moduleRowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.S,
    minHeight: 44,
    paddingVertical: Spacings.S,
  },
  left: { flex: 1, gap: Spacings.XS },
  tickerLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacings.XS },
});
