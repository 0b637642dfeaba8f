/*
 * Turns the bank's block reasons into at most one reason against buying and one against selling,
 * each with an optional way on. The order of the checks decides which reason wins, because `block`
 * fills a side only while it is empty. The `result` passed in is copied rather than changed, and
 * reasons it already holds stay.
 */
import {
  type InvestmentAssessmentActionedReason,
  InvestmentPermissionBlockReason as Reason,
} from '#/core/graphql/schema.generated';

/** Reasons that the app finds itself, beside those that the bank names. */
type AppBlockedReason =
  | 'AGE_GTE_65_NOT_ONBOARDED'
  | 'AGE_BELOW_20'
  | 'AGE_GTE_60_NO_TRADING_EXPERIENCE'
  | 'INVESTMENT_OBJECTIVE'
  | 'LIQUIDITY'
  | 'VPN'
  | 'BLOCK_GEOLOCATION';

/** Where a press on "Buy" leads in place of the order. */
type BlockedBuyDiversion = 'ONBOARDING' | 'EMAIL_VERIFICATION' | 'POP_UP_ALERT' | 'TRADING_EXP' | 'TRADING_DISCLOSURE';

export type BlockedReason = {
  reason: Reason | InvestmentAssessmentActionedReason | AppBlockedReason;
  divertsTo?: BlockedBuyDiversion;
};

export type CheckResult = {
  buyBlockedReason?: BlockedReason;
  sellBlockedReason?: BlockedReason;
  hasError: boolean;
};

const SENIOR_AGE = 65;

/** The first reason holds: a later one would take its way on from the customer. */
const block = (result: CheckResult, buy: BlockedReason, sell?: BlockedReason): CheckResult => ({
  ...result,
  buyBlockedReason: result.buyBlockedReason ?? buy,
  sellBlockedReason: result.sellBlockedReason ?? sell,
});

/**
 * At age 40, `NoActivePermission` with `UnverifiedEmail` sends a purchase to `ONBOARDING`, while
 * the e-mail reason still fills the empty selling side.
 */
export function handleBuyPermissionBlocks(
  reasons: readonly Reason[],
  age: number | undefined,
  result: CheckResult,
): CheckResult {
  // The set drops duplicates. Each `delete` below both tests for a reason and removes it, so what
  // remains has no rule of its own.
  const left = new Set(reasons);
  let next = result;

  // An unknown age counts as below 65. From 65 on, selling is blocked too and nothing is offered
  // in place of the order.
  if (left.delete(Reason.NoActivePermission)) {
    const senior: BlockedReason = { reason: 'AGE_GTE_65_NOT_ONBOARDED' };
    next =
      age !== undefined && age >= SENIOR_AGE
        ? block(next, senior, senior)
        : block(next, { reason: Reason.NoActivePermission, divertsTo: 'ONBOARDING' });
  }
  if (left.delete(Reason.UnverifiedEmail)) {
    const unverified: BlockedReason = { reason: Reason.UnverifiedEmail, divertsTo: 'EMAIL_VERIFICATION' };
    next = block(next, unverified, unverified);
  }
  if (left.delete(Reason.CustomerHasNonHkResidentialAddress)) {
    next = block(next, { reason: Reason.CustomerHasNonHkResidentialAddress, divertsTo: 'POP_UP_ALERT' });
  }
  // Takes the first remaining reason in the order given. It leaves selling alone and has no
  // diversion.
  const [other] = left;
  return other ? block(next, { reason: other }) : next;
}
