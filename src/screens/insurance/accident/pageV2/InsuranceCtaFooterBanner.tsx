/*
 * Lays out a footer row with an icon in a black circle, a title above a description and an
 * optional small button. The row sets no background, while its text uses white styles, so it
 * relies on a dark surface behind it.
 */
import { StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import type { ButtonProps } from '#/designKit/button/Button';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * `button` is spread after the defaults, so a caller's own size or type replaces SM and secondary.
 */
type Props = { iconName: KivIconName; title: string; desc: string; button?: ButtonProps };

export function InsuranceCtaFooterBanner({ iconName, title, desc, button }: Props) {
  return (
    <View style={styles.row} testID="insuranceCtaFooterBanner">
      <CircleView size={40} backgroundColor={Colors.Primary.black}>
        <Icon name={iconName} size={24} color={Colors.Primary.white} />
      </CircleView>
      <View style={styles.words}>
        <Text type="Label2BoldWhite">{title}</Text>
        <Text type="Label2LightWhite">{desc}</Text>
      </View>
      {button && <Button size="SM" type="secondary" {...button} />}
    </View>
  );
}

/**
 * `words` takes the free width, so long text wraps instead of pushing the button out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.SM,
  },
  words: { flex: 1 },
});
