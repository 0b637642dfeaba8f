/*
 * Translates loan types between app and server through one table, read forwards by key and
 * backwards by search.
 */
import { PersonalLoanType as ServerLoanType } from '#/core/graphql/schema.generated';
import { PersonalLoanType } from './personalLoanEnums';

const SERVER_TYPES: Record<PersonalLoanType, ServerLoanType> = {
  BALANCE_CONSOLIDATION: ServerLoanType.BalanceConsolidation,
  INSTALMENT_LOAN: ServerLoanType.InstalmentLoan,
  DEBT_RELIEF_PLAN: ServerLoanType.DebtReliefPlan,
};

/**
 * The overloads spare callers with a definite type from handling undefined.
 */
export function mapPersonalLoanTypeToGQL(type: PersonalLoanType): ServerLoanType;
export function mapPersonalLoanTypeToGQL(type: PersonalLoanType | null | undefined): ServerLoanType | undefined;
export function mapPersonalLoanTypeToGQL(type: PersonalLoanType | null | undefined) {
  return type ? SERVER_TYPES[type] : undefined;
}

/**
 * Returns undefined for null or a type outside the table.
 */
export const mapPersonalLoanTypeFromGQL = (type: ServerLoanType | null | undefined) =>
  Object.values(PersonalLoanType).find((own) => SERVER_TYPES[own] === type);
