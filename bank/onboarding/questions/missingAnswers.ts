/*
 * Works out which questions still block a submission by testing the stored data afresh on each
 * call, so a changed home or occupation can reopen a question that was answered before.
 */
import type { Customer } from '../../customer/customer.ts';
import { undeclaredResidencies } from '../../customer/taxRules.ts';
import type { Bank } from '../../frame/bank.ts';
import { findApplication } from '../applications.ts';
import type { Answers } from './answers.ts';
import { DETAILS_OF, isAskedForIncome } from './sourcesOfIncome.ts';

/**
 * Without stored sources the whole chain yields undefined and counts as unanswered. A source with
 * no entry in DETAILS_OF, such as PENSION, adds nothing to check.
 */
const describesIncome = ({ sourcesOfIncome, incomeDetails }: Answers) =>
  sourcesOfIncome?.flatMap((source) => DETAILS_OF[source] ?? []).every((name) => incomeDetails?.[name]);

/** The names of the questions that stand between an application and its submission. */
export function missingAnswers(bank: Bank, customer: Customer): string[] {
  const { answers = {}, travelRecord } = findApplication(bank, customer) ?? {};
  // Each value is tested for truthiness alone, and its key is the name reported. A place of birth
  // matters from the second tax residency on.
  const isAnswered = {
    residentialAddress: customer.residentialAddress,
    mailingAddress: customer.mailingAddress,
    nationalities: customer.countryOfBirth && customer.nationalities.length > 0,
    taxInfo: customer.taxInfo.length > 0 && undeclaredResidencies(customer).length === 0,
    placeOfBirth: customer.taxInfo.length < 2 || customer.placeOfBirth,
    occupation: customer.occupation,
    sourcesOfIncome: !isAskedForIncome(bank, customer) || describesIncome(answers),
    sourcesOfFund: answers.sourcesOfFund,
    accountPurpose: answers.accountPurpose,
    anticipatedLevelOfTransaction: answers.anticipatedLevelOfTransaction,
    travelRecord: customer.idType !== 'CNID' || travelRecord?.sotrCustomerDocumentId,
  };
  return Object.entries(isAnswered).flatMap(([name, answer]) => (answer ? [] : name));
}
