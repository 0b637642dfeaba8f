import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const TUCKED_UNDER = 23;

/** Comes out from under the card that stands before it. */
export function ClaimsDisclaimer() {
  const t = useTranslation();
  return (
    <View style={styles.strip}>
      <Text type="Label1MediumBlack">{t('insurance.claims.disclaimer')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    zIndex: -1,
    marginTop: -TUCKED_UNDER,
    padding: Spacings.L,
    paddingTop: Spacings.L + Spacings.SM,
    borderBottomLeftRadius: Spacings.L,
    borderBottomRightRadius: Spacings.L,
    backgroundColor: Colors.Insurance.Background,
  },
});
