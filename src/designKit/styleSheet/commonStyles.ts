import { StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';

/** Nothing uses it yet. */
export const commonStyles = StyleSheet.create({
  root: { flex: 1, backgroundColor: Colors.Supporting.background },
  inputSuggestionsContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S, marginTop: Spacings.M },
});
