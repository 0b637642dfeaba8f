/*
 * Turns a loan into the texts, figures and press handler that a list item needs, leaving fields
 * undefined where the loan's status has no use for them.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { LoanAccountStatus } from '#/domain/credit/lendingTypes';
import type { LoanAccount } from './LoanAccount';
import { getLoanTypeKey, getPendingDescriptionKey } from './loanTypeKeys';
import { navigateToLoanDetails } from './navigateToLoanDetails';

export function useLoanAccountListItemPresenter(loan: LoanAccount) {
  const t = useTranslation();
  const typeKey = getLoanTypeKey(loan);
  // A named loan uses its name as title and its type as description. Without a name the type moves
  // up to the title, and the pending text describes it.
  const descriptionKey = loan.name ? typeKey : getPendingDescriptionKey(loan);
  // Narrowing by status lets the fields below be read just where they apply.
  const active = loan.loanAccountStatus === LoanAccountStatus.Active ? loan : undefined;
  const closed = loan.loanAccountStatus === LoanAccountStatus.Closed ? loan : undefined;

  return {
    title: loan.name || (typeKey && t(typeKey)),
    description: descriptionKey && t(descriptionKey),
    progress: active && { numberOfInstalmentsCharged: active.numberOfInstalmentsCharged, tenor: active.tenor },
    initialLoanAmount: closed?.amount,
    monthlyRepaymentAmount: active?.monthlyRepaymentAmount,
    currency: loan.currency,
    closedAt: closed?.closedAt,
    handleOnPress: () => navigateToLoanDetails(loan),
  };
}
