import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { ChatErrorCodes } from './ChatErrorCodes';
import {
  ActiveChatByCustomerDocument,
  ChatTokenDocument,
  GetConversationChatListDocument,
  MarkConversationReadDocument,
  StartChatConversationDocument,
} from './chat.generated';

const fetchPolicy = 'no-cache';

export async function getChatTokenFromGql(): Promise<string> {
  const { data } = await apolloClient.query({ query: ChatTokenDocument, fetchPolicy });
  if (!data?.chatToken) throw new AppError(ChatErrorCodes.unableToGetToken);
  return data.chatToken;
}

/** With a thread id, the contact centre continues that thread. */
export async function startChatConversationFromGql(
  topic: string,
  chatThreadId?: string | null,
  staffIdentifier?: string | null,
) {
  const { data } = await apolloClient.mutate({
    mutation: StartChatConversationDocument,
    variables: { input: { topic, chatThreadId, staffIdentifier } },
  });
  return data?.startChatConversation;
}

/** The sid of the conversation that is still open. */
export async function getActiveChatByCustomerFromGql(): Promise<string | undefined> {
  const { data } = await apolloClient.query({ query: ActiveChatByCustomerDocument, fetchPolicy });
  return data?.activeChatByCustomer ?? undefined;
}

/** The open conversation comes first, then the others by their last message. */
export async function getConversationChatListFromGql(pageSize: number) {
  const variables = { input: { pageSize } };
  const { data } = await apolloClient.query({ query: GetConversationChatListDocument, variables, fetchPolicy });
  const list = data?.getConversationChatList;
  return { conversations: list?.conversations ?? [], configItems: list?.configItems ?? [] };
}

/** Without a thread id, all of the customer's. */
export async function markConversationReadInGql(chatThreadId?: string): Promise<void> {
  await apolloClient.mutate({ mutation: MarkConversationReadDocument, variables: { chatThreadId } });
}
