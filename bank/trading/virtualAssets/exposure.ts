import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { VirtualAssetExposurePreviewInput } from '../../frame/schema.generated.ts';
import { HKD_PER_UNIT } from '../../fx/rates.ts';
import { priceOf } from '../../investments/instruments/prices.ts';
import { answersOf } from '../../investments/profile/answers.ts';
import { holdingsOf } from '../holdings/holdings.ts';
import { isOpenOrder, ordersOf, unexecutedOf } from '../orders/orders.ts';
import { findVirtualAsset } from './assets.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    /** The limit in dollars that a customer chose, by customer. */
    virtualAssetLimits: Record<string, string>;
  }
}

/** Whatever a profile allows. */
const MAX_LIMIT = 130_000;
const FIRST_LIMIT = 10_000;
const LIMIT_STEP = 1000;
/** Per cent of the net worth, however much a customer is ready to lose. */
const MAX_SHARE = 30;

const toSteps = (dollars: Decimal, rounding: Decimal.Rounding) => dollars.toNearest(LIMIT_STEP, rounding);

/** A customer may put into virtual assets what they are ready to lose in a year, less what they hold elsewhere. */
export function previewExposure(bank: Bank, customerId: string, input: VirtualAssetExposurePreviewInput) {
  const answers = answersOf(bank, customerId);
  const answer = (given: Decimal | null | undefined, question: keyof typeof answers) =>
    given ?? new Decimal(answers[question]?.answer ?? 0);

  const maximumLoss = answer(input.maximumLossPerYear, 'MAXIMUM_LOSS_PER_YEAR').times(100);
  const held = answer(input.percentageInDigitalAssets, 'INVESTMENT_PERCENTAGE_IN_DIGITAL_ASSETS');
  const percentage = Decimal.max(Decimal.min(maximumLoss, MAX_SHARE).minus(held), 0);
  const dollars = answer(input.totalNetWorth, 'TOTAL_NET_WORTH').times(percentage).div(100).div(HKD_PER_UNIT.USD);
  return { percentage, exposureLimitUsd: Decimal.min(toSteps(dollars, Decimal.ROUND_DOWN), MAX_LIMIT) };
}

export type Units = { ric: string; quantity: Decimal.Value };

const worthOf = (bank: Bank, units: readonly Units[]): Decimal =>
  sum(
    units.filter(({ ric }) => findVirtualAsset(ric)).map(({ ric, quantity }) => priceOf(bank, ric).times(quantity)),
  ).toDecimalPlaces(2, Decimal.ROUND_UP);

const chosenLimitOf = (bank: Bank, customerId: string) =>
  new Decimal(bank.state.virtualAssetLimits[customerId] ?? FIRST_LIMIT);

/** What is held and what open orders may still buy, at the price of the moment. */
function exposureOf(bank: Bank, customerId: string): Decimal {
  const purchases = ordersOf(bank, customerId).filter((order) => isOpenOrder(order) && order.direction === 'BUY');
  const ordered = purchases.map((order) => ({ ric: order.ric, quantity: unexecutedOf(order) }));
  return worthOf(bank, [...holdingsOf(bank, customerId), ...ordered]);
}

/** By the answers that the customer has given. */
export const allowedExposureOf = (bank: Bank, customerId: string): Decimal =>
  previewExposure(bank, customerId, {}).exposureLimitUsd;

export function exposureLimitOf(bank: Bank, customerId: string) {
  const allowed = allowedExposureOf(bank, customerId);
  const unlocked = Decimal.min(chosenLimitOf(bank, customerId), allowed);
  const used = exposureOf(bank, customerId);
  const lowest = Decimal.min(Decimal.max(toSteps(used, Decimal.ROUND_UP), LIMIT_STEP), allowed);
  return { allowed, lowest, unlocked, used, remaining: Decimal.max(unlocked.minus(used), 0) };
}

/**
 * An open purchase fitted into the limit when it was placed, and the market's moves take nothing from that. Answers can
 * have cut the limit since.
 */
export function exceedsCutLimit(bank: Bank, customerId: string, purchase: Units, allowedBefore?: string): boolean {
  const allowed = allowedExposureOf(bank, customerId);
  const isCut = allowedBefore !== undefined && allowed.lt(allowedBefore);
  return isCut && worthOf(bank, [...holdingsOf(bank, customerId), purchase]).gt(allowed);
}

export function chooseExposureLimit(bank: Bank, customerId: string, amount: Decimal): void {
  const { lowest, allowed } = exposureLimitOf(bank, customerId);
  if (!amount.isInteger() || amount.lt(lowest) || amount.gt(allowed)) {
    throw new BankError('ERR_INVEST_OMS_124', `The limit must lie between ${lowest} and ${allowed} dollars.`);
  }
  bank.state.virtualAssetLimits[customerId] = amount.toFixed();
}
