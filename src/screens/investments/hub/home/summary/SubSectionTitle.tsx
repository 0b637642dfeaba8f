/*
 * Draws a heading in a bold or light weight and, if a press handler is given, a small info button
 * beside it. Without the handler there is no button at all.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

const BOLD = 'Label2BoldBlack';
const LIGHT = 'Label2LightBlack';

type Props = {
  /** A function can set part of the title in the other weight. */
  title: string | ((fonts: { defaultFont: FontType; alternateFont: FontType }) => ReactNode);
  onPressMoreIcon?: () => void;
  bold?: boolean;
  labelTestID?: string;
};

export function SubSectionTitle({ title, onPressMoreIcon, bold = false, labelTestID }: Props) {
  // The two fonts swap with `bold`: a bold heading gets the light one as its alternate, and a
  // light heading the bold one. A title function can therefore stress a part without knowing which
  // weight surrounds it.
  const fonts = { defaultFont: bold ? BOLD : LIGHT, alternateFont: bold ? LIGHT : BOLD } as const;
  return (
    <View style={styles.row}>
      <Text type={bold ? BOLD : LIGHT} role="heading" testID={labelTestID}>
        {typeof title === 'function' ? title(fonts) : title}
      </Text>
      {onPressMoreIcon && (
        <IconButton icon="moreInfo" size={16} padding={0} pressableType="opacity" onPress={onPressMoreIcon} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, marginBottom: Spacings.S },
});
