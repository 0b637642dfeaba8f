import type { ChatMember } from '../state/ChatState';
import { DEFAULT_CHAT_AGENT_NAME, SYSTEM_IDENTITY } from '../state/chatConstants';
import { TwilioChatService } from './TwilioChatService';

type GetFriendlyName = (identity: string) => Promise<string>;

/** Staff go by their first name. */
export const determineFriendlyName = (fullName: string | undefined): string =>
  fullName?.trim().split(/\s+/)[0] || DEFAULT_CHAT_AGENT_NAME;

export const agentFriendlyNameCb =
  (members: readonly ChatMember[]): GetFriendlyName =>
  async (identity) => {
    const member = members.find((candidate) => candidate.identity === identity);
    if (member) return member.friendlyName;
    if (identity.toUpperCase() === SYSTEM_IDENTITY) return DEFAULT_CHAT_AGENT_NAME;
    const user = await TwilioChatService.getUserFromClient(identity).catch(() => undefined);
    return determineFriendlyName(user?.friendlyName);
  };

export function useAgentFriendlyName({ members }: { members: readonly ChatMember[] }): GetFriendlyName {
  'use memo';
  return agentFriendlyNameCb(members);
}
