/*
 * Draws the chat button with a translated accessibility label and a size picked for the screen.
 * What happens on a press is left to the caller.
 */
import { TouchableIcon } from '#/components/cornerIcon/TouchableIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { getDashboardIconSize } from '#/designKit/styleSheet/getDashboardIconSize';
import { useDimensions } from '#/designKit/theme/useDimensions';
import './texts';

export function ChatNavBarIcon(props: { onPress: () => void; color?: string; gradient?: GradientColors }) {
  const t = useTranslation();
  const { selectOnScreenSize } = useDimensions();

  // The caller's props are spread last, so onPress and any colour or gradient reach the icon
  // unchanged.
  return (
    <TouchableIcon
      iconName="chat"
      accessibilityLabel={t('dashboard.chat')}
      size={getDashboardIconSize(selectOnScreenSize)}
      {...props}
    />
  );
}
