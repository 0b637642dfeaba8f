/*
 * Passes calculator requests straight to the repositories, adding no logic; the range hook only
 * wraps its loan type in an object.
 */
import type { PersonalLoanType } from '../personalLoanEnums';
import {
  type PricingRequest,
  usePersonalLoanConfigurationRepository,
  usePersonalLoanPricingRepository,
} from './calculatorRepositories';

export const usePersonalLoanCalculatorInputRangeUseCase = (loanType: PersonalLoanType) =>
  usePersonalLoanConfigurationRepository({ loanType });

export const usePersonalLoanPricingUseCase = (request: PricingRequest) => usePersonalLoanPricingRepository(request);
