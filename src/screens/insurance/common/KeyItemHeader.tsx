import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/** Opens a group of key-value rows, and reaches over their side margins. */
export function KeyItemHeader({ title }: { title: string }) {
  return (
    <View style={styles.band}>
      <Text type="Label2MediumBlack" role="heading">
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    marginHorizontal: -Spacings.L,
    marginVertical: Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.S,
    backgroundColor: Colors.Supporting.grey100,
  },
});
