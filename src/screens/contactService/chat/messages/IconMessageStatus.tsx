/*
 * Turns a message's delivery flags into one of three states and draws that state as an icon with a
 * translated label. A message with no state passes through both steps as undefined and draws
 * nothing.
 */
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { type ChatMessage, hasFailed } from '../state/ChatMessage';
import '../texts';

/**
 * Each value is also a key of ICONS and the end of a text key, so a new one needs an entry in
 * both.
 */
export const IconStatus = { SENT: 'SENT', PENDING: 'PENDING', FAILED: 'FAILED' } as const;
export type IconStatus = (typeof IconStatus)[keyof typeof IconStatus];

const ICONS = {
  PENDING: { name: 'timer', color: Colors.Supporting.grey700 },
  SENT: { name: 'tick', color: Colors.Supporting.grey700 },
  FAILED: { name: 'errorCircle', color: Colors.State.negative },
} as const;

export function getIconStatus(message: ChatMessage): IconStatus | undefined {
  // Pending goes first, so that a message under way shows the timer whatever its other flags say.
  if (message.pending) return IconStatus.PENDING;
  if (message.sent) return IconStatus.SENT;
  return hasFailed(message) ? IconStatus.FAILED : undefined;
}

export function IconMessageStatus({ iconStatus, size = 13 }: { iconStatus?: IconStatus; size?: number }) {
  const t = useTranslation();
  if (!iconStatus) return null;

  return (
    <View accessible role="img" aria-label={t(`contactService.chat.status.${iconStatus}`)}>
      <Icon {...ICONS[iconStatus]} size={size} />
    </View>
  );
}
