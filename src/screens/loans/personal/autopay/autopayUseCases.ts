import { useState } from 'react';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { LoanAutopayMethodType } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useGetBanksQuery } from '../common/banks.generated';
import { usePersonalLoanAutopayProfileByAccountQuery, useRegisterLoanAutopayMethodMutation } from './autopay.generated';
import { mapPersonalLoanAutopayProfileFromGQL } from './autopayMappers';

type OfLoan = { beneficiaryAccountId: string };

export function usePersonalLoanAutopayProfileByAccountUseCase({
  beneficiaryAccountId,
  isEnabled = true,
}: OfLoan & { isEnabled?: boolean }) {
  const profile = useQueryState(
    usePersonalLoanAutopayProfileByAccountQuery({ variables: { input: { beneficiaryAccountId } }, skip: !isEnabled }),
    (data) => data.getLoanAutopayProfileByAccount,
  );
  const banks = useQueryState(useGetBanksQuery(), (data) => data.getBanks);
  return {
    data: profile.data && mapPersonalLoanAutopayProfileFromGQL(profile.data, banks.data ?? []),
    ...combineQueries(profile, banks),
  };
}

export function useRegisterPersonalLoanAutopayMethodUseCase({
  beneficiaryAccountId,
  onCompleted,
}: OfLoan & { onCompleted: () => void }) {
  const [register, { loading }] = useRegisterLoanAutopayMethodMutation();
  const [hasError, setHasError] = useState(false);

  async function registerAutopayMethod() {
    setHasError(false);
    const input = { beneficiaryAccountId, type: LoanAutopayMethodType.Casa };
    const answer = await register({ variables: { input } }).catch(() => undefined);
    if (!answer?.data) return setHasError(true);
    onCompleted();
    invalidateCacheAndRefetchQueries(['getLoanAutopayProfileByAccount']);
  }

  return { isInProgress: loading, hasError, registerAutopayMethod };
}
