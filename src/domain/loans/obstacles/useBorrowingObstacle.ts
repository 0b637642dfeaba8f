import './texts';
import { BorrowingObstacle } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';

/** What the customer can settle comes last: it helps only where nothing else stands in the way. */
const WORDS = [
  [BorrowingObstacle.HasCreditAccount, 'hasCredit'],
  [BorrowingObstacle.NoCreditAccount, 'noCredit'],
  [BorrowingObstacle.CreditRisk, 'declined'],
  [BorrowingObstacle.RecentlyDeclined, 'recentlyDeclined'],
  [BorrowingObstacle.DebtRelief, 'relief'],
  [BorrowingObstacle.ApplicationInProgress, 'applied'],
  [BorrowingObstacle.PendingCashLoanUnderReview, 'applied'],
  [BorrowingObstacle.Overdue, 'overdue'],
  [BorrowingObstacle.LoanOverdue, 'loanOverdue'],
  [BorrowingObstacle.CreditAccountBlocked, 'blocked'],
  [BorrowingObstacle.HomeNotPermanent, 'home'],
  [BorrowingObstacle.TooManyLoans, 'tooMany'],
  [BorrowingObstacle.NoLoanToTopUp, 'noLoan'],
] as const;

/** The reasons that come with a refusal. */
export const reasonsOf = (additionalData: { reasons?: unknown } | undefined): readonly string[] =>
  Array.isArray(additionalData?.reasons) ? additionalData.reasons.map(String) : [];

const wordsFor = (reasons: readonly string[]) => WORDS.find(([reason]) => reasons.includes(reason))?.[1] ?? 'declined';

/** Why the bank lends nothing now, for an alert. */
export const describeObstacle = (t: TranslationFunction, reasons: readonly string[]) => ({
  title: t(`lending.obstacle.${wordsFor(reasons)}.title`),
  description: t(`lending.obstacle.${wordsFor(reasons)}.description`),
});

/** The same for a page, with the way out where there is one. */
export function useBorrowingObstacle(reasons: readonly string[]) {
  const t = useTranslation();
  // Back leads from there to the page on which the customer began, and not to this refusal.
  const waysOut: Partial<Record<ReturnType<typeof wordsFor>, ButtonRecord>> = {
    overdue: {
      label: t('lending.obstacle.overdue.repay'),
      onPress: () => NavigationService.replace(Routes.CreditRepaymentHome),
    },
    loanOverdue: {
      label: t('lending.obstacle.loanOverdue.seeLoans'),
      onPress: () => NavigationService.replace(Routes.LoanOnCardListV2),
    },
  };
  return { ...describeObstacle(t, reasons), wayOut: waysOut[wordsFor(reasons)] };
}
