import { currentCustomer } from '../../customer/customer.ts';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Context, Resolvers } from '../../frame/domain.ts';
import { createChatUpload, createDownloadLink } from './attachments.ts';
import { issueChatToken } from './channels.ts';
import {
  byRecency,
  CHANNEL_SWITCHES,
  openThreadOf,
  pageOf,
  requireThread,
  startConversation,
  summarise,
  threadsOf,
} from './threads.ts';

function chosenThreads(context: Context, threadId?: string | null) {
  const { id } = currentCustomer(context);
  return threadId ? [requireThread(context.bank, id, threadId)] : threadsOf(context.bank, id);
}

function requireSelf(context: Context, customerId: string): string {
  if (currentCustomer(context).id !== customerId) throw forbidden('customer id');
  return customerId;
}

export const resolvers: Resolvers = {
  Query: {
    chatToken: (_, __, context) => issueChatToken(context, currentCustomer(context).id),

    activeChatByCustomer: (_, __, context) => openThreadOf(context.bank, currentCustomer(context).id)?.sid ?? null,

    getConversationChatList: (_, { input }, context) => ({
      conversations: chosenThreads(context).sort(byRecency).slice(0, input.pageSize).map(summarise),
      configItems: CHANNEL_SWITCHES.map((key) => ({
        type: 'BOOLEAN',
        key,
        value: String(context.bank.state.contactCentre[key]),
      })),
    }),

    chatMessages: (_, { input }, context) => pageOf(chosenThreads(context, input.chatThreadId), input.nextMessageId),

    getDownloadFilePresignedUrl: (_, { input }, context) => ({
      downloadUrl: createDownloadLink(context, requireSelf(context, input.customerId), input.uploadId),
    }),
  },

  Mutation: {
    startChatConversation(_, { input }, context) {
      const { bank } = context;
      if (!bank.state.contactCentre.isChatAvailable) throw new BankError('ERR_CHAT_UNAVAILABLE', 'The chat is closed.');
      const { sid, id } = startConversation(bank, currentCustomer(context).id, input);
      return { sid, chatThreadId: id };
    },

    markConversationRead(_, { chatThreadId }, context) {
      for (const thread of chosenThreads(context, chatThreadId)) thread.unreadCount = 0;
      return true;
    },

    generatePresignFileUploadMetaData(_, { input }, context) {
      const thread = requireThread(context.bank, requireSelf(context, input.customerId), input.chatThreadId);
      if (!thread.isOpen || thread.sid !== input.chatChannelId) throw forbidden('conversation');
      return createChatUpload(context, thread, input.chatMessageId, input.file);
    },
  },
};
