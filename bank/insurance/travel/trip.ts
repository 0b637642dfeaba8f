/*
 * Turns the plan, region and dates of a request into a `Trip`, or refuses them when the plan is
 * unknown or the dates do not fit it.
 */
import type { TravelRegion } from '../../frame/schema.generated.ts';
import { daysBetween } from '../../frame/time.ts';
import { lastDayOfYearFrom } from '../lifecycle.ts';
import { refusal } from '../refusal.ts';

export const MAX_TRIP_DAYS = 182;
export const MAX_DAYS_AHEAD = 180;

type Tier = 'basic' | 'value' | 'max';

const PLANS = new Map<string, { tier: Tier; isAnnual: boolean }>([
  ['T1', { tier: 'basic', isAnnual: false }],
  ['T2', { tier: 'value', isAnnual: false }],
  ['T3', { tier: 'max', isAnnual: false }],
  ['T4', { tier: 'basic', isAnnual: true }],
  ['T5', { tier: 'value', isAnnual: true }],
  ['T6', { tier: 'max', isAnnual: true }],
]);

export type Trip = { tier: Tier; isAnnual: boolean; region: TravelRegion; firstDay: string; days: number };

type TripInput = { planId: string; travelRegion: TravelRegion; effectiveDate: string; expiryDate: string };

export function parseTrip({ planId, travelRegion, effectiveDate, expiryDate }: TripInput, today: string): Trip {
  const plan = PLANS.get(planId);
  if (!plan) throw refusal('UNKNOWN_PLAN');

  const daysAhead = daysBetween(today, effectiveDate);
  // Both ends count: 1 to 7 March gives 6 + 1 = 7 days, and cover ending on its first day gives 1.
  const days = daysBetween(effectiveDate, expiryDate) + 1;
  // Annual cover must end exactly on the last day of its year, so the limit of 182 days does not
  // apply to it.
  const hasRightLength = plan.isAnnual
    ? expiryDate === lastDayOfYearFrom(effectiveDate)
    : days >= 1 && days <= MAX_TRIP_DAYS;
  if (daysAhead < 0 || daysAhead > MAX_DAYS_AHEAD || !hasRightLength) throw refusal('COVER_DATES');
  return { ...plan, region: travelRegion, firstDay: effectiveDate, days };
}
