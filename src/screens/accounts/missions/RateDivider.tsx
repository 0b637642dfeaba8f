/*
 * Draws the heading between the current rate and the missions: a pill with a line on either side,
 * and below it the note on how long a mission counts. The bare import makes sure the texts are
 * defined before the component looks them up.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export function RateDivider() {
  const t = useTranslation();
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.line}>
          <Divider />
        </View>
        <Pill
          type={PillType.SUPPORTING}
          fontType="Label2BoldBlack"
          text={t('accounts.deposit.missionBonus.rateSection.divider.title')}
        />
        <View style={styles.line}>
          <Divider />
        </View>
      </View>
      <Text type="Label2LightGrey700" textAlign="center" mt="XS">
        {t('accounts.deposit.missionBonus.rateSection.divider.subTitle')}
      </Text>
    </View>
  );
}

/**
 * Both lines grow equally, which keeps the pill centred whatever the length of its translated
 * text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  line: { flex: 1 },
});
