/*
 * Gives three cast customers their investment answers, through the same saveAnswers that checks
 * real ones. An entry that its question's version does not accept therefore stops the seeding with
 * an error.
 */
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import type { QuestionAnswerInput } from '../../frame/schema.generated.ts';
import { saveAnswers } from './answers.ts';

const given = (question: QuestionAnswerInput['question'], answer: string, version = 1) => ({
  question,
  answer,
  version,
});

/**
 * The answers that the three have in common. Frankie has no more than these.
 */
const INVESTOR = [
  given('EDUCATION_BACKGROUND', 'SECONDARY_OR_ABOVE'),
  given('INVESTMENT_EXPERIENCE_IN_SECURITIES_TRADING', 'MORE_THAN_1_YEAR'),
  given('INVESTMENT_OBJECTIVE', 'GROW_MY_CAPITAL'),
  given('LIQUIDITY', 'YES'),
  given('SFC_REGISTERED_EMPLOYER_OR_LICENSED_INSTITUTION', 'NO'),
];

export function seed(bank: Bank): void {
  // Must come first, since saveAnswers looks up the customer's earlier answers in this record.
  bank.state.investmentAnswers = {};
  saveAnswers(bank, CAST.frankie.id, INVESTOR);
  saveAnswers(bank, CAST.ada.id, [
    ...INVESTOR,
    // This question has been put in more detail since.
    given('INVESTMENT_HORIZON', 'MEDIUM', 1),
    given('MF_KNOWLEDGE_AND_EXPERIENCE', 'EXPERIENCE'),
    given('MAXIMUM_LOSS_PER_YEAR', '0.2', 2),
    given('TOTAL_NET_ASSETS', '400000'),
    given('TOTAL_NET_WORTH', '3900000'),
    given('INVESTMENT_PERCENTAGE_IN_DIGITAL_ASSETS', '2'),
  ]);
  // Carmen answers version 2 of the horizon question, whose choices differ: OVER_5_YEARS would be
  // refused under version 1.
  saveAnswers(bank, CAST.carmen.id, [
    ...INVESTOR,
    given('INVESTMENT_HORIZON', 'OVER_5_YEARS', 2),
    given('MF_KNOWLEDGE_AND_EXPERIENCE', 'EXPERIENCE'),
    given('MAXIMUM_LOSS_PER_YEAR', '0.3', 2),
    given('TOTAL_NET_ASSETS', '500000'),
    given('TOTAL_NET_WORTH', '6000000'),
    given('INVESTMENT_PERCENTAGE_IN_DIGITAL_ASSETS', '4'),
  ]);
}
