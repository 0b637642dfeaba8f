import '#/core/errors/codes/texts';
import './texts';
import { useState } from 'react';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { GqlErrorCodes, LoanAutopayMethodType } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import type { TextKey } from '#/core/texts/defineTexts';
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
  const [failure, setFailure] = useState<TextKey>();

  async function registerAutopayMethod() {
    setFailure(undefined);
    const input = { beneficiaryAccountId, type: LoanAutopayMethodType.Casa };
    try {
      const { data } = await register({ variables: { input } });
      if (!data) throw new AppError(FrontendErrorCodes.MissingRequiredData);
    } catch (error) {
      // The last of the loan may have been repaid meanwhile.
      const hasEnded = ErrorService.getErrorCode(error) === GqlErrorCodes.Forbidden;
      return setFailure(hasEnded ? 'errors.FORBIDDEN.title' : 'personalLoan.autopay.edit.failed');
    }
    onCompleted();
    invalidateCacheAndRefetchQueries(['getLoanAutopayProfileByAccount']);
  }

  return { isInProgress: loading, failure, registerAutopayMethod };
}
