/*
 * Draws the laisee icon for a navigation bar, sized by the screen and labelled for screen readers,
 * as it has no visible text. What a press opens is up to the parent.
 */
import './texts';
import { TouchableIcon } from '#/components/cornerIcon/TouchableIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { getDashboardIconSize } from '#/designKit/styleSheet/getDashboardIconSize';
import { useDimensions } from '#/designKit/theme/useDimensions';

export function LaiseeNavBarIcon({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  const { selectOnScreenSize } = useDimensions();
  return (
    <TouchableIcon
      iconName="laisee"
      size={getDashboardIconSize(selectOnScreenSize)}
      color={Colors.Gradients.TextDarkPink}
      accessibilityLabel={t('payment.actionHub.laisee')}
      onPress={onPress}
    />
  );
}
