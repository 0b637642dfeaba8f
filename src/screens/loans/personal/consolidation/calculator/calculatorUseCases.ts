import {
  type PricingRequest,
  usePersonalLoanConfigurationRepository,
  usePersonalLoanPricingRepository,
} from '../../common/calculator/calculatorRepositories';
import { PersonalLoanType } from '../../common/personalLoanEnums';

const loanType = PersonalLoanType.BALANCE_CONSOLIDATION;

export const useBalconLoanCalculatorInputRangeUseCase = () => usePersonalLoanConfigurationRepository({ loanType });

export const useBalconLoanPricingUseCase = (request: Omit<PricingRequest, 'loanType'>) =>
  usePersonalLoanPricingRepository({ ...request, loanType });
