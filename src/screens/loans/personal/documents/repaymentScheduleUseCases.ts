/*
 * Fetches the PDF of a repayment schedule, for a loan that exists or for a simulated one. Both
 * hooks run a generated query, let useQueryState pick the one field they need from the answer, and
 * map it to the same shape. Loading state, error and refetch pass through untouched, so a screen
 * can treat both results alike.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ParamsOf } from '#/core/navigation/routes';
import { mapPersonalLoanTypeToGQL } from '../common/personalLoanTypeMappers';
import {
  type PersonalLoanRepaymentScheduleDocumentFragment as ServerDocument,
  usePersonalLoanAccountRepaymentScheduleDocumentQuery,
  usePersonalLoanSimulatedRepaymentScheduleDocumentQuery,
} from './schedule.generated';

/**
 * Names the fields one by one, so anything else on the server's object stays out of the result. A
 * new field must be added to the parameter and to the returned object.
 */
const mapPersonalLoanRepaymentScheduleDocumentFromGQL = ({
  documentPdfData,
  generationTimestamp,
  shareFileName,
}: ServerDocument) => ({ documentPdfData, generationTimestamp, shareFileName });

export function usePersonalLoanAccountRepaymentScheduleDocumentUseCase({ loanId }: { loanId: string }) {
  const query = usePersonalLoanAccountRepaymentScheduleDocumentQuery({ variables: { loanId } });
  const { data, ...status } = useQueryState(query, (answer) => answer.personalLoanAccountRepaymentScheduleDocument);
  // Without data the mapper isn't called, because it would fail on taking a missing object apart.
  // The rest of the query's state is still returned, so the screen can tell waiting from failure.
  return { repaymentSchedule: data && mapPersonalLoanRepaymentScheduleDocumentFromGQL(data), ...status };
}

/** The fields are named, since a route's parameters may also say how it slides in. */
export function usePersonalLoanSimulatedRepaymentScheduleDocumentUseCase({
  loanType,
  amount,
  tenor,
}: ParamsOf<'PersonalLoanSimulatedRepaymentScheduleScreen'>) {
  // The app's own loan type is turned into the server's here, so callers never handle the
  // generated one. The amount and the term go out as they came.
  const input = { loanType: mapPersonalLoanTypeToGQL(loanType), amount, tenor };
  const query = usePersonalLoanSimulatedRepaymentScheduleDocumentQuery({ variables: { input } });
  const { data, ...status } = useQueryState(query, (answer) => answer.personalLoanSimulatedRepaymentScheduleDocument);
  return { repaymentSchedule: data && mapPersonalLoanRepaymentScheduleDocumentFromGQL(data), ...status };
}
