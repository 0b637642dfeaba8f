/*
 * Draws one tappable row as a bordered card: a gradient icon, a title and a forward chevron. It
 * keeps no state: the caller supplies the text, the icon and what a press does. The press belongs
 * to the whole card, so the chevron is only a hint and has no handler of its own.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const PROGRAM_ICON_SIZE = 24;

type Props = { title: string; iconName: KivIconName; onPress: () => void };

export function CvpProgramItem({ title, iconName, onPress }: Props) {
  return (
    <Card disableShadow borderRadius="xl" borderColor={Colors.Supporting.grey200} onPress={onPress} mx="L" mb="M">
      <View style={styles.row}>
        <GradientIcon
          iconName={iconName}
          gradient={Gradients.Main.S1BlueBlue}
          width={PROGRAM_ICON_SIZE}
          height={PROGRAM_ICON_SIZE}
        />
        <View style={styles.title}>
          <Text type="Label1MediumBlack">{title}</Text>
        </View>
        <Icon name="chevronForward" size={16} />
      </View>
    </Card>
  );
}

/**
 * The title's flex of 1 takes the width that the two icons leave, which keeps the chevron at the
 * right edge however short the title is.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingVertical: Spacings.M,
    paddingHorizontal: Spacings.L,
  },
  title: { flex: 1 },
});
