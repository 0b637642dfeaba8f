/*
 * Shows the chat icon of the top bar, with the number of unread messages both as a badge and in
 * the label for screen readers.
 */
import { CountBadge } from '#/components/countBadge/CountBadge';
import { useTranslation } from '#/core/texts/useTranslation';
import { useUnreadChatCount } from '#/screens/contactService/chat/useUnreadChatCount';
import { TopBarIcon, type TopBarIconProps } from './TopBarIcon';
import './texts';

export function ChatNavBarIcon(props: TopBarIconProps) {
  const t = useTranslation();
  const count = useUnreadChatCount();

  // No count and a count of 0 both give the plain label and no badge.
  return (
    <TopBarIcon
      iconName="chat"
      accessibilityLabel={count ? t('dashboard.chat.unread', { count }) : t('dashboard.chat')}
      {...props}
    >
      {count ? <CountBadge count={count} /> : null}
    </TopBarIcon>
  );
}
