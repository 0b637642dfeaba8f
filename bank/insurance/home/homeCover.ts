import { Decimal } from 'decimal.js';
import { findDistrictOf, placeKey } from '../../base/reference/districts.ts';
import { PO_BOX } from '../../customer/answers/parseAddress.ts';
import type {
  HomeDetailQuoteInput,
  HomeFastQuoteInput,
  HomeFloorArea,
  HomeInsuranceAddressInput,
  HomeOccupancyType,
  HomePlan,
} from '../../frame/schema.generated.ts';
import { daysBetween } from '../../frame/time.ts';
import { levyOn } from '../levy.ts';
import { lastDayOfYearFrom } from '../lifecycle.ts';
import { isHeld, type Policy, type PolicyTerms } from '../policies.ts';
import { homeOf } from '../productDetails.ts';
import { refusal } from '../refusal.ts';

const MAX_DAYS_AHEAD = 90;
const MAX_UNIT_LENGTH = 12;
const MAX_LINE_LENGTH = 200;

/** A tenant's yearly premium. */
const TARIFF: Record<HomeFloorArea, Partial<Record<HomePlan, number>>> = {
  LE400: { BS: 480, PM: 720, PS: 1080 },
  LE560: { BS: 580, PM: 880, PS: 1320 },
  LE800: { BS: 760, PM: 1140, PS: 1700 },
  LE1200: { BS: 1020, PM: 1520, PS: 2280 },
  LE1600: { BS: 1380, PM: 2060, PS: 3080 },
  LE2000: { BS: 1760, PM: 2640, PS: 3960 },
  LE2400: { BS: 2180, PM: 3260 },
};

const LOADING: Record<HomeOccupancyType, string> = { TENANT: '1', OWNER_OCCUPIED: '1.15', LANDLORD: '0.9' };

export function quoteHome({ floorArea, occupancyType, homePlan }: HomeFastQuoteInput) {
  const base = TARIFF[floorArea][homePlan];
  if (base === undefined) return { quoteAmount: null, quoteWithLevyAmount: null };
  const quoteAmount = Decimal.mul(base, LOADING[occupancyType]).round();
  return { quoteAmount, quoteWithLevyAmount: quoteAmount.plus(levyOn(quoteAmount)) };
}

function checkAddress({ flat, floor, address, district, countryCodeISO2 }: HomeInsuranceAddressInput) {
  const isLine = address.trim() !== '' && address.length <= MAX_LINE_LENGTH && !PO_BOX.test(address);
  const isUnit = [flat, floor].every((part) => (part ?? '').length <= MAX_UNIT_LENGTH);
  if (countryCodeISO2 !== 'HK' || !isLine || !isUnit || !findDistrictOf(placeKey(district))) throw refusal('ADDRESS');
}

export function quoteHomeInDetail(input: HomeDetailQuoteInput, today: string) {
  if (input.productId !== 'HOME') throw refusal('UNKNOWN_PRODUCT');
  const daysAhead = daysBetween(today, input.effectiveDate);
  const isYear = input.expiryDate === lastDayOfYearFrom(input.effectiveDate);
  if (daysAhead < 0 || daysAhead > MAX_DAYS_AHEAD || !isYear) throw refusal('COVER_DATES');
  checkAddress(input.insuredAddress);
  checkAddress(input.clientAddress);
  if (input.buildingType === 'MULTI_STOREY' && !input.insuredAddress.floor?.trim()) throw refusal('ADDRESS');
  return quoteHome(input);
}

/** The next policy of a home may start when the present one ends. Another home is another policy. */
export function checkNotCovered(terms: PolicyTerms, held: readonly Policy[]): void {
  const isSameCover = (policy: Policy) =>
    terms.productId === 'HOME' &&
    policy.productId === 'HOME' &&
    homeOf(policy.details.insuredAddress) === homeOf(terms.details.insuredAddress) &&
    policy.startDay <= terms.endDay &&
    terms.startDay <= policy.endDay;
  if (held.filter(isHeld).some(isSameCover)) throw refusal('HOME_COVERED');
}

export function underwriteHome(input: HomeDetailQuoteInput, today: string): PolicyTerms {
  const { quoteWithLevyAmount } = quoteHomeInDetail(input, today);
  if (!quoteWithLevyAmount) throw refusal('UNKNOWN_PLAN');
  const { floorArea, occupancyType, buildingType, insuredAddress, clientAddress } = input;
  return {
    productId: 'HOME',
    details: { floorArea, occupancyType, buildingType, insuredAddress, clientAddress },
    planId: input.homePlan,
    startDay: input.effectiveDate,
    endDay: input.expiryDate,
    frequency: 'YEARLY',
    premium: quoteWithLevyAmount.toFixed(2),
    renews: false,
  };
}
