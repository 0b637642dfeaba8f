/*
 * Draws one bullet point, a gradient icon beside a line of text, and leaves the arrangement of the
 * two to the caller's styles.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';

export const BULLET_ICON_SIZE = 24;

type Props = {
  iconName: KivIconName;
  title: string;
  /**
   * Both are required: the first lays out icon and text in a row, the second wraps the text and
   * can let it fill the remaining width.
   */
  styles: { bulletPointItem: StyleProp<ViewStyle>; iconBulletPointTitle: StyleProp<ViewStyle> };
};

export function IconBulletPointSection({ iconName, title, styles }: Props) {
  return (
    <View style={styles.bulletPointItem}>
      <GradientIcon
        iconName={iconName}
        gradient={Gradients.Investments.CorePortfolio.Stroke}
        width={BULLET_ICON_SIZE}
        height={BULLET_ICON_SIZE}
      />
      <View style={styles.iconBulletPointTitle}>
        <Text type="BodyLightGrey700">{title}</Text>
      </View>
    </View>
  );
}
