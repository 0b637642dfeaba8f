/*
 * Takes changes to profile answers and makes some of them stand for a while. updateAnswers has
 * checkChanges find what differs and refuse what is too early, then saves, and then has noteChange
 * record the time that mayChange reads later. As the check comes before any write, a refused batch
 * leaves the state as it was.
 */
import type { Customer } from '../../customer/customer.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type {
  InvestmentAccountProfileQuestion as Question,
  QuestionAnswerInput,
} from '../../frame/schema.generated.ts';
import { DAY, later } from '../../frame/time.ts';
import { answersOf, listAnswers, saveAnswers } from '../profile/answers.ts';

/**
 * Merges a field into the type only; the record itself is created when investmentEligibility is
 * seeded.
 */
declare module '../../frame/domain.ts' {
  interface BankState {
    /** By customer and question. */
    investmentAnswersChangedAt: Record<string, { [Name in Question]?: string }>;
  }
}

/** Nobody gains or loses a schooling or years of experience overnight, so these answers stand for a month. */
const SETTLED_QUESTIONS: readonly Question[] = ['EDUCATION_BACKGROUND', 'INVESTMENT_EXPERIENCE_IN_SECURITIES_TRADING'];
/**
 * Thirty days exactly, whatever the length of the month.
 */
const STANDS_FOR = 30 * DAY;

/**
 * Keeps the times of the customer's other questions. Spreading undefined adds nothing, so a first
 * change needs no case of its own.
 */
export function noteChange(bank: Bank, customerId: string, question: Question) {
  bank.state.investmentAnswersChangedAt[customerId] = {
    ...bank.state.investmentAnswersChangedAt[customerId],
    [question]: bank.clock.now().toISOString(),
  };
}

export function mayChange(bank: Bank, customerId: string, question: Question): boolean {
  // Without a recorded change there is nothing to wait for. Other questions get a time too, but it
  // never holds them back.
  const changedAt = bank.state.investmentAnswersChangedAt[customerId]?.[question];
  if (!changedAt || !SETTLED_QUESTIONS.includes(question)) return true;
  return later(changedAt, STANDS_FOR) <= bank.clock.now().toISOString();
}

/** Gives what differs from the answers before, and refuses what still has to stand. */
export function checkChanges(bank: Bank, id: string, batch: readonly QuestionAnswerInput[]): QuestionAnswerInput[] {
  const before = answersOf(bank, id);
  // A settled answer that is sent again with the same version is no change, so it passes within
  // the thirty days.
  const changed = batch.filter(
    ({ question, answer, version }) => before[question]?.answer !== answer || before[question]?.version !== version,
  );
  // One answer that still has to stand refuses the whole batch.
  if (!changed.every(({ question }) => mayChange(bank, id, question)))
    throw new BankError('ERR_IAMS_149', 'One of these answers may not be changed yet.');
  return changed;
}

export function updateAnswers(bank: Bank, { id }: Customer, batch: readonly QuestionAnswerInput[]) {
  const changed = checkChanges(bank, id, batch);
  saveAnswers(bank, id, batch);
  // Only real changes get a new time; repeating an answer does not start its thirty days again.
  for (const { question } of changed) noteChange(bank, id, question);
  if (changed.length) bank.publish(id, 'InvestmentAccountUpdatedEvent', {});
  return [...listAnswers(bank, id)];
}
