/*
 * Decides whether an applicant has to explain where their income comes from, and stores the
 * sources with their details. Whether it is asked depends on the occupation, the country that
 * issued the ID and a global flag. A new answer is merged with the details stored earlier, cut
 * down to the chosen sources and checked before anything is written.
 */
import { globalFlags } from '../../base/flags.ts';
import { distinct, knownCountry, required, requiredText } from '../../customer/answers/answerChecks.ts';
import { knownSector, requirementOf } from '../../customer/answers/parseOccupation.ts';
import type { Customer } from '../../customer/customer.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type {
  BusinessOwnershipIncomeInput,
  SourceOfIncome,
  SourceOfIncomeDetailsInput,
  SourceOfIncomeInput,
} from '../../frame/schema.generated.ts';
import { openAnswers } from './answers.ts';

const FIRST_YEAR_ASKED = 1981;

/** A pension needs no details. */
export const DETAILS_OF: Partial<Record<SourceOfIncome, keyof SourceOfIncomeDetailsInput>> = {
  BUSINESS_OWNERSHIP: 'businessOwnership',
  INVESTMENT: 'investment',
  PREVIOUS_EMPLOYMENT: 'previousEmployment',
  PROPERTY: 'property',
  SUPPORT_BY_FAMILY: 'supportByFamily',
  OTHER: 'other',
};

/**
 * A missing occupation, a flag that is off and an occupation without a requirement all mean "not
 * asked".
 */
export function isAskedForIncome(bank: Bank, { occupation, idIssuingCountry }: Customer): boolean {
  if (!occupation || !globalFlags(bank).customer_mcv_c_rating) return false;
  return requirementOf(occupation.status, idIssuingCountry)?.sourceOfIncomeRequired.required ?? false;
}

function checkBusiness(bank: Bank, business: BusinessOwnershipIncomeInput) {
  requiredText(business.companyName, 'company name');
  knownSector(business.natureOfBusiness);
  knownCountry(business.countryOfIncorporation);
  knownCountry(business.countryOfRegistration);
  knownCountry(business.countryOfMajorBusinessOperations);
  if (business.businessStructureType === 'OTHER') requiredText(business.otherBusinessStructure, 'structure');
  // This flag answers the question by itself, so the year is then neither required nor checked.
  if (business.businessEstablishmentDateIsBefore1981) return;

  const year = required(business.businessEstablishmentDateYear, 'year');
  // Taken from the bank's clock, so the upper limit moves with it. Both ends count: 1981 and the
  // current year are accepted.
  const thisYear = Number(bank.clock.today().slice(0, 4));
  if (year < FIRST_YEAR_ASKED || year > thisYear) throw invalidInput('The business cannot date from that year.');
}

/**
 * Checks only the details that are present. A chosen source without any passes here and is
 * reported by missingAnswers instead, so an applicant can save a partial answer.
 */
function checkDetails(bank: Bank, details: SourceOfIncomeDetailsInput) {
  const { businessOwnership, investment, previousEmployment, property, supportByFamily, other } = details;
  if (businessOwnership) checkBusiness(bank, businessOwnership);
  for (const located of [investment, property, other]) if (located) knownCountry(located.location);
  if (previousEmployment) {
    requiredText(previousEmployment.employer, 'employer');
    requiredText(previousEmployment.jobTitle, 'job title');
    knownSector(previousEmployment.sector);
  }
  if (supportByFamily) requiredText(supportByFamily.memberName, 'name');
  if (other) requiredText(other.specification, 'kind of income');
}

export function setSourcesOfIncome(context: Context, input: SourceOfIncomeInput) {
  const { customer, answers } = openAnswers(context);
  const sources = distinct(input.sources, 'sources');
  // New details win by name, not field by field: a new `property` replaces the stored one
  // entirely.
  const given = { ...answers.incomeDetails, ...input.details };
  // Going from PROPERTY to PENSION drops the property details for good. A chosen source that has
  // none gets an undefined entry.
  const details = Object.fromEntries(
    sources.flatMap((source) => DETAILS_OF[source] ?? []).map((name) => [name, given[name]]),
  );
  checkDetails(context.bank, details);
  Object.assign(answers, { sourcesOfIncome: sources, incomeDetails: details });
  return customer;
}
