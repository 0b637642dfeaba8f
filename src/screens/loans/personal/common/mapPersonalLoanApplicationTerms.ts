/*
 * Renames an application's terms to the app's names and converts their loan type and status to the
 * app's enums.
 */
import { mapStringToEnum } from '#/components/strings/mapStringToEnum';
import { PersonalLoanApplicationStatus } from './personalLoanEnums';
import type { PersonalLoanApplicationTermsFragment } from './personalLoans.generated';
import { mapPersonalLoanTypeFromGQL } from './personalLoanTypeMappers';

/**
 * The amount and tenor come from the initial terms; loanProductType is undefined for an unmatched
 * type.
 */
export const mapPersonalLoanApplicationTerms = (terms: PersonalLoanApplicationTermsFragment) => ({
  applicationId: terms.applicationId,
  loanProductType: mapPersonalLoanTypeFromGQL(terms.loanType),
  status: mapStringToEnum(terms.status, PersonalLoanApplicationStatus),
  loanAmount: terms.initialPrincipalAmount,
  tenor: terms.initialTenor,
});
