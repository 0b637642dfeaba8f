/*
 * Shows a red notice box with an icon and a title in one row, the description below and, by
 * default, a space after it. It keeps no state and is visible whenever it is rendered, so the
 * caller decides when it appears.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Spacer } from '#/designKit/divider/Spacer';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

type Props = {
  title: string;
  description: string;
  /**
   * Applied after the box's own style, so it can override the side margins or the border.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * The space is a sibling after the box, so `containerStyle` doesn't affect it. Pass false where
   * the parent sets its own gaps.
   */
  showSpacer?: boolean;
  /**
   * Takes the place of the error icon. Null or `undefined` brings the default back, whereas
   * `false` shows no icon.
   */
  icon?: ReactNode;
};

export function BannerNotice({ title, description, containerStyle, showSpacer = true, icon }: Props) {
  return (
    <>
      <InsightsBox isVisible type="red" hasPointer={false} containerStyle={[styles.box, containerStyle]}>
        <View style={styles.heading}>
          {icon ?? (
            <GradientIcon
              iconName="errorCircle"
              width={Spacings.L}
              height={Spacings.L}
              gradient={Gradients.Insurance.Stroke}
            />
          )}
          <View style={styles.title}>
            <Text type="Label1BoldBlack">{title}</Text>
          </View>
        </View>
        <Text type="Label2LightBlack" ml="XL">
          {description}
        </Text>
      </InsightsBox>
      {showSpacer && <Spacer direction="vertical" size={Spacings.L} />}
    </>
  );
}

/**
 * The title takes the width left by the icon, so a long one wraps instead of running out of the
 * box.
 */
const styles = StyleSheet.create({
  box: {
    marginHorizontal: Spacings.L,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: Theme.borderRadius.xl,
    borderColor: Colors.State.negative,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  title: { flex: 1 },
});
