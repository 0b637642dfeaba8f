/*
 * Draws a bordered box of reminders, one row of icon and translated sentence for each entry of a
 * constant list. It takes no props and holds no state, so it looks the same wherever it is placed.
 * The bare import of the texts runs the module that defines both sentences.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/**
 * The icon doubles as the React key of its row, so no two entries may share one. `as const` keeps
 * the text keys as literal types, not plain strings.
 */
const ROWS = [
  { icon: 'language', text: 'payment.crossBorder.nameFormatReminder.row.1' },
  { icon: 'security', text: 'payment.crossBorder.nameFormatReminder.row.2' },
] as const;

export function NameFormatReminder() {
  const t = useTranslation();
  return (
    <View style={styles.box}>
      {ROWS.map(({ icon, text }) => (
        <View key={icon} style={styles.row}>
          <GradientIcon
            iconName={icon}
            width={Spacings.ML}
            height={Spacings.ML}
            gradient={Gradients.Main.S5PurpleBlue}
          />
          <View style={styles.text}>
            <Text type="Label2LightBlack">{t(text)}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: Spacings.SM,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey300,
    borderRadius: Theme.borderRadius.l,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  text: { flex: 1 },
});
