/*
 * Binds the general hooks for reading and updating applicant data to the consolidation application
 * in progress. The application's id comes from `BalconApplicationDataContext`, so both hooks work
 * only below its provider, and the steps need not pass the id around.
 */
import { use } from 'react';
import {
  usePersonalLoanApplicationCustomerDataUseCase,
  useUpdatePersonalLoanApplicationCustomerDataUseCase,
} from '../../common/applicant/applicantUseCases';
import { BalconApplicationDataContext } from '../frame/balconContexts';

export function useBalconApplicationCustomerDataUseCase() {
  const { applicationId } = use(BalconApplicationDataContext);
  const { personalLoanApplicationData, ...status } = usePersonalLoanApplicationCustomerDataUseCase({ applicationId });
  // The loading state is passed on as it is, for a step to hand to `BalconStepLoader`.
  return { balconApplicationData: personalLoanApplicationData, ...status };
}

export function useUpdateBalconApplicationCustomerDataUseCase() {
  const { applicationId } = use(BalconApplicationDataContext);
  const { isLoading, updatePersonalLoanApplicationCustomerData } = useUpdatePersonalLoanApplicationCustomerDataUseCase({
    applicationId,
  });
  return { isLoading, updateBalconApplicationCustomerData: updatePersonalLoanApplicationCustomerData };
}
