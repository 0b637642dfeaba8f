/*
 * Builds the fixed query inputs for counting loans and for finding one in verification.
 */
import { LoanDetailsResponseTypeEnum, LoanStatusV2 } from '#/core/graphql/schema.generated';
import { MINIMAL_PAGE_SIZE_TO_GET_NUMBER_OF_ACTIVE_LOANS } from '../lendingConstants';

export const LIST_CUSTOMER_LOAN_TYPES_V2 = Object.values(LoanDetailsResponseTypeEnum);

/**
 * Only the total is read from the answer, so the page can stay minimal.
 */
export const COUNT_OF_LOANS = {
  input: { loanTypes: LIST_CUSTOMER_LOAN_TYPES_V2, pageSize: MINIMAL_PAGE_SIZE_TO_GET_NUMBER_OF_ACTIVE_LOANS },
};

/** The latest that waits for documents or their review. */
export const VERIFYING_LOAN = { input: { pageSize: 1, loanStatusesV2: [LoanStatusV2.Verify] } };
