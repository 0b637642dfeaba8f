/*
 * Draws one bullet point: a gradient icon on the left, with an optional title, an optional
 * description and further children stacked beside it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

export const BULLET_ICON_SIZE = 24;

type Props = {
  iconName: KivIconName;
  title?: string;
  description?: string;
  gradient?: GradientColors;
  textType?: FontType;
  descriptionFontType?: FontType;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * An empty title or description draws nothing. The ternaries return null for it, since a bare &&
 * would leave the empty string as a direct child of a View. The containerStyle comes after the row
 * style and so can override its spacing.
 */
export function IconBulletPointSection({
  iconName,
  title,
  description,
  gradient = Gradients.Insurance.Stroke,
  textType = 'BodyLightGrey700',
  descriptionFontType = 'Label1LightBlack',
  containerStyle,
  children,
}: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      <GradientIcon iconName={iconName} gradient={gradient} width={BULLET_ICON_SIZE} height={BULLET_ICON_SIZE} />
      <View style={styles.words}>
        {title ? <Text type={textType}>{title}</Text> : null}
        {description ? <Text type={descriptionFontType}>{description}</Text> : null}
        {children}
      </View>
    </View>
  );
}

/**
 * The words take the width that the icon leaves, so long text wraps beside it. The row carries its
 * own bottom padding, also when it is the last; a parent that wants none there has to offset it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingBottom: Spacings.SM },
  words: { flex: 1 },
});
