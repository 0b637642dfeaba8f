/*
 * Converts loans on the card, personal loan accounts and personal loan applications into the one
 * shape the lists show. For the first two, the record's status is looked up in the same table that
 * supplies the query variables, and inGroup then builds the fields of that group. Applications
 * skip the lookup and are always pending.
 */
import {
  CurrencyCode,
  type LoanDetailsResponseTypeEnum,
  PersonalLoanApplicationStatus,
  type PersonalLoanType,
} from '#/core/graphql/schema.generated';
import { convertStringToActivityCategory } from '#/domain/activities/records/activityCategories';
import { LoanAccountStatus, LoanProductType } from '#/domain/credit/lendingTypes';
import { aggregatedCustomerLoanQueryMappings as groups, type LoanAccount, type LoanAccountBase } from './LoanAccount';
import type { LoanOnCardAccountFragment, PersonalLoanAccountFragment } from './loanAccounts.generated';

/**
 * A Record over the enum, so a new loan type fails to compile until it has an entry. A value the
 * schema does not know gives undefined at run time, which the result type allows for.
 */
const ON_CARD_PRODUCTS: Record<LoanDetailsResponseTypeEnum, LoanProductType | undefined> = {
  CASH: LoanProductType.LoanOnCardCashLoan,
  BALANCE_TRANSFER: LoanProductType.LoanOnCardBalanceTransfer,
  SPLIT_PURCHASE: LoanProductType.LoanOnCardSplitPurchase,
  SPLIT_STATEMENT: LoanProductType.LoanOnCardSplitStatement,
  MERCHANT_INSTALMENT: LoanProductType.LoanOnCardMerchantInstalment,
  DEBT_RELIEF_PLAN: LoanProductType.LoanOnCardDebtReliefPlan,
};

const PERSONAL_PRODUCTS: Record<PersonalLoanType, LoanProductType | undefined> = {
  BALANCE_CONSOLIDATION: LoanProductType.PersonalLoanBalanceConsolidation,
  INSTALMENT_LOAN: LoanProductType.PersonalLoanInstalmentLoan,
  DEBT_RELIEF_PLAN: LoanProductType.PersonalLoanDebtReliefPlan,
};

export const mapLoanProductTypeFromLoanOnCard = (type: LoanDetailsResponseTypeEnum) => ON_CARD_PRODUCTS[type];

export const mapLoanProductTypeFromPersonalLoan = (type: PersonalLoanType) => PERSONAL_PRODUCTS[type];

/**
 * A missing date becomes the present moment, so the result is always a Date, but it then differs
 * from one mapping to the next.
 */
const dateOrNow = (instant: string | null | undefined) => (instant ? new Date(instant) : new Date());

/**
 * The order in which groups are searched. The first whose list contains the status wins.
 */
const GROUPS = Object.values(LoanAccountStatus);

/**
 * The figures inGroup needs, under one set of names for both kinds of record.
 */
type Progress = {
  monthlyRepaymentAmount: number;
  tenor: number;
  charged?: number | null;
  closedAt: string | null;
  /** Never of a loan on the credit line, which pays for it. */
  overdueAmount?: number;
};

/**
 * Adds to the base what its group requires. A missing instalment count becomes 0, and a loan is
 * overdue when the overdue amount is above zero: 700 gives true, while 0 or no amount gives false.
 * No group means null, and the lists leave the loan out.
 */
function inGroup(
  base: LoanAccountBase,
  group: LoanAccountStatus | undefined,
  { monthlyRepaymentAmount, tenor, charged, closedAt, overdueAmount = 0 }: Progress,
): LoanAccount | null {
  switch (group) {
    case LoanAccountStatus.Active:
      return {
        ...base,
        loanAccountStatus: group,
        monthlyRepaymentAmount,
        tenor,
        numberOfInstalmentsCharged: charged ?? 0,
        isOverdue: overdueAmount > 0,
      };
    case LoanAccountStatus.Pending:
      return { ...base, loanAccountStatus: group };
    case LoanAccountStatus.Closed:
      return { ...base, loanAccountStatus: group, closedAt: dateOrNow(closedAt) };
    default:
      return null;
  }
}

/**
 * The principal may be missing and counts as 0 then. A null logo becomes undefined to fit the
 * optional field.
 */
function mapLoanAccountFromLocLoanDetailsResponse(loan: LoanOnCardAccountFragment) {
  const base = {
    loanId: loan.id,
    name: loan.name,
    amount: loan.principalAmount ?? 0,
    productType: mapLoanProductTypeFromLoanOnCard(loan.type),
    createdAt: dateOrNow(loan.creationDate),
    merchantLogo: loan.merchantLogo ?? undefined,
    transactionCategory: convertStringToActivityCategory(loan.transactionCategory),
    currency: loan.currency,
  };
  // Undefined when no group has the status, as for a rejected loan.
  const group = GROUPS.find((name) => groups[name].loanOnCard.loanStatusesV2.includes(loan.statusV2));
  // The spread supplies the monthly amount and the tenor. The instalment count and the closing
  // time have other names in this record, so they are set by hand.
  return inGroup(base, group, { ...loan, charged: loan.installmentsCharged, closedAt: loan.closureTimestamp });
}

function mapLoanAccountFromPersonalLoanAccountResponse(account: PersonalLoanAccountFragment) {
  const base = {
    loanId: account.id,
    amount: account.principal,
    productType: mapLoanProductTypeFromPersonalLoan(account.personalLoanType),
    createdAt: dateOrNow(account.createdAt),
    currency: account.currency,
  };
  // Pending has no personalLoan entry, so the optional chaining passes over it. An account that
  // has not started therefore matches nothing, and its application stands in for it in the lists.
  const group = GROUPS.find((name) => groups[name].personalLoan?.status.includes(account.status));
  // Closing date and overdue amount already have the names inGroup expects, so only the count is
  // taken out of the nested progress, which may be missing.
  return inGroup(base, group, { ...account, charged: account.instalments?.numOfInstalmentsCharged });
}

/** Null for a loan that belongs in no list. */
export function mapLoanAccount(record: LoanOnCardAccountFragment | PersonalLoanAccountFragment): LoanAccount | null {
  // The type name selects the mapper, so the queries must request __typename. A record of another
  // type gives null.
  if (record.__typename === 'LoanDetailsResponse') return mapLoanAccountFromLocLoanDetailsResponse(record);
  if (record.__typename === 'PersonalLoanAccountResponse') return mapLoanAccountFromPersonalLoanAccountResponse(record);
  return null;
}

/**
 * The part of an application that the mapping reads.
 */
type ApplicationTerms = {
  applicationId: string;
  approvedPrincipalAmount?: number | null;
  initialPrincipalAmount: number;
  loanType: PersonalLoanType;
  applicationAt: string;
  status: PersonalLoanApplicationStatus;
};

/**
 * The approved amount replaces the requested one as soon as it is set: 8000 requested and 6000
 * approved shows 6000, and with nothing approved yet 8000 stays. The loan id is that of the
 * application, so it must not be used to look up a loan account. Drafts are pending too, and
 * isDraft only changes their pill.
 */
export const mapLoanAccountFromPersonalLoanApplicationResponse = ({
  terms,
}: {
  terms: ApplicationTerms;
}): LoanAccount => ({
  loanId: terms.applicationId,
  amount: terms.approvedPrincipalAmount ?? terms.initialPrincipalAmount,
  productType: mapLoanProductTypeFromPersonalLoan(terms.loanType),
  createdAt: new Date(terms.applicationAt),
  currency: CurrencyCode.HKD,
  loanAccountStatus: LoanAccountStatus.Pending,
  isDraft: terms.status === PersonalLoanApplicationStatus.Draft,
});
