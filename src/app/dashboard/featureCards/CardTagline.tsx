import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CardOpenContext } from './CardOpenContext';

const ICON_SIZE = 24;
/** On the dark cards. The deeper greens of the palette are lost there. */
const BRIGHT: GradientColors = [Colors.Supporting.highlight, Colors.Primary.white];

type Props = {
  icon: KivIconName;
  label: string;
  isKivPlus: boolean;
  /** Of the icon on a pale card, whose texts are black. Without it the card is dark. */
  paleCardGradient?: GradientColors;
  /** At the right end. */
  children?: ReactNode;
  /** The detail says the same. */
  isRepeated?: boolean;
};

/** The strip at the top of a product's card: what it is, and how it stands. */
export function CardTagline({ icon, label, isKivPlus, paleCardGradient, children, isRepeated = false }: Props) {
  const isOpen = use(CardOpenContext);
  const dark = isKivPlus
    ? ({ font: 'Label1MediumKivPlus', color: Colors.KivPlus.kivPlus } as const)
    : ({ font: 'Label1MediumWhite', color: Colors.Primary.white } as const);
  const { font, color } = paleCardGradient
    ? ({ font: 'Label1MediumBlack', color: Colors.Primary.black } as const)
    : dark;

  return (
    <View style={styles.row}>
      <View style={styles.name}>
        {isKivPlus ? (
          <Icon name={icon} size={ICON_SIZE} color={color} />
        ) : (
          <GradientIcon iconName={icon} width={ICON_SIZE} height={ICON_SIZE} gradient={paleCardGradient ?? BRIGHT} />
        )}
        <Text type={font} numberOfLines={1} ml="XS">
          {label}
        </Text>
      </View>
      {children && !(isRepeated && isOpen) && <View style={styles.standing}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { flexDirection: 'row', alignItems: 'center' },
  standing: { flexShrink: 1, paddingLeft: Spacings.XS },
});
