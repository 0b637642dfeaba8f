/*
 * Gives an application a place for the answers that are not kept on the customer, and creates it
 * the first time a question needs it.
 */
import type { Context } from '../../frame/domain.ts';
import type {
  AccountPurposeInput,
  AnticipatedLevelOfTransactionInput,
  SourceOfFund,
  SourceOfIncome,
  SourceOfIncomeDetailsInput,
} from '../../frame/schema.generated.ts';
import { openApplication } from '../applications.ts';

export interface Answers {
  isMailingSameAsResidential?: boolean;
  accountPurpose?: AccountPurposeInput;
  anticipatedLevelOfTransaction?: AnticipatedLevelOfTransactionInput;
  sourcesOfFund?: SourceOfFund[];
  sourcesOfIncome?: SourceOfIncome[];
  incomeDetails?: SourceOfIncomeDetailsInput;
}

declare module '../applications.ts' {
  interface Application {
    answers?: Answers;
  }
}

export function openAnswers(context: Context) {
  const { customer, application } = openApplication(context);
  // Created in place, so whatever a caller writes into the returned object lands on the
  // application itself and needs no saving step.
  application.answers ??= {};
  return { customer, application, answers: application.answers };
}
