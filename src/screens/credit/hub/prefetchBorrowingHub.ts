import { apolloClient } from '#/core/graphql/apolloClient';
import { GetCustomerLoanEligibilityCheckDocument } from '#/screens/loans/common/application/application.generated';
import { CASH_AND_TOP_UP } from '#/screens/loans/common/application/eligibilityCodes';
import { PersonalLoanEligibilityCheckDocument } from '#/screens/loans/personal/common/personalLoans.generated';
import { CheckSplitStatementEligibilityDocument } from '#/screens/loans/splitStatement/splitStatement.generated';
import { CreditAccountDocument, GetCreditAccountMetadataDocument } from '#/store/credit/credit.generated';
import { GetLocIsWhitelistedCustomerDocument } from '../account/borrowing.generated';
import { GetCustomerLoansListDocument } from '../borrowings/loanLists.generated';
import { OpenPersonalLoanApplicationsDocument } from '../borrowings/openApplications.generated';
import { VERIFYING_CASH_LOAN } from './usePendingLoan';

/** The screen asks again for whatever fails here. */
export function prefetchBorrowingHub() {
  void Promise.allSettled([
    apolloClient.query({ query: CreditAccountDocument }),
    apolloClient.query({ query: GetCreditAccountMetadataDocument }),
    apolloClient.query({ query: PersonalLoanEligibilityCheckDocument }),
    apolloClient.query({ query: OpenPersonalLoanApplicationsDocument }),
    apolloClient.query({ query: GetCustomerLoansListDocument, variables: VERIFYING_CASH_LOAN }),
    apolloClient.query({ query: GetLocIsWhitelistedCustomerDocument }),
    apolloClient.query({ query: CheckSplitStatementEligibilityDocument }),
    apolloClient.query({ query: GetCustomerLoanEligibilityCheckDocument, variables: CASH_AND_TOP_UP }),
  ]);
}
