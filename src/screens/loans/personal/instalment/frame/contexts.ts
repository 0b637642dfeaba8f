/*
 * Contexts through which the steps of the application share their answers and reach the menu; the
 * stack supplies the real values.
 */
import { createContext } from 'react';
import type { PersonalLoanApplicationPurpose } from '#/core/graphql/schema.generated';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import type { LoanPricingFragment } from '../../common/accounts/accounts.generated';
import type { Debts } from '../../common/DebtForm';

type ApplicationData = {
  amount?: number;
  /**
   * Amount and pricing can be cleared again with undefined, while a tenor or purpose can only be
   * replaced.
   */
  setAmount(amount: number | undefined): void;
  tenor?: number;
  setTenor(tenor: number): void;
  pricingData?: LoanPricingFragment;
  setPricingData(pricing: LoanPricingFragment | undefined): void;
  loanPurpose?: PersonalLoanApplicationPurpose;
  setLoanPurpose(purpose: PersonalLoanApplicationPurpose): void;
  debtForm: Debts;
  setDebtForm(debts: Debts): void;
};

/**
 * Compared by reference: another object with the same three zeros counts as an answer.
 */
export const NO_DEBTS: Debts = { monthlySecuredDebt: 0, totalUnsecuredDebt: 0, monthlyUnsecuredDebt: 0 };

const ignore = () => {};

/**
 * Without a provider, reads find no answers and writes do nothing.
 */
export const PersonalInstalmentLoanApplicationDataContext = createContext<ApplicationData>({
  setAmount: ignore,
  setTenor: ignore,
  setPricingData: ignore,
  setLoanPurpose: ignore,
  debtForm: NO_DEBTS,
  setDebtForm: ignore,
});

export const PersonalInstalmentLoanApplicationStepContext = createContext<{ moreMenuModalManager?: Visibility }>({});
