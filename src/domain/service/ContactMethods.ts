export const ContactMethods = {
  Chat: 'Chat',
  Voice: 'Voice',
  Video: 'Video',
  VideoActionStepup: 'VideoActionStepup',
  ConversationSurvey: 'ConversationSurvey',
  VoiceSurvey: 'VoiceSurvey',
  CallbackSchedule: 'CallbackSchedule',
} as const;
export type ContactMethods = keyof typeof ContactMethods;
