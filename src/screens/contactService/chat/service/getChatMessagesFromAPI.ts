/*
 * Fetches a page of a conversation and turns its entries into chat messages, passing on the id at
 * which the next page continues.
 */
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { ChatMessagesInput } from '#/core/graphql/schema.generated';
import type { RootState } from '#/core/state/types';
import { ChatErrorCodes } from '../state/ChatErrorCodes';
import { ChatMessagesDocument } from '../state/chat.generated';
import { toChatMessage } from './chatMessages';

/** One page of the history, newest first. */
export async function getChatMessagesFromAPI(input: ChatMessagesInput, getState: () => RootState) {
  // Goes past the cache in both directions, so each call asks the server and stores nothing.
  const { data } = await apolloClient.query({
    query: ChatMessagesDocument,
    variables: { input },
    fetchPolicy: 'no-cache',
  });
  if (!data?.chatMessages) throw new AppError(ChatErrorCodes.unableToRetrieveMessages);
  // The default turns a missing id into null, so callers have one value to test for.
  const { messages, nextMessageId = null } = data.chatMessages;
  // The state is read after the answer has come, so language and customer are those of that
  // moment.
  return { messages: messages.map((message) => toChatMessage(getState(), message)), nextMessageId };
}
