import { useQueryState } from '#/core/graphql/useQueryState';
import { mapPersonalLoanApplicationTerms } from '../common/mapPersonalLoanApplicationTerms';
import { mapPersonalLoanOffer } from '../offer/offerMappers';
import {
  type PersonalLoanApplicationDetailsQuery,
  usePersonalLoanApplicationDetailsQuery,
} from './application.generated';

type Details = PersonalLoanApplicationDetailsQuery['personalLoanApplicationDetails'];

const mapPersonalLoanApplicationDetails = (details: Details | undefined) =>
  details && {
    ...details,
    terms: mapPersonalLoanApplicationTerms(details.terms),
    balanceConsolidation: {
      askForAcceptingOffer: details.balanceConsolidation?.askForAcceptingOffer ?? undefined,
      approvedOffer: mapPersonalLoanOffer(details.balanceConsolidation?.approvedOffer),
    },
  };

/** Read afresh: what was cached before the approval holds no offer. */
export const usePersonalLoanApplicationDetailsRepository = (variables: { applicationId: string }) =>
  useQueryState(
    usePersonalLoanApplicationDetailsQuery({ variables, fetchPolicy: 'network-only' }),
    (data) => data.personalLoanApplicationDetails,
  );

export function usePersonalLoanApplicationDetailsUseCase(application: { applicationId: string }) {
  const { data, ...status } = usePersonalLoanApplicationDetailsRepository(application);
  return { data: mapPersonalLoanApplicationDetails(data), ...status };
}
