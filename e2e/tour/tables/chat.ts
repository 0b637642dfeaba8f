import { summarise, threadsOf } from '../../../bank/service/chat/threads.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

function latestChat({ bank, customerId }: Setting) {
  const thread = threadsOf(bank, customerId).at(-1);
  if (!thread) throw new Error('The customer has never chatted.');
  const { chatLifeCycleStatus: status, channelSid, chatThreadId, topic, message, date } = summarise(thread);
  return { status, channelSid, chatThreadId, topic, message, date };
}

export const tour: Tour = [
  { route: 'ChatV3' },
  { route: 'ChatV3', name: 'topics', customer: 'ben' },
  {
    route: 'ChatV2',
    prepare: ({ practice, customer }) => practice.scenario(customer, 'flag:chat_v3'),
    params: (setting) => ({ chat: latestChat(setting) }),
    steps: [
      { press: 'contactService.helpCentre.chat.cta.resumeConversation' },
      { see: 'contactService.chat.bot.greeting' },
    ],
  },
  {
    route: 'ConversationSurveyOverlay',
    params: (setting) => ({ method: 'Chat', conversationSid: latestChat(setting).channelSid }),
  },
];
