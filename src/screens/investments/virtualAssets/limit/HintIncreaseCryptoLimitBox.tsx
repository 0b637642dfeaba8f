/*
 * Shows an icon, a one-line hint that the limit follows from the investment profile, and a button
 * to learn more. It keeps no state and does not decide when to appear: the parent renders it when
 * an order exceeds the limit and opens the explanation on a press.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Gradients } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * One value for width and height keeps the icon square.
 */
const ICON_SIZE = 28;

export function HintIncreaseCryptoLimitBox({ onPressLearnMore }: { onPressLearnMore: () => void }) {
  const t = useTranslation();

  return (
    <View style={styles.row}>
      <GradientIcon
        iconName="insight"
        width={ICON_SIZE}
        height={ICON_SIZE}
        gradient={Gradients.Investments.Crypto.Fill}
      />
      <View style={styles.texts}>
        <Text type="Label1BoldBlack">{t('investments.va.exposureLimitExplanationDrawer.hint.title')}</Text>
        <View style={styles.button}>
          <Button
            type="secondary"
            size="SM"
            label={t('investments.va.exposureLimitExplanationDrawer.hint.button')}
            onPress={onPressLearnMore}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The texts take the width that the icon leaves, so a long title wraps instead of pushing past the
 * edge. Aligning the button to the start stops it from stretching across that column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.SM, marginHorizontal: Spacings.L, marginTop: Spacings.L },
  texts: { flex: 1, gap: Spacings.S },
  button: { minWidth: 100, alignSelf: 'flex-start' },
});
