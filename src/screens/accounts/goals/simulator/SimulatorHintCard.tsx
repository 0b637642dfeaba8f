/*
 * Draws one hint as a bordered card, an icon above a centred text. The caller passes a text key,
 * not the text, so the translation happens here.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/**
 * Exported so that the summary card, which takes the place of the hints, has the same corners; a
 * change here reaches both.
 */
export const BORDER_RADIUS = 'xl';

export function SimulatorHintCard({ icon, descriptionTS }: { icon: KivIconName; descriptionTS: TextKey }) {
  const t = useTranslation();
  return (
    <View style={styles.card}>
      <GradientIcon iconName={icon} width={40} height={40} gradient={Gradients.Main.BrandDebit} />
      <Text type="Label1LightBlack" textAlign="center" mt="M">
        {t(descriptionTS)}
      </Text>
    </View>
  );
}

/**
 * The side margin equals that of the summary card.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    padding: Spacings.L,
    marginHorizontal: Spacings.XXL,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius[BORDER_RADIUS],
  },
});
