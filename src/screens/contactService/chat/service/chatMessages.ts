/*
 * Makes the messages that the chat shows: from the customer's drafts, from the app's own system
 * lines and from what the chat service delivers. Local ones pass through create, which gives them
 * a new id and a time. toChatMessage uses the same makers for received start and end lines, but
 * puts the received id over theirs. System texts are translated when the message is made.
 */
import { FileUploadStatus } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import type { RootState } from '#/core/state/types';
import { getTranslation } from '#/core/texts/getTranslation';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { ChannelMessage } from '#/platform/chat/types';
import { uuid } from '#/platform/crypto/random';
import { getMediaTypeFromFileType } from '../files/getMediaTypeFromFileType';
import type { ChatMedia, ChatMessage } from '../state/ChatMessage';
import { CHAT_LOGGER_TAG, SYSTEM_IDENTITY } from '../state/chatConstants';
import { getTopicText } from '../state/getTopicText';
import { isReportOfLoss } from '../state/topics';
import './texts';

export type MessageDraft = { text: string } | { media: ChatMedia };

/**
 * Bound to the state it is given, so a change of language needs a new call.
 */
export const translationOf =
  ({ app }: RootState): TranslationFunction =>
  (key, params) =>
    getTranslation(key, app.locale, app.appStrings, params);

/**
 * The default is worked out at each call, so an undefined date means now.
 */
const create = (author: string, text: string, createdAt = new Date()): ChatMessage => ({
  _id: uuid(),
  createdAt,
  text,
  user: { _id: author },
});

/** It counts as failed until a send takes it up, so that it can never be left "sending". */
export const createCustomerMessage = (customerId: string, draft: MessageDraft): ChatMessage => ({
  ...create(customerId, ''),
  ...draft,
  pending: false,
  sent: false,
});

/** Of the line at the start of a conversation, which names its topic, or at its end. */
export const getSystemText = (t: TranslationFunction, topic?: string): string =>
  topic === undefined
    ? t('contactService.chat.system.CHAT_HAS_ENDED')
    : t('contactService.chat.system.topic', { topic: getTopicText(t, topic) });

/**
 * The topic stays on the message, so that the line can be worded again in another language. Its
 * absence is what marks the end of a conversation.
 */
const createSystemMessage = (t: TranslationFunction, date?: Date, topic?: string): ChatMessage => ({
  ...create(SYSTEM_IDENTITY, getSystemText(t, topic), date),
  system: true,
  topic,
});

/**
 * With neither date nor topic, it is dated now and worded as the end.
 */
export const createChatEndedMessage = (t: TranslationFunction) => createSystemMessage(t);

export const createResumeTopicSystemMessage = (t: TranslationFunction, date: Date, topic: string) =>
  createSystemMessage(t, date, topic);

/** Exactly one: a resume that is left unwritten is saved without its two newest entries. */
export const createKivBotMessages = (t: TranslationFunction, date: Date, topic: string): ChatMessage[] => [
  create(SYSTEM_IDENTITY, t(`contactService.chat.bot.${isReportOfLoss(topic) ? 'reportLoss' : 'greeting'}`), date),
];

/** What opens a conversation, newest first. */
export function createOpening(t: TranslationFunction, topic: string): ChatMessage[] {
  // Both entries share one time, so their order rests on the array alone: the greeting at 0, the
  // topic line at 1.
  const now = new Date();
  return [...createKivBotMessages(t, now, topic), createResumeTopicSystemMessage(t, now, topic)];
}

function toMedia(attachment: ChannelMessage['attachment']): ChatMedia | undefined {
  if (!attachment) return undefined;
  const mediaType = getMediaTypeFromFileType(attachment.fileType);
  // The void gives undefined after logging. The message around the attachment is still made, only
  // without media.
  if (!mediaType) return void Logger.warn('Chat media type is not supported', {}, CHAT_LOGGER_TAG);
  const { uploadId, fileName, fileType } = attachment;
  // Only a value of FileUploadStatus is taken; anything else becomes undefined and does not fail
  // the message.
  const uploadStatus = Object.values(FileUploadStatus).find((status) => status === attachment.uploadStatus);
  return { mediaType, uploadId, uploadStatus, fileName, fileType };
}

export function toChatMessage(state: RootState, received: ChannelMessage): ChatMessage {
  const { id: _id, author, kind, text } = received;
  const t = translationOf(state);
  const createdAt = new Date(received.createdAt);
  // The text of a start line is its topic. The received _id stands last to win over the new uuid;
  // otherwise the same line read twice would have two ids.
  if (kind === 'STARTED') return { ...createResumeTopicSystemMessage(t, createdAt, text), _id };
  // The maker dates the line now, so the received time has to be put over it too.
  if (kind === 'ENDED') return { ...createChatEndedMessage(t), _id, createdAt };

  // False for messages of others, and spreading false adds nothing, so they carry no delivery
  // flags. An own message that comes from the service has reached it and counts as sent.
  const delivery = author === state.auth.customerId && { pending: false, sent: true };
  return { _id, createdAt, text, user: { _id: author }, media: toMedia(received.attachment), ...delivery };
}
