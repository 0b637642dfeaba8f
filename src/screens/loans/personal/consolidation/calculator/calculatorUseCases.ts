/*
 * Binds the shared range and pricing hooks to the balance consolidation loan type, so that callers
 * in this flow never pass it.
 */
import type { PricingRequest } from '../../common/calculator/calculatorRepositories';
import {
  usePersonalLoanCalculatorInputRangeUseCase,
  usePersonalLoanPricingUseCase,
} from '../../common/calculator/calculatorUseCases';
import { PersonalLoanType } from '../../common/personalLoanEnums';

const loanType = PersonalLoanType.BALANCE_CONSOLIDATION;

export const useBalconLoanCalculatorInputRangeUseCase = () => usePersonalLoanCalculatorInputRangeUseCase(loanType);

/**
 * The type leaves loanType out of the request, and it is spread in last, so it holds even if an
 * object carries another one.
 */
export const useBalconLoanPricingUseCase = (request: Omit<PricingRequest, 'loanType'>) =>
  usePersonalLoanPricingUseCase({ ...request, loanType });
