import { useEffect, useState } from 'react';
import { useTypedSelector } from '#/core/state/hooks';
import { useAgentFriendlyName } from '../service/useAgentFriendlyName';
import { useChatConnection } from '../service/useChatConnection';
import { DEFAULT_CHAT_AGENT_NAME } from '../state/chatConstants';

export function useFriendlyName(identity: string): string {
  const members = useTypedSelector((state) => state.chat.members);
  const getName = useAgentFriendlyName({ members });
  const isConnected = useChatConnection(({ client }) => client !== undefined);
  const [name, setName] = useState(DEFAULT_CHAT_AGENT_NAME);

  useEffect(() => {
    // A name that is known stays when the conversation ends, and its members can no longer be looked up.
    if (!isConnected) return;
    void getName(identity).then((found) => found !== DEFAULT_CHAT_AGENT_NAME && setName(found));
  }, [getName, identity, isConnected]);

  return name;
}
