/*
 * Puts a divider between groups of rows, with equal space above and below; tests find it by its
 * `testID`.
 */
import { StyleSheet, View } from 'react-native';
import { Divider } from '#/designKit/divider/Divider';
import { Spacings } from '#/designKit/theme/Spacings';

export function InfoRowSeparator() {
  return (
    <View testID="Separator" style={styles.separator}>
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({ separator: { marginVertical: Spacings.SM } });
