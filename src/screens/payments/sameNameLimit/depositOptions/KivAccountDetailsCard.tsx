import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import '../texts';

const FIELDS = ['bankCode', 'bicCode', 'branchAndAccountNumber', 'accountHolderName'] as const;
export type KivAccountDetails = Record<(typeof FIELDS)[number], string>;

export function KivAccountDetailsCard(details: KivAccountDetails) {
  const t = useTranslation();

  return (
    <View style={styles.card}>
      {FIELDS.map((field) => (
        <View key={field}>
          <Text type="Label2LightGrey700">{t(`payment.sameNameTransfer.account.${field}`)}</Text>
          <Text type="Label1MediumBlack" selectable hasTabularFigures>
            {details[field]}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Spacings.S,
    marginTop: Spacings.S,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.background,
  },
});
