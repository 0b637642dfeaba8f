import { StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';

/** Not in use; its name is fixed. */
export const commonStyles = StyleSheet.create({
  root: { flex: 1, backgroundColor: Colors.Supporting.background },
  inputSuggestionsContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S, marginTop: Spacings.M },
});
