import { useSyncExternalStore } from 'react';
import { type ChatConnection, TwilioChatService } from './TwilioChatService';

export function useChatConnection<Value>(select: (connection: ChatConnection) => Value): Value {
  return useSyncExternalStore(TwilioChatService.observe, () => select(TwilioChatService.getConnection()));
}
