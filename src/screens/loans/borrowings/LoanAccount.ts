/*
 * Defines the one shape in which loans on the card and personal loans are listed, and the query
 * variables that fetch each status group. The same status lists are read again when records are
 * mapped, so moving a status to another group here changes both what is fetched and where it is
 * shown. Loans whose closure is still pending count as closed.
 */
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { LoanStatusV2, PersonalLoanStatus } from '#/core/graphql/schema.generated';
import type { ActivityCategory } from '#/domain/activities/records/activityCategories';
import type { LoanAccountStatus, LoanProductType } from '#/domain/credit/lendingTypes';
import { ACTIVE_LOANS_STATUSES_V2, PENDING_LOANS_STATUSES_V2 } from '../common/loanStatusGroups';

export type LoanAccountBase = {
  /** Of the application, for a pending personal loan. */
  loanId: string;
  name?: string;
  amount: number;
  /**
   * Undefined when the product is not known, so readers need a fallback for it.
   */
  productType: LoanProductType | undefined;
  createdAt: Date;
  merchantLogo?: string;
  transactionCategory?: ActivityCategory;
  currency: CurrencyCode;
};

/** A loan of any product, as the lists show it. */
export type LoanAccount = LoanAccountBase &
  (
    | {
        /**
         * The status tells the members of the union apart: instalment figures exist only after a
         * check for Active, closedAt only after one for Closed.
         */
        loanAccountStatus: 'Active';
        monthlyRepaymentAmount: number;
        tenor: number;
        numberOfInstalmentsCharged: number;
        isOverdue: boolean;
      }
    | { loanAccountStatus: 'Pending'; isDraft?: boolean }
    | { loanAccountStatus: 'Closed'; closedAt: Date }
  );

type GroupQuery = {
  loanOnCard: { loanStatusesV2: LoanStatusV2[]; isCallingToTm: boolean; pageSize: number };
  /**
   * Left out for Pending, which is why readers of the table use optional chaining.
   */
  personalLoan?: { status: PersonalLoanStatus[] };
};

/**
 * Shared by the three groups. It applies to loans on the card only.
 */
const pageSize = 100;

/** The variables of `AggregatedCustomerLoans`. Pending personal loans come from the applications. */
export const aggregatedCustomerLoanQueryMappings: Record<LoanAccountStatus, GroupQuery> = {
  Active: {
    loanOnCard: { loanStatusesV2: ACTIVE_LOANS_STATUSES_V2, isCallingToTm: true, pageSize },
    personalLoan: { status: [PersonalLoanStatus.Active] },
  },
  Pending: { loanOnCard: { loanStatusesV2: PENDING_LOANS_STATUSES_V2, isCallingToTm: false, pageSize } },
  Closed: {
    loanOnCard: { loanStatusesV2: [LoanStatusV2.PendingClosure, LoanStatusV2.Closed], isCallingToTm: false, pageSize },
    personalLoan: { status: [PersonalLoanStatus.PendingClosure, PersonalLoanStatus.Closed] },
  },
};
