import { Decimal } from 'decimal.js';
import { addCommas } from '#/components/numbers/decimalText';
import { ExactDecimal } from './earning';

export const CABINS = ['economy', 'business', 'firstClass'] as const;
export type Cabin = (typeof CABINS)[number];

type MilesTerms = { zephyrReward?: { zephyrPerUnitDenomination?: number | null } | null };

export function calculateZephyrEarned(amount: number | undefined, product: MilesTerms | undefined) {
  const milesPerUnit = product?.zephyrReward?.zephyrPerUnitDenomination;
  if (!amount || !milesPerUnit) return undefined;
  return ExactDecimal.mul(amount, milesPerUnit).truncated().toNumber();
}

/** The smallest deposit that earns the miles. */
export function calculatePrincipalFromZephyr(miles: number | undefined, product: MilesTerms | undefined) {
  const milesPerUnit = product?.zephyrReward?.zephyrPerUnitDenomination;
  if (!miles || !milesPerUnit) return undefined;
  return ExactDecimal.div(miles, milesPerUnit)
    .toDecimalPlaces(20, Decimal.ROUND_HALF_UP)
    .toDecimalPlaces(2, Decimal.ROUND_UP)
    .toNumber();
}

/** For one way: 0 where the flight has no such cabin, and nothing for a text that names no cabin. */
export function getMiles(flight: Partial<Record<Cabin, number | null>> | undefined, cabin: string) {
  if (!flight) return 0;
  const known = CABINS.find((name) => name === cabin);
  return known && (flight[known] ?? 0);
}

export const toRoundTrip = (miles: number) => miles * 2;
export const toRoundTripString = (miles: number) => addCommas(toRoundTrip(miles));
