/*
 * Turns a customer's profile answers into the flags that permissions.ts weighs, read afresh at
 * each call, so a changed answer counts at once.
 */
import type { Bank } from '../../frame/bank.ts';
import type { InvestmentProductEligibilityState } from '../../frame/schema.generated.ts';
import { type Answers, answersOf } from '../profile/answers.ts';
import { activeInvestmentAccountOf } from '../signUp/investmentAccounts.ts';

/** What the customer's own answers allow. */
export interface Suitability {
  hasBasicEducationOnly: boolean;
  /** The customer wants to preserve their capital without any loss, which no product can promise. */
  refusesAnyLoss: boolean;
  /**
   * True only for a plain `YES`; a missing answer counts as not enough.
   */
  hasSufficientLiquidity: boolean;
  singleFunds: InvestmentProductEligibilityState;
}

function singleFundsFor({ INVESTMENT_OBJECTIVE, LIQUIDITY, MF_KNOWLEDGE_AND_EXPERIENCE }: Answers) {
  // Checked before completeness: one unsuitable answer makes the customer `INELIGIBLE` even while
  // the others are missing. With `LIQUIDITY` unanswered and nothing unsuitable, the result is
  // `UPGRADE_NEEDED`.
  const isUnsuitable =
    INVESTMENT_OBJECTIVE?.answer === 'PRESERVE_CAPITAL_WITH_NO_LOSS' ||
    LIQUIDITY?.answer === 'NO' ||
    MF_KNOWLEDGE_AND_EXPERIENCE?.answer === 'NONE';
  if (isUnsuitable) return 'INELIGIBLE';
  return INVESTMENT_OBJECTIVE && LIQUIDITY && MF_KNOWLEDGE_AND_EXPERIENCE ? 'ELIGIBLE' : 'UPGRADE_NEEDED';
}

/** Nothing without an active investment account. */
export function suitabilityOf(bank: Bank, customerId: string): Suitability | undefined {
  // `blocksOf` turns undefined into `NO_ACTIVE_PERMISSION` for every permission, selling included.
  if (!activeInvestmentAccountOf(bank, customerId)) return undefined;
  const answers = answersOf(bank, customerId);
  return {
    hasBasicEducationOnly: answers.EDUCATION_BACKGROUND?.answer === 'PRIMARY_OR_BELOW',
    refusesAnyLoss: answers.INVESTMENT_OBJECTIVE?.answer === 'PRESERVE_CAPITAL_WITH_NO_LOSS',
    hasSufficientLiquidity: answers.LIQUIDITY?.answer === 'YES',
    singleFunds: singleFundsFor(answers),
  };
}
