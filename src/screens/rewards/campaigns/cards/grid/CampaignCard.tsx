/*
 * Draws a narrow card with the picture on top, the texts under it and an optional component last.
 * Title and description are cut at two and three lines, which bounds the height of a card. The
 * pill's padding is worked out apart from the card, from its type and whether it has an icon.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ViewStyle } from 'react-native';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Pill } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { StatusPillConfig } from '../useCampaignStatusPillConfig';
import { PICTURE_RATIO } from './layout';

/**
 * Caps the width of the image that is requested; the picture itself stretches to the column.
 */
const PICTURE_WIDTH = 480;

type Props = {
  content: { image: { uri?: string }; title: string; description: string };
  /**
   * Without a handler the card is drawn the same but disabled, so it does not react to touch.
   */
  onPress?: () => void;
  statusPillProps?: StatusPillConfig;
  /** Below the texts. */
  bottomComponent?: ReactNode;
};

/** The more it has to say, the more room it takes. */
export function createDynamicPillStyles({ type, prefixiIconProps }: StatusPillConfig): ViewStyle {
  // The left side has two candidates, a smaller one for an icon and a larger one for bare text. A
  // PROGRESS pill with a tick gets XS on the left and SM on the right; without the tick it gets SM
  // on both sides. BLACK is one step roomier throughout.
  const [vertical, beforeIcon, beforeText, right] =
    type === 'BLACK'
      ? [Spacings.S, Spacings.S, Spacings.M, Spacings.M]
      : [Spacings.XS, Spacings.XS, Spacings.SM, Spacings.SM];
  return {
    paddingVertical: vertical,
    paddingLeft: prefixiIconProps ? beforeIcon : beforeText,
    paddingRight: right,
  };
}

/** An offer or campaign in the two columns of the rewards hub. */
export function CampaignCard({ content, onPress, statusPillProps: pill, bottomComponent }: Props) {
  // The picture is left out when `uri` is undefined or "", and the frame then shows its own colour
  // at the same ratio.
  const { image, title, description } = content;
  return (
    <PressableOpacity onPress={onPress} disabled={!onPress}>
      <View style={styles.frame}>
        {image.uri ? (
          <Image
            source={{ uri: capContentfulImageWidth(image.uri, PICTURE_WIDTH) }}
            resizeMode="cover"
            aria-hidden
            style={styles.picture}
          />
        ) : null}
        {pill && <Pill {...pill} containerStyle={[styles.pill, createDynamicPillStyles(pill)]} />}
      </View>
      <Text type="Label1BoldBlack" numberOfLines={2} mt="S">
        {title}
      </Text>
      <Text type="Label2LightGrey700" numberOfLines={3} mt="XXS">
        {description}
      </Text>
      {bottomComponent}
    </PressableOpacity>
  );
}

/**
 * `overflow` makes the frame cut the picture to its round corners. The pill sits inside the frame
 * too, at the lower right, and has no padding here because `createDynamicPillStyles` supplies it.
 */
const styles = StyleSheet.create({
  frame: {
    aspectRatio: PICTURE_RATIO,
    borderRadius: Theme.borderRadius.ml,
    overflow: 'hidden',
    backgroundColor: Colors.Supporting.selection,
  },
  picture: { width: '100%', height: '100%' },
  pill: {
    position: 'absolute',
    right: Spacings.S,
    bottom: Spacings.S,
    gap: Spacings.XS,
    borderRadius: Theme.borderRadius.xxl,
  },
});
