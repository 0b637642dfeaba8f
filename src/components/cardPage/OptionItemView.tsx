/*
 * Draws a row that is one button: an icon in a grey circle, a bold label and a chevron.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const BADGE_SIZE = 40;
/**
 * In a circle of 40 this leaves 18 across, which is 9 on each side of a centred icon.
 */
const ICON_SIZE = 22;

type Props = { iconName: KivIconName; label: string; onPress: () => void };

export function OptionItemView({ iconName, label, onPress }: Props) {
  // `onPress` is called without arguments, so a handler with optional parameters does not get the
  // press event as its first one.
  return (
    <Pressable role="button" aria-label={label} onPress={() => onPress()} style={styles.row}>
      <CircleView size={BADGE_SIZE} backgroundColor={Colors.Supporting.grey100}>
        <GradientIcon iconName={iconName} width={ICON_SIZE} height={ICON_SIZE} gradient={Gradients.Main.S1BlueBlue} />
      </CircleView>
      <View style={styles.label}>
        <Text type="Label1BoldBlack">{label}</Text>
      </View>
      <Icon name="chevronForward" size={Spacings.M} />
    </Pressable>
  );
}

/**
 * The label takes all the width that the icon and the chevron leave, which keeps the chevron at
 * the far edge however short the label is.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, paddingVertical: Spacings.SM },
  label: { flex: 1 },
});
