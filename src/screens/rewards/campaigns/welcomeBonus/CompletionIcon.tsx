import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';

const SIZE = 20;

/** Both states have one size, so that nothing moves when a step is done. */
export const CompletionIcon = ({ completed }: { completed: boolean }) => (
  <View style={[styles.circle, completed ? styles.filled : styles.hollow]}>
    {completed && <Icon name="tick" color={Colors.Primary.white} />}
  </View>
);

const styles = StyleSheet.create({
  circle: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center', borderRadius: SIZE / 2 },
  filled: { backgroundColor: Colors.Primary.brand },
  hollow: { borderWidth: 1, borderColor: Colors.Primary.brand },
});
