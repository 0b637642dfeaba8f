import { invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type {
  InvestmentAccountProfileQuestion as Question,
  QuestionAnswerInput,
} from '../../frame/schema.generated.ts';
import { isValidAnswer } from './questions.ts';

interface Answer {
  answer: string;
  /** Of the question, as it stood when it was answered. */
  version: number;
}

export type Answers = { readonly [Name in Question]?: Answer };

declare module '../../frame/domain.ts' {
  interface BankState {
    investmentAnswers: Record<string, readonly QuestionAnswerInput[]>;
  }
}

/** The latest answer to each question that the customer has answered. */
export const listAnswers = (bank: Bank, customerId: string) => bank.state.investmentAnswers[customerId] ?? [];

export function answersOf(bank: Bank, customerId: string): Answers {
  const answers: { [Name in Question]?: Answer } = {};
  for (const { question, ...answer } of listAnswers(bank, customerId)) answers[question] = answer;
  return answers;
}

/** All or none: one answer that the question does not know refuses the whole batch. */
export function saveAnswers(bank: Bank, customerId: string, batch: readonly QuestionAnswerInput[]): void {
  const wrong = batch.find(({ question, answer, version }) => !isValidAnswer(question, answer, version));
  if (wrong) throw invalidInput(`"${wrong.answer}" does not answer version ${wrong.version} of ${wrong.question}.`);
  const answered = new Set(batch.map(({ question }) => question));
  const others = listAnswers(bank, customerId).filter(({ question }) => !answered.has(question));
  bank.state.investmentAnswers[customerId] = [
    ...others,
    ...batch.map(({ question, answer, version }) => ({ question, answer, version })),
  ];
}
