/*
 * Decides whether a draft of income details is complete enough to submit. Each schema names every
 * field of its answer with a rule, and isComplete checks a draft against those rules.
 */
import { safeGetObjectKeys } from '#/components/strings/safeGetObjectKeys';
import {
  type BusinessOwnershipIncomeInput,
  CustomerBusinessStructureType,
  type FamilySupportIncomeInput,
  type InvestmentIncomeInput,
  type OtherIncomeInput,
  type PreviousEmploymentIncomeInput,
  type PropertyIncomeInput,
} from '#/core/graphql/schema.generated';

/** For each field of an answer, whether it must be filled in. */
export type Schema<Answer> = Record<keyof Answer, true | ((draft: Partial<Answer>) => boolean)>;

/**
 * Only null, undefined and blank strings count as unfilled. A false or a 0 is a real answer.
 */
const isFilled = (value: unknown) => (typeof value === 'string' ? value.trim() !== '' : (value ?? null) !== null);

/**
 * Goes through the keys of the schema, not of the draft, so a field that was never touched is
 * still found missing.
 */
export function isComplete<Answer>(schema: Schema<Answer>, draft: Partial<Answer>): draft is Answer {
  return safeGetObjectKeys(schema).every((field) => {
    // True always demands a value; a function demands one only when it returns true for this
    // draft.
    const rule: Schema<Answer>[keyof Answer] = schema[field];
    return isFilled(draft[field]) || (rule !== true && !rule(draft));
  });
}

export const businessOwnershipSchema: Schema<BusinessOwnershipIncomeInput> = {
  companyName: true,
  countryOfIncorporation: true,
  countryOfRegistration: true,
  countryOfMajorBusinessOperations: true,
  businessEstablishmentDateIsBefore1981: true,
  // Needed only after an explicit false. While the flag is unanswered the year is not asked for,
  // yet the draft stays incomplete through the flag's own rule.
  businessEstablishmentDateYear: (draft) => draft.businessEstablishmentDateIsBefore1981 === false,
  natureOfBusiness: true,
  ownershipPercentage: true,
  capitalPaidToAcquireOrEstablish: true,
  totalAnnualBusinessIncome: true,
  businessStructureType: true,
  // Any structure but Other leaves this field optional.
  otherBusinessStructure: (draft) => draft.businessStructureType === CustomerBusinessStructureType.Other,
};

export const investmentSchema: Schema<InvestmentIncomeInput> = {
  investmentType: true,
  location: true,
  totalAnnualIncome: true,
};

export const previousEmploymentSchema: Schema<PreviousEmploymentIncomeInput> = {
  employer: true,
  sector: true,
  jobTitle: true,
  yearsEmployed: true,
  lastAnnualIncome: true,
};

export const propertySchema: Schema<PropertyIncomeInput> = { location: true, totalAnnualRentalIncome: true };

export const supportByFamilySchema: Schema<FamilySupportIncomeInput> = {
  memberName: true,
  relationship: true,
  totalAnnualSupport: true,
};

export const otherIncomeSchema: Schema<OtherIncomeInput> = { specification: true, location: true, totalIncome: true };
