import type { Bank } from '../../frame/bank.ts';
import { BadInput } from '../../practice/Input.ts';
import type {} from '../surveys/domain.ts';
import { SAMPLE_PDF, SAMPLE_PHOTO } from './samples.ts';
import { addMessage, DESK_AGENT, endConversation, type Thread } from './threads.ts';

const SHOWN_MESSAGES = 30;
const SHOWN_RATINGS = 3;

const nameOf = (bank: Bank, customerId: string) => bank.state.customers[customerId]?.firstName ?? '';

const describeChat = (bank: Bank, { id, customerId, topic, agent, messages }: Thread) => ({
  id,
  name: nameOf(bank, customerId),
  topic,
  isAutomatic: agent !== DESK_AGENT,
  messages: messages
    .filter(({ kind }) => kind === 'MESSAGE')
    .slice(-SHOWN_MESSAGES)
    .map(({ author, text, attachment }) => ({ isCustomer: author === customerId, text, attachment })),
});

export function describeChatDesk(bank: Bank) {
  return {
    chats: bank.state.chats.threads.filter(({ isOpen }) => isOpen).map((thread) => describeChat(bank, thread)),
    ratings: Object.values(bank.state.surveyAnswers).slice(-SHOWN_RATINGS).reverse(),
  };
}

export type ChatDesk = ReturnType<typeof describeChatDesk>;

function requireOpen(bank: Bank, id: string): Thread {
  const thread = bank.state.chats.threads.find((candidate) => candidate.id === id && candidate.isOpen);
  if (!thread) throw new BadInput('The chat has ended.');
  return thread;
}

/** The automatic agent is silent from then on. */
export function writeToChat(bank: Bank, id: string, reply: { text?: string; file?: 'photo' | 'pdf' | null }): void {
  const thread = requireOpen(bank, id);
  const attachment = reply.file ? { photo: SAMPLE_PHOTO, pdf: SAMPLE_PDF }[reply.file] : null;
  const text = reply.text?.trim();
  if (!text && !attachment) throw new BadInput('Write something first.');
  thread.agent = DESK_AGENT;
  thread.replyAt = null;
  addMessage(bank, thread, DESK_AGENT, { text, attachment });
}

export const endChat = (bank: Bank, id: string): void => endConversation(bank, requireOpen(bank, id));
