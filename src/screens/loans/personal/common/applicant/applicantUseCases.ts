/*
 * Gives screens the applicant's data: the application's customer data, occupation, income and
 * identity. Customer data goes through the repository hooks and is mapped to the app's values
 * here, while the other three hooks query directly and pick one part of the answer. Updates are
 * bound to one application id, so callers pass only the changed fields.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useEditOccupationScreenQuery } from '#/domain/customer/profile/edits.generated';
import { useIncomeDetailsQuery, usePersonalLoanApplicantIdentityQuery } from './applicant.generated';
import { mapPersonalLoanApplicationCustomerDataFromGql } from './applicantMappers';
import {
  type ApplicantChanges,
  usePersonalLoanApplicationCustomerDataRepository,
  useUpdatePersonalLoanApplicationCustomerDataRepository,
} from './applicantRepositories';

type OfApplication = { applicationId?: string };

export function usePersonalLoanApplicationCustomerDataUseCase(application: OfApplication) {
  const { personalLoanApplicationData: data, ...status } =
    usePersonalLoanApplicationCustomerDataRepository(application);
  // Mapping happens on every render, so the object is new each time; do not rely on its identity
  // in effect dependencies.
  return { personalLoanApplicationData: mapPersonalLoanApplicationCustomerDataFromGql(data), ...status };
}

export function useUpdatePersonalLoanApplicationCustomerDataUseCase({ applicationId }: OfApplication) {
  const repository = useUpdatePersonalLoanApplicationCustomerDataRepository();
  return {
    isLoading: repository.isLoading,
    updatePersonalLoanApplicationCustomerData(fields: ApplicantChanges) {
      // This method is not async, so the error is thrown at the call itself and not through a
      // returned promise.
      if (!applicationId) throw new Error('There is no application to update.');
      // The id comes after the spread so that nothing in fields can replace it.
      return repository.updatePersonalLoanApplicationCustomerData({ ...fields, id: applicationId });
    },
  };
}

export function useOccupationDataUseCase() {
  // With notifyOnNetworkStatusChange, Apollo also renders again while a refetch is under way.
  const { data, ...status } = useQueryState(
    useEditOccupationScreenQuery({ notifyOnNetworkStatusChange: true }),
    ({ customer }) => customer.occupation,
  );
  return { occupationData: data, ...status };
}

export function useIncomeDetailsUseCase() {
  // The job may have been changed a few steps earlier.
  const query = useIncomeDetailsQuery({ fetchPolicy: 'network-only' });
  const { data, ...status } = useQueryState(query, (answer) => answer.incomeDetails);
  return { incomeDetails: data, ...status };
}

export const useApplicantIdentity = () =>
  useQueryState(usePersonalLoanApplicantIdentityQuery(), ({ customer }) => customer);
