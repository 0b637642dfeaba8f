/*
 * Asks whether the customer may take either of two personal loans, a balance consolidation or an
 * instalment loan, and returns an answer for each along with the state of the query. The query is
 * skipped while the `lending_personal_loan` flag is off.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useQueryState } from '#/core/graphql/useQueryState';
import {
  type PersonalLoanEligibilityFragment,
  usePersonalLoanEligibilityCheckQuery,
} from '../personal/common/personalLoans.generated';

type Eligibility = Pick<PersonalLoanEligibilityFragment, 'isEnabled' | 'isEligible' | 'rejectionCodes'>;

const CLOSED: Eligibility = { isEnabled: false, isEligible: false, rejectionCodes: [] };

/** Both loans count as closed until the bank has said otherwise. */
export function usePersonalLoanEligibilityUseCase() {
  const skip = !useIsCustomerFeatureFlagEnabled('lending_personal_loan');
  const query = usePersonalLoanEligibilityCheckQuery({ skip });
  const { data, ...status } = useQueryState(query, (answer) => answer.personalLoanEligibilityCheck);
  // Both entries are there even without data, so callers can read them during loading or after an
  // error without a null check.
  const eligibility: Record<'balanceConsolidation' | 'instalmentLoan', Eligibility> = data ?? {
    balanceConsolidation: CLOSED,
    instalmentLoan: CLOSED,
  };
  return { eligibility, ...status };
}
