/*
 * Reads and updates the customer data of a loan application through the generated GraphQL hooks.
 * Reading leaves the answer in the server's form. Updating takes the app's marital status and
 * translates it just before the mutation is sent.
 */
import type { UpdatePersonalLoanApplicationCustomerDataInput } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { MaritalStatus } from '../personalLoanEnums';
import {
  usePersonalLoanApplicationCustomerDataQuery,
  useUpdatePersonalLoanApplicationCustomerDataMutation,
} from './applicant.generated';
import { mapMaritalStatusToGql } from './applicantMappers';

/**
 * Leaves out id, which is supplied separately, and swaps the server's marital status for the app's
 * own.
 */
export type ApplicantChanges = Omit<UpdatePersonalLoanApplicationCustomerDataInput, 'id' | 'maritalStatus'> & {
  maritalStatus?: MaritalStatus;
};

export function usePersonalLoanApplicationCustomerDataRepository({ applicationId = '' }: { applicationId?: string }) {
  const { data, ...status } = useQueryState(
    usePersonalLoanApplicationCustomerDataQuery({ variables: { personalLoanApplicationId: applicationId } }),
    (answer) => answer.personalLoanApplicationCustomerData,
  );
  return { personalLoanApplicationData: data, ...status };
}

export function useUpdatePersonalLoanApplicationCustomerDataRepository() {
  const [update, { loading }] = useUpdatePersonalLoanApplicationCustomerDataMutation();

  async function updatePersonalLoanApplicationCustomerData({
    maritalStatus,
    ...fields
  }: ApplicantChanges & { id: string }) {
    // Without a marital status the key is left out of the input altogether, instead of being sent
    // as null.
    const input = maritalStatus ? { ...fields, maritalStatus: mapMaritalStatusToGql(maritalStatus) } : fields;
    const { data, error } = await update({ variables: { input } });
    // An answer without data counts as a failure too, so a caller that awaits this gets either
    // data or a rejection.
    if (error || !data) throw new Error();
    return data;
  }

  return { isLoading: loading, updatePersonalLoanApplicationCustomerData };
}
