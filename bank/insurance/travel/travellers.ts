import type { Customer } from '../../customer/customer.ts';
import type { InsuredPersonInput, TravelQuoteInput } from '../../frame/schema.generated.ts';
import { addDays, ageOn } from '../../frame/time.ts';
import { isHeld, type Policy, type PolicyTerms } from '../policies.ts';
import type { InsuredTraveller } from '../productDetails.ts';
import { refusal } from '../refusal.ts';

const MAX_NAME_LENGTH = 50;
const MAX_AGE = 120;
export const MAX_ANNUAL_AGE = 70;
export const AGE_TO_TRAVEL_ALONE = 12;
export const ADULT_AGE = 18;

const FULL_NAME = /^[A-Z][A-Z ,.'’-]+$/i;
const CARD_NUMBER = /^[A-Z]{1,2}\d{6}\([\dA]\)$/;
const PASSPORT_NUMBER = /^[A-Z\d]{6,15}$/i;

function isCardNumber(idNumber: string): boolean {
  // Letters count 10 to 35 and the blank before a single one 36; the weights fall from 9 to 1.
  const signs = [...idNumber.replace(/[()]/g, '').padStart(9)];
  const sum = signs.reduce(
    (total, sign, place) => total + (sign === ' ' ? 36 : Number.parseInt(sign, 36)) * (9 - place),
    0,
  );
  return CARD_NUMBER.test(idNumber) && sum % 11 === 0;
}

export function parseTraveller(input: InsuredPersonInput, today: string): InsuredTraveller {
  const { dateOfBirth, idType, idNumber } = input;
  const fullName = input.fullName?.trim() ?? '';
  if (!FULL_NAME.test(fullName) || fullName.length > MAX_NAME_LENGTH) throw refusal('TRAVELLER_NAME');
  if (!dateOfBirth || dateOfBirth > today || ageOn(dateOfBirth, today) > MAX_AGE) throw refusal('TRAVELLER_BIRTH_DATE');
  if (!idType || !idNumber || !(idType === 'HKID' ? isCardNumber(idNumber) : PASSPORT_NUMBER.test(idNumber))) {
    throw refusal('TRAVELLER_DOCUMENT');
  }
  return { fullName, dateOfBirth, idType, idNumber };
}

export const documentOf = ({ idNumber }: InsuredTraveller) => idNumber.toUpperCase();

/** The same cover for the same people and days pays nothing more. Another plan or region may be meant. */
export const isCoveredBy = (held: Policy, terms: PolicyTerms): boolean =>
  held.productId === 'TRAVEL' &&
  terms.productId === 'TRAVEL' &&
  held.planId === terms.planId &&
  held.details.region === terms.details.region &&
  held.startDay <= terms.startDay &&
  terms.endDay <= held.endDay &&
  terms.details.insuredPersons.every((person) =>
    held.details.insuredPersons.some((other) => documentOf(other) === documentOf(person)),
  );

/**
 * Who would pay twice for the same days, which they may want for another region or a larger plan. Cover that renews
 * goes on.
 */
export function findDoubleCover(policies: readonly Policy[], trip: TravelQuoteInput) {
  const documents = trip.travelInsuredPersons.map(({ idNumber }) => idNumber?.toUpperCase());
  return policies.flatMap((policy) => {
    if (policy.productId !== 'TRAVEL' || !isHeld(policy)) return [];
    const { region, insuredPersons } = policy.details;
    const fullNames = insuredPersons
      .filter((person) => documents.includes(documentOf(person)))
      .map(({ fullName }) => fullName);
    const isBegun = policy.startDay <= trip.effectiveDate;
    const firstDay = isBegun ? trip.effectiveDate : policy.startDay;
    const lastDay = policy.renews || policy.endDay > trip.expiryDate ? trip.expiryDate : policy.endDay;
    const isDouble = fullNames.length > 0 && firstDay <= lastDay;
    return isDouble ? [{ policyId: policy.id, region, fullNames, firstDay, lastDay }] : [];
  });
}

/** Annual cover ends with the term in which somebody on it gets too old for the next one. */
export function mayRenewAfter(terms: PolicyTerms): boolean {
  const nextDay = addDays(terms.endDay, 1);
  return (
    terms.productId !== 'TRAVEL' ||
    terms.details.insuredPersons.every(({ dateOfBirth }) => ageOn(dateOfBirth, nextDay) <= MAX_ANNUAL_AGE)
  );
}

/** Whether the insurer covers these people on one policy. */
export function checkParty(
  travellers: readonly InsuredTraveller[],
  { holder, firstDay, isAnnual }: { holder: Customer; firstDay: string; isAnnual: boolean },
): void {
  const ages = travellers.map(({ dateOfBirth }) => ageOn(dateOfBirth, firstDay));
  if (new Set(travellers.map(documentOf)).size < travellers.length) throw refusal('TRAVELLER_TWICE');
  if (isAnnual && Math.max(...ages) > MAX_ANNUAL_AGE) throw refusal('TRAVELLER_TOO_OLD');
  if (Math.max(...ages) < ADULT_AGE && Math.min(...ages) < AGE_TO_TRAVEL_ALONE) throw refusal('CHILD_ALONE');

  const self = travellers.find((traveller) => documentOf(traveller) === holder.idCardNumber);
  if (self && self.dateOfBirth !== holder.dateOfBirth) throw refusal('TRAVELLER_BIRTH_DATE');
}
