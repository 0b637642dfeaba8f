import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { PersonalLoanType as ServerLoanType } from '#/core/graphql/schema.generated';
import { PersonalLoanType } from './personalLoanEnums';

const SERVER_TYPES: Record<PersonalLoanType, ServerLoanType> = {
  BALANCE_CONSOLIDATION: ServerLoanType.BalanceConsolidation,
  INSTALMENT_LOAN: ServerLoanType.InstalmentLoan,
  DEBT_RELIEF_PLAN: ServerLoanType.DebtReliefPlan,
};

export function mapPersonalLoanTypeToGQL(type: PersonalLoanType): ServerLoanType;
export function mapPersonalLoanTypeToGQL(type: PersonalLoanType | null | undefined): ServerLoanType | undefined;
export function mapPersonalLoanTypeToGQL(type: PersonalLoanType | null | undefined) {
  return type ? SERVER_TYPES[type] : undefined;
}

export const mapPersonalLoanTypeFromGQL = (type: ServerLoanType | null | undefined) =>
  Object.values(PersonalLoanType).find((own) => SERVER_TYPES[own] === type);

export const personalLoanFaqTagMap: Record<PersonalLoanType, FaqMainTags> = {
  BALANCE_CONSOLIDATION: FaqMainTags.LENDING_PERSONAL_LOAN,
  DEBT_RELIEF_PLAN: FaqMainTags.LENDING_PERSONAL_LOAN,
  INSTALMENT_LOAN: FaqMainTags.LENDING_PERSONAL_LOAN,
};
