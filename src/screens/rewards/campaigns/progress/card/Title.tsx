/*
 * Shows a card's title as gradient or plain text, after translating its key.
 */
import type { GradientColors } from '#/designKit/colors/Gradients';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import type { TextKey } from '#/domain/rewards/campaigns/ProgressDataType';
import { useTranslatedTextKey } from './useTranslatedTextKey';

type Props = { textKey: TextKey; dimmed?: boolean; colors?: GradientColors };

export function Title({ textKey, dimmed = false, colors }: Props) {
  const text = useTranslatedTextKey(textKey);
  // `dimmed` wins over `colors`: a faded card never gets a gradient. The hook stays above this
  // branch so that it runs on every render.
  if (colors && !dimmed) {
    return (
      <GradientText colors={colors} type="H4BoldBlack">
        {text}
      </GradientText>
    );
  }
  return <Text type={dimmed ? 'Label1BoldGrey700' : 'Label1BoldBlack'}>{text}</Text>;
}
