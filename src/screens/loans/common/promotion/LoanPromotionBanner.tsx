/*
 * Draws a pressable banner for a loan promotion: an optional icon, a title and an optional chevron
 * inside an insights box. The row is a component of its own, so it can also be placed without the
 * box and the press handling. The banner takes its handler and theme for itself and passes the
 * remaining props on to the row.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { type InsightsBoxType, InsightsBoxView } from '#/designKit/insightsBox/InsightsBoxView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { FontType } from '#/designKit/typography/FontType';

const ICON_LEFT_SIZE = 24;
const ICON_RIGHT_SIZE = 16;

type ContentsProps = {
  title: string;
  iconLeft?: KivIconName;
  /**
   * Null and undefined differ here: undefined brings the default chevron, while null leaves the
   * right icon out.
   */
  iconRight?: KivIconName | null;
  iconGradient?: GradientColors;
  /**
   * The left icon is switched off with this flag, because iconLeft accepts no null and falls back
   * to its default when left out.
   */
  hasLeftIcon?: boolean;
  textType?: FontType;
};

export function LoanPromotionBannerContents({
  title,
  iconLeft = 'rewards',
  iconRight = 'chevronForward',
  iconGradient = Gradients.Main.S1BlueBlue,
  hasLeftIcon = true,
  textType = 'Label1MediumBlack',
}: ContentsProps) {
  return (
    <View style={styles.row}>
      {hasLeftIcon && (
        <View style={styles.leftIcon}>
          <GradientIcon iconName={iconLeft} width={ICON_LEFT_SIZE} height={ICON_LEFT_SIZE} gradient={iconGradient} />
        </View>
      )}
      <View style={styles.title}>
        <Text type={textType}>{title}</Text>
      </View>
      {iconRight && <Icon name={iconRight} size={ICON_RIGHT_SIZE} />}
    </View>
  );
}

type Props = ContentsProps & { onPress: () => void; theme?: InsightsBoxType };

/**
 * The title stays inside contents, as it is needed twice: as the label for screen readers and as
 * the visible text.
 */
export function LoanPromotionBanner({ onPress, theme = 'blue', ...contents }: Props) {
  return (
    <PressableOpacity aria-label={contents.title} onPress={onPress}>
      <InsightsBoxView isVisible hasPointer borderRadius={Theme.borderRadius.ml} type={theme}>
        <LoanPromotionBannerContents {...contents} />
      </InsightsBoxView>
    </PressableOpacity>
  );
}

/**
 * The title's flex of 1 takes the width left over, which pushes the right icon to the edge. The
 * left icon leaves the row's centring, so it stays at the top when a long title wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  leftIcon: { alignSelf: 'flex-start', marginRight: Spacings.XS },
  title: { flex: 1, paddingHorizontal: Spacings.XS },
});
