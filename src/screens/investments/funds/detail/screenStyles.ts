import { StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';

/** Shared by the page of a fund and its modules. */
export const screenStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  module: { marginBottom: Spacings.L },
  fullWidthBody: { paddingHorizontal: 0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacings.M },
});
