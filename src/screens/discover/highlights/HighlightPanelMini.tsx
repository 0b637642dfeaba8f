/*
 * Draws a highlight as a small card of fixed width, with its icon above its title, and offers a
 * loading block of the same width to stand in for it.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { RectangleLoadingBase } from '#/components/skeletons/RectangleLoadingBase';
import { Colors } from '#/designKit/colors/Colors';
import { ShadowsGrouped } from '#/designKit/colors/Shadows';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { TouchableScale } from '../thumbs/TouchableScale';
import { gradientMapping } from './gradientMapping';

/**
 * Shared by the card and its loading block, and exported for layouts that need to reckon with it;
 * changing it resizes both.
 */
export const CARD_WIDTH = 200;

/**
 * `iconGradient` may be any string, because `gradientMapping` falls back on a default for names it
 * does not know.
 */
type Props = { title: string; iconName: KivIconName; iconGradient: string; onPressTouchable: () => void };

export function HighlightPanelMini({ title, iconName, iconGradient, onPressTouchable }: Props) {
  // The title is cut after three lines, which bounds the height of the card.
  return (
    <View style={styles.frame}>
      <TouchableScale onPress={onPressTouchable} style={styles.card}>
        <GradientIcon iconName={iconName} width={29} height={29} gradient={gradientMapping(iconGradient)} />
        <Text type="H4MediumBlack" numberOfLines={3}>
          {title}
        </Text>
      </TouchableScale>
    </View>
  );
}

/**
 * The height is fixed at 103, whereas the real card grows with its title, so the two can differ in
 * height.
 */
export const HighlightPanelMiniLoading = () => <RectangleLoadingBase width={CARD_WIDTH} height={103} />;

/**
 * The frame fixes the width and may grow in height; the card inside grows with it, so that its
 * white background fills the frame.
 */
const styles = StyleSheet.create({
  frame: { width: CARD_WIDTH, flexGrow: 1 },
  card: {
    flexGrow: 1,
    alignItems: 'flex-start',
    gap: Spacings.S,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
    ...ShadowsGrouped.card.ShadowA,
  },
});
