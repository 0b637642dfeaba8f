/*
 * Draws one line of a feature list: an icon with a gradient, a text and, if there is more to tell,
 * a chevron. The line itself holds no state; a press passes the title and description up to the
 * parent, which owns the drawer.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import { isKivIcon } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { FontType } from '#/designKit/typography/FontType';

type Props = {
  iconName: string;
  text: string;
  gradient: GradientColors;
  fontType?: FontType;
  /**
   * Needs onShowInfoDrawer as well: with only one of the two, the line stays plain and can't be
   * pressed.
   */
  infoDrawer?: { title: string; description: string };
  onShowInfoDrawer?: (title: string, description: string) => void;
};

export function AnimatedContentFeatureLine(props: Props) {
  const { iconName, text, gradient, fontType = 'H4BoldBlack', infoDrawer, onShowInfoDrawer } = props;
  const { selectOnScreenHeightSize } = useDimensions();
  const size = selectOnScreenHeightSize({ LARGE: 20, MEDIUM: 20, SMALL: 16 });
  // With the icon, the padding gives a least height of 20 + 2 × 12 = 44 on a large screen and 16 +
  // 2 × 8 = 32 on a small one.
  const style = [styles.line, { paddingVertical: selectOnScreenHeightSize({ LARGE: 12, MEDIUM: 10, SMALL: 8 }) }];

  // Shared by both variants below. An icon name that isKivIcon rejects falls back to the tick,
  // which is why the prop can be a plain string.
  const content = (
    <>
      <GradientIcon iconName={isKivIcon(iconName) ? iconName : 'tick'} width={size} height={size} gradient={gradient} />
      <View style={styles.text}>
        <Text type={fontType} ml="M">
          {text}
        </Text>
      </View>
    </>
  );

  if (!infoDrawer || !onShowInfoDrawer) return <View style={style}>{content}</View>;
  return (
    <PressableOpacity viewStyle={style} onPress={() => onShowInfoDrawer(infoDrawer.title, infoDrawer.description)}>
      {content}
      <Icon name="chevronForward" size={size} color={Colors.Supporting.grey700} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center' }, text: { flex: 1 } });
