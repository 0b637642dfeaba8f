import { currentCustomer } from '../../customer/customer.ts';
import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import { threadsOf } from '../chat/threads.ts';
import { voiceCallOf } from '../voice/voiceCalls.ts';
import { QUESTIONS } from './questions.ts';

interface Answer {
  readonly id: string;
  readonly rating?: number | null;
  readonly choiceId?: string | null;
  readonly answeredText?: string | null;
}

interface Conversation {
  readonly method: 'Chat' | 'Voice';
  readonly conversationSid: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** By the conversation's sid. */
    surveyAnswers: Record<string, readonly Answer[]>;
  }
}

const MAX_FEEDBACK_LENGTH = 500;

function requireOwn(context: Context, { method, conversationSid }: Conversation) {
  const { id } = currentCustomer(context);
  const own =
    method === 'Voice'
      ? voiceCallOf(context.bank, id, conversationSid)
      : threadsOf(context.bank, id).find(({ sid }) => sid === conversationSid);
  if (!own) throw forbidden('conversation');
}

function fits({ id, rating, choiceId, answeredText }: Answer): boolean {
  const question = QUESTIONS.find((candidate) => candidate.id === id);
  if (question?.kind === 'RATING') return typeof rating === 'number' && rating >= 1 && rating <= 5;
  if (question?.kind === 'CHOICE') return question.choices.some((choice) => choice.id === choiceId);
  return question !== undefined && (answeredText ?? '').length <= MAX_FEEDBACK_LENGTH;
}

export const surveys: Domain = {
  name: 'surveys',
  schema: new URL('./schema.graphql', import.meta.url),
  seed({ state }) {
    state.surveyAnswers = {};
  },
  resolvers: {
    Query: {
      getConversationCustomerSurvey(_, { input }, context) {
        requireOwn(context, input);
        return context.bank.state.contactCentre.isSurveyAvailable ? { questions: QUESTIONS } : null;
      },
    },
    Mutation: {
      submitConversationCustomerSurvey(_, { input }, context) {
        requireOwn(context, input);
        const { answers } = input;
        const isComplete = QUESTIONS.every(
          ({ id, isRequired }) => !isRequired || answers.some((answer) => answer.id === id),
        );
        if (!isComplete || !answers.every(fits)) throw invalidInput('The answers do not fit the survey.');
        context.bank.state.surveyAnswers[input.conversationSid] = answers;
        return true;
      },
    },
  },
};
