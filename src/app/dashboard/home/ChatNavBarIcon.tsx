import { useTranslation } from '#/core/texts/useTranslation';
import { TopBarIcon, type TopBarIconProps } from './TopBarIcon';
import './texts';

export function ChatNavBarIcon(props: TopBarIconProps) {
  const t = useTranslation();
  return <TopBarIcon iconName="chat" accessibilityLabel={t('dashboard.chat')} {...props} />;
}
