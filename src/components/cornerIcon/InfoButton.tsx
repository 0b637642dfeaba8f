/*
 * Draws a small info glyph that can be pressed, with a translated name for screen readers.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import './texts';

interface InfoButtonProps {
  onPress: () => void;
  /** What it explains, where a page has more than one. */
  about?: string;
  size?: number;
  color?: string;
  /**
   * Applied as a left margin, so it moves the button away from its neighbour without enlarging it.
   */
  paddingLeft?: number;
}

export function InfoButton({
  onPress,
  about,
  size = 16,
  color = Colors.Supporting.grey700,
  paddingLeft = 9,
}: InfoButtonProps) {
  const t = useTranslation();
  // `about` is added after a colon, which tells several such buttons on a page apart.
  const name = t('transactions.button.moreInfo');
  return (
    <PressableOpacity
      aria-label={about ? `${name}: ${about}` : name}
      onPress={onPress}
      rootStyle={{ marginLeft: paddingLeft }}
    >
      <Icon name="moreInfo" size={size} color={color} />
    </PressableOpacity>
  );
}
