/*
 * Shows the help icon of the top bar with its label and test ID, and leaves the press to the
 * caller.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { TopBarIcon, type TopBarIconProps } from './TopBarIcon';
import './texts';

export function HelpCentreNavBarIcon(props: TopBarIconProps) {
  const t = useTranslation();
  return <TopBarIcon iconName="help2" testID="lbl_faq" accessibilityLabel={t('dashboard.helpCentre')} {...props} />;
}
