import { Decimal } from 'decimal.js';
import type { Bank } from '../frame/bank.ts';
import { DAY, HOUR, MINUTE, SECOND } from '../frame/time.ts';
import { wander } from '../frame/wander.ts';
import { CURRENCIES, type Currency, HKD_PER_UNIT } from './rates.ts';

export type Pair = { buyCurrency: Currency; sellCurrency: Currency };

/** Where the mid rates stood at an instant, and whether they have followed their path since. */
interface Fixing {
  at: string;
  isMoving: boolean;
  rates: Record<Currency, string>;
}

declare module '../frame/domain.ts' {
  interface BankState {
    /** Oldest first. */
    fixings: [Fixing, ...Fixing[]];
  }
}

const TICK = 5 * SECOND;
const MID_DIGITS = 6;
/** As many as the app shows, so that a customer can check a deal by hand. */
export const RATE_DIGITS = 5;

/** Each wave's length and height. No two lengths are in step, so the path does not repeat. */
const WAVES = [
  [47 * SECOND, 0.0001],
  [7.3 * MINUTE, 0.0003],
  [3.1 * HOUR, 0.001],
  [2.3 * DAY, 0.0025],
  [6.7 * DAY, 0.004],
  [29 * DAY, 0.009],
  [173 * DAY, 0.02],
] as const;

/** The US dollar is pegged, and the renminbi is managed. */
const LIVELINESS: Partial<Record<Currency, number>> = { HKD: 0, USD: 0.1, CNY: 0.4 };

const tickOf = (instant: string) => Math.floor(Date.parse(instant) / TICK) * TICK;

function swingAt(currency: Currency, instant: string): number {
  const phase = CURRENCIES.indexOf(currency) * 2.4;
  const heights = WAVES.map(
    ([length, height], index) => height * wander(tickOf(instant) / length, phase * (index + 1)),
  );
  return heights.reduce((total, height) => total + height) * (LIVELINESS[currency] ?? 1);
}

const nowOf = (bank: Bank) => bank.clock.now().toISOString();

const fixingAt = ({ state: { fixings } }: Bank, at: string) =>
  fixings.findLast((fixing) => fixing.at <= at) ?? { ...fixings[0], isMoving: true };

/** The mid rate in Hong Kong dollars for one unit, now or at an instant of the past. */
export function midRate(bank: Bank, currency: Currency, at = nowOf(bank)): Decimal {
  const fixing = fixingAt(bank, at);
  const swing = fixing.isMoving ? swingAt(currency, at) - swingAt(currency, fixing.at) : 0;
  return Decimal.mul(fixing.rates[currency], Math.exp(swing)).toSignificantDigits(MID_DIGITS);
}

/** The mid rate of a pair: units sold for one unit bought. */
export const crossRate = (bank: Bank, { buyCurrency, sellCurrency }: Pair, at?: string): Decimal =>
  midRate(bank, buyCurrency, at)
    .div(midRate(bank, sellCurrency, at))
    .toSignificantDigits(RATE_DIGITS);

/** Rounded to the cent, so that a total is the sum of the figures that the customer sees. */
export const worthInHkd = (bank: Bank, amount: Decimal.Value, currency: Currency): Decimal =>
  midRate(bank, currency).times(amount).toDecimalPlaces(2, Decimal.ROUND_HALF_UP);

/** When what has waited since `createdAt` falls due, if the rates of this moment meet it. */
export function momentOfRates(bank: Bank, createdAt: string): string {
  const now = nowOf(bank);
  const instants = [new Date(tickOf(now)).toISOString(), fixingAt(bank, now).at, createdAt];
  return instants.reduce((latest, instant) => (instant > latest ? instant : latest));
}

export function openMarket(bank: Bank): void {
  bank.state.fixings = [{ at: nowOf(bank), isMoving: bank.hasMovingRates, rates: HKD_PER_UNIT }];
}

/** Changes the market from now on. Orders and alerts that the new rates meet are dealt with at once. */
export function setMarket(bank: Bank, change: { isMoving?: boolean; rates?: Partial<Fixing['rates']> }): void {
  const at = nowOf(bank);
  const rates = { ...HKD_PER_UNIT };
  for (const currency of CURRENCIES) rates[currency] = change.rates?.[currency] ?? midRate(bank, currency).toFixed();
  bank.state.fixings.push({ at, rates, isMoving: change.isMoving ?? fixingAt(bank, at).isMoving });
  bank.clock.runDueWork();
}
