/*
 * Sets out one benefit as a row, with its description on the left and its value on the right, each
 * with room for a second line beneath.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * An empty second line is left out just like an absent one.
 */
type Props = { description: string; value: string; subDescription?: string; subValue?: string };

export function BenefitSectionContent({ description, value, subDescription, subValue }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <Text type="Label2MediumBlack">{description}</Text>
        {subDescription ? <Text type="Label2LightGrey700">{subDescription}</Text> : null}
      </View>
      <View style={styles.side}>
        <Text type="Label2BoldBlack" textAlign="right">
          {value}
        </Text>
        {subValue ? (
          <Text type="Label2LightBlack" textAlign="right">
            {subValue}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Both sides may shrink, so long texts wrap instead of pushing the other side out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.M, paddingVertical: Spacings.S },
  side: { flexShrink: 1 },
});
