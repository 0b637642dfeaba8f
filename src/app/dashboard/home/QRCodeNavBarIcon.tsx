/*
 * Draws the top bar's scan button, with icon, label and test ID set and the press handler left to
 * the caller.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { TopBarIcon, type TopBarIconProps } from './TopBarIcon';
import './texts';

export function QRCodeNavBarIcon(props: TopBarIconProps) {
  const t = useTranslation();
  return <TopBarIcon iconName="scan" testID="button_scan" accessibilityLabel={t('dashboard.scan')} {...props} />;
}
