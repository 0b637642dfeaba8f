/*
 * Draws the entry to the rewards hub: a pressable card with Markdown words and a call to action,
 * and a looping animation laid over its right side. The words come ready-made from useRewards,
 * which also says whether they are final. The animation is a sibling of the card, placed against
 * the frame, and the styles reserve the room it covers.
 */
import './texts';
import { View } from 'react-native';
import { animations } from '#/assets/animations/animations';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { LottieAnimation } from '#/designKit/lottie/LottieAnimation';
import { Markdown } from '#/designKit/markdown/Markdown';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFont } from '#/designKit/typography/useFont';
import type { useRewards } from './useRewards';

const ANIMATION_SIZE = 128;

/**
 * The hook's refetch is left out, since the home's pull to refresh calls it.
 */
type Props = Pick<ReturnType<typeof useRewards>, 'content' | 'isKnown' | 'open'>;

export function RewardEntryCard({ content, isKnown, open }: Props) {
  const t = useTranslation();
  const styles = useStyles();
  // Markdown draws plain words with the first font and those between double asterisks with the
  // second.
  const body = useFont('Label1LightBlack');
  const strong = useFont('Label1BoldBlack');
  return (
    <View style={styles.frame}>
      <Card fullWidth onPress={open}>
        <View style={styles.content}>
          {/* Until it is known, the words only keep their room. */}
          <View aria-hidden={!isKnown} style={!isKnown && styles.unknown}>
            <Markdown style={{ body, strong, paragraph: { marginTop: 0, marginBottom: 0 } }}>{content}</Markdown>
          </View>
          <View style={styles.footer}>
            <Text type="Label1BoldBrand">{t('discover.rewards.entry.cta')}</Text>
            <Icon name="chevronForward" size={16} color={Colors.Primary.brand} />
          </View>
        </View>
      </Card>
      <LottieAnimation source={animations.rewards} isLooping style={styles.animation} />
    </View>
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => {
  // One responsive size feeds the picture's width and height, the right padding and the minimum
  // height, so they scale together. At a side of 128 the picture starts 12 above the frame and
  // ends 116 below its top. It takes no touches itself, so a press on it reaches the card
  // underneath.
  const side = getResponsiveValue(ANIMATION_SIZE);
  return {
    frame: { marginHorizontal: Spacings.L },
    // The words never run under the picture.
    content: { gap: Spacings.M, minHeight: side - Spacings.M, padding: Spacings.M, paddingRight: side },
    animation: { position: 'absolute', top: -12, right: -4, width: side, height: side, pointerEvents: 'none' },
    unknown: { opacity: 0 },
    footer: { flexDirection: 'row', alignItems: 'center' },
  };
});
