/*
 * Draws the help button with a translated label and a size picked for the screen, and leaves the
 * press to the caller. The test id is set before the caller's props, which do not declare one of
 * their own.
 */
import { TouchableIcon } from '#/components/cornerIcon/TouchableIcon';
import { useTranslation } from '#/core/texts/useTranslation';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { getDashboardIconSize } from '#/designKit/styleSheet/getDashboardIconSize';
import { useDimensions } from '#/designKit/theme/useDimensions';
import './texts';

export function HelpCentreNavBarIcon(props: { onPress: () => void; color?: string; gradient?: GradientColors }) {
  const t = useTranslation();
  const { selectOnScreenSize } = useDimensions();

  return (
    <TouchableIcon
      iconName="help2"
      testID="lbl_faq"
      accessibilityLabel={t('dashboard.helpCentre')}
      size={getDashboardIconSize(selectOnScreenSize)}
      {...props}
    />
  );
}
