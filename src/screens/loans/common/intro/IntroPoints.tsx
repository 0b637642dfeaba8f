/*
 * Lists icon and text pairs on a card, in the order given. Intro builds the pairs from its table
 * of points and passes them in already translated.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { LoanConfirmationKeyValue } from '../confirmation/LoanConfirmationDetails';

/** What speaks for a loan, on a quiet card. */
export function IntroPoints({ points }: { points: readonly LoanConfirmationKeyValue[] }) {
  // The description doubles as the React key, so two points with the same text in one list would
  // clash. The flex on the text makes a long description wrap beside its icon instead of running
  // past the card.
  return (
    <View style={styles.card}>
      {points.map(({ iconName, description }) => (
        <View key={description} style={styles.row}>
          <Icon name={iconName} size={20} color={Colors.Primary.brand} />
          <View style={styles.text}>
            <Text type="Label1LightBlack">{description}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
  row: { flexDirection: 'row', gap: Spacings.SM },
  text: { flex: 1 },
});
