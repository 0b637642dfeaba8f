/*
 * Gives the name to show for a chat identity: at once a remembered or default one, then the one
 * looked up while a client is connected. Names that are found go into a map shared by all users of
 * the hook.
 */
import { useEffect, useState } from 'react';
import { useTypedSelector } from '#/core/state/hooks';
import { useAgentFriendlyName } from '../service/useAgentFriendlyName';
import { useChatConnection } from '../service/useChatConnection';
import { DEFAULT_CHAT_AGENT_NAME } from '../state/chatConstants';

/** By identity. Once a conversation has ended, nobody can be looked up any more. */
const knownNames = new Map<string, string>();

export function useFriendlyName(identity: string): string {
  const members = useTypedSelector((state) => state.chat.members);
  const getName = useAgentFriendlyName({ members });
  const isConnected = useChatConnection(({ client }) => client !== undefined);
  // This starting value is read on mount only; a component whose identity can change needs a key.
  const [name, setName] = useState(knownNames.get(identity) ?? DEFAULT_CHAT_AGENT_NAME);

  useEffect(() => {
    if (!isConnected) return;
    void getName(identity).then((found) => {
      // The default is not stored, so that it cannot replace a name found earlier.
      if (found === DEFAULT_CHAT_AGENT_NAME) return;
      knownNames.set(identity, found);
      setName(found);
    });
  }, [getName, identity, isConnected]);

  return name;
}
