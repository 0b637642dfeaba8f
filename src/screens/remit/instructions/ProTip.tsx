/*
 * Shows a short hint beside an icon on a rounded, coloured banner; the caller passes the text
 * already translated.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export function ProTip({ text }: { text: string }) {
  return (
    <View style={styles.tip}>
      <Icon name="insight" size={Spacings.ML} color={Colors.Primary.black} />
      <View style={styles.text}>
        <Text type="Label2LightBlack">{text}</Text>
      </View>
    </View>
  );
}

/**
 * `flex: 1` limits the text to the width left by the icon, so that a long hint wraps instead of
 * running over the edge.
 */
const styles = StyleSheet.create({
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.SpendingCategories.RemitInstructionBanner,
  },
  text: { flex: 1 },
});
