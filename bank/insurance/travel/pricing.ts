import { Decimal } from 'decimal.js';
import { credited } from '../../frame/rounding.ts';
import type { InsuredPersonInput, TravelerAgeGroup, TravelQuoteInput } from '../../frame/schema.generated.ts';
import { ageOn } from '../../frame/time.ts';
import { levyOn } from '../levy.ts';
import { refusal } from '../refusal.ts';
import { type AddOn, addOnsFor } from './addOns.ts';
import { ADULT_AGE } from './travellers.ts';
import { parseTrip, type Trip } from './trip.ts';

export const MAX_TRAVELLERS = 10;
const SENIOR_AGE = 70;
/** Shorter trips cost as much as the fewest days. Longer ones than the most would cost more than a year of cover. */
const CHARGED_DAYS = { fewest: 3, most: 40 };

/** For an adult: a day of a single trip, or a year. */
const TARIFF = {
  single: {
    basic: { ASIA: 20, WORLDWIDE: 32, discount: '0.1' },
    value: { ASIA: 32, WORLDWIDE: 48, discount: '0.15' },
    max: { ASIA: 48, WORLDWIDE: 70, discount: '0.2' },
  },
  annual: {
    basic: { ASIA: 980, WORLDWIDE: 1400, discount: '0.15' },
    value: { ASIA: 1500, WORLDWIDE: 2100, discount: '0.2' },
    max: { ASIA: 2200, WORLDWIDE: 3000, discount: '0.25' },
  },
};

const SHARE: Record<TravelerAgeGroup, string> = { CHILD: '0.5', ADULT: '1', SENIOR: '1.5' };

function ageGroupOf({ dateOfBirth, ageGroup }: InsuredPersonInput, firstDay: string): TravelerAgeGroup {
  if (!dateOfBirth) return ageGroup ?? 'ADULT';
  const age = ageOn(dateOfBirth, firstDay);
  if (age < ADULT_AGE) return 'CHILD';
  return age < SENIOR_AGE ? 'ADULT' : 'SENIOR';
}

/** What the customer has chosen, and what the plan includes for nothing. */
function addOnsOf(trip: Trip, { addOnIds, usePromotion }: TravelQuoteInput): AddOn[] {
  const offered = addOnsFor(trip);
  const chosen = offered.filter(({ id, type }) => type !== 'INCLUDED' && addOnIds.includes(id));
  if (chosen.length !== addOnIds.length) throw refusal('ADD_ON_NOT_OFFERED');
  const addOns = [...chosen, ...offered.filter(({ type }) => type === 'INCLUDED')];
  return usePromotion ? addOns : addOns.map((addOn) => ({ ...addOn, price: addOn.fullPrice }));
}

/** One price for the quote and the application. */
export function priceTravel(input: TravelQuoteInput, today: string) {
  if (input.productId !== 'TRAVEL') throw refusal('UNKNOWN_PRODUCT');
  const trip = parseTrip(input, today);
  const persons = input.travelInsuredPersons;
  if (persons.length < 1 || persons.length > MAX_TRAVELLERS) throw refusal('NUMBER_OF_TRAVELLERS');

  const tariff = TARIFF[trip.isAnnual ? 'annual' : 'single'][trip.tier];
  const shares = Decimal.sum(...persons.map((person) => SHARE[ageGroupOf(person, trip.firstDay)]));
  const days = Math.min(Math.max(trip.days, CHARGED_DAYS.fewest), CHARGED_DAYS.most);
  const base = shares.times(tariff[trip.region]).times(trip.isAnnual ? 1 : days);
  const addOns = addOnsOf(trip, input);

  const totalPromotionValue = Decimal.sum(0, ...addOns.map(({ fullPrice, price }) => Decimal.sub(fullPrice, price)));
  const discount = credited(base.times(input.usePromotion ? tariff.discount : 0)).plus(totalPromotionValue);
  const premium = Decimal.sum(base, ...addOns.map(({ fullPrice }) => fullPrice)).minus(discount);
  const levy = levyOn(premium);
  const amount = premium.plus(levy);
  return { trip, addOns, amount, fullAmount: amount.plus(discount), discount, levy, totalPromotionValue };
}
