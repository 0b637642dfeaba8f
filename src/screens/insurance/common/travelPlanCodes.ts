/*
 * Maps a plan tier plus a single-trip or annual choice to one travel plan code, and reads such a
 * code back through the same table.
 */
import { ORDERED_PLAN_TIERS, Plan, TravelPlanCode } from '#/domain/insurance/insuranceConstants';

const CODES = {
  B1: { single: TravelPlanCode.T1, annual: TravelPlanCode.T4 },
  B2: { single: TravelPlanCode.T2, annual: TravelPlanCode.T5 },
  B3: { single: TravelPlanCode.T3, annual: TravelPlanCode.T6 },
} as const;

export const getTravelPlanCode = (plan: Plan, isAnnual: boolean): TravelPlanCode =>
  CODES[plan][isAnnual ? 'annual' : 'single'];

/**
 * A null, missing or unknown code falls back to B1, so the result alone does not prove that the
 * code was known.
 */
export const getTravelPlanId = (code: string | null | undefined): Plan =>
  ORDERED_PLAN_TIERS.find((plan) => CODES[plan].single === code || CODES[plan].annual === code) ?? Plan.B1;

export const isAnnualTravelPlan = (code: string | null | undefined) =>
  Object.values(CODES).some(({ annual }) => annual === code);
