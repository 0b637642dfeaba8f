import { StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';

/** An answer among a few that stand side by side or in a list. */
export const choiceCardStyles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: Colors.Supporting.grey200, backgroundColor: Colors.Primary.white },
  chosen: { borderColor: Colors.Primary.brand, backgroundColor: Colors.Supporting.selection },
});
