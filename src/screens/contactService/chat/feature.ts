import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import { conversationSurveyReducer } from '../survey/conversationSurveySlice';
import type { ChatListEntry } from './state/ChatListEntry';
import { chatReducer } from './state/chatSlice';
import { chatV3Reducer } from './state/chatV3Slice';
import { contactCentreConfigReducer } from './state/contactCentreConfigSlice';
import type { ContactTopic } from './state/topics';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    /** A conversation of the list, or the topic of a new one. One that is still open comes before a new one. */
    ChatV2: { chat?: ChatListEntry; topic?: ContactTopic } | undefined;
    ChatV3: { topic?: string } | undefined;
    ConversationSurveyOverlay: { method: 'Chat' | 'Voice'; conversationSid: string };
  }
}

export const chatFeature: Feature = {
  name: 'chat',
  reducers: {
    chat: chatReducer,
    chatV3: chatV3Reducer,
    contactCentreConfig: contactCentreConfigReducer,
    conversationSurvey: conversationSurveyReducer,
  },
  routes: routesOf(async () => (await import('./screens')).screens, {
    ChatV2: { stacks: 'all' },
    ChatV3: {},
    ConversationSurveyOverlay: { stacks: 'all' },
  }),
  errors: async () => ({
    ...(await import('./ChatErrors')).ChatErrors,
    ...(await import('../survey/ConversationSurveyErrors')).ConversationSurveyErrors,
  }),
  onLogout: async () => (await import('./service/endChatAtLogout')).endChatAtLogout,
};
