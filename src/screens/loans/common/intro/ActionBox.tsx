/*
 * Draws a bordered row with a gradient icon, a title and a small secondary button. It holds no
 * state: the texts, the icon and the press handler come from the caller, which also has to
 * translate the texts.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export type ActionBoxProps = {
  icon: KivIconName;
  gradientColor: GradientColors;
  title: string;
  buttonText: string;
  onPress: () => void;
};

export function ActionBox({ icon, gradientColor, title, buttonText, onPress }: ActionBoxProps) {
  return (
    <View style={styles.box}>
      <GradientIcon iconName={icon} width={32} height={32} gradient={gradientColor} />
      <View style={styles.title}>
        <Text type="Label1LightBlack">{title}</Text>
      </View>
      <Button type="secondary" size="SM" label={buttonText} onPress={onPress} />
    </View>
  );
}

/**
 * The title takes the width that the icon and the button leave over. Without its flex, a long
 * title could push the button out of the row instead of wrapping, and a short one would not keep
 * the button at the far edge.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
  title: { flex: 1 },
});
