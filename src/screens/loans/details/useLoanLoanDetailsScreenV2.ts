import type { LoanStatusV2 } from '#/core/graphql/schema.generated';
import { CLOSED_LOANS_STATUSES_V2 } from '../common/loanStatusGroups';

type Progress = { loanStatusV2?: LoanStatusV2 | null; instalmetnsCharged: number; tenor?: number | null };

export const useLoanLoanDetailsScreenV2 = ({ loanStatusV2, instalmetnsCharged, tenor }: Progress) => ({
  isClosed: CLOSED_LOANS_STATUSES_V2.some((status) => status === loanStatusV2),
  barProgress: tenor ? instalmetnsCharged / tenor : 0,
});
