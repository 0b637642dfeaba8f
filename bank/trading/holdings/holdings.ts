import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';

/** What a customer owns of one stock, fund or virtual asset. */
interface Position {
  customerId: string;
  /** The RIC, or a fund's ISIN. */
  ric: string;
  quantity: string;
  /** What these units cost altogether, without fees. */
  cost: string;
  /** New shares cannot be sold before, and are worth what they cost. */
  listedAt?: string;
}

interface UnitHold {
  id: string;
  customerId: string;
  ric: string;
  quantity: string;
}

/** Units that came or, below zero, went. */
interface UnitMove {
  customerId: string;
  ric: string;
  quantity: string;
  at: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    positions: Position[];
    /** For what was held on an earlier day. */
    unitMoves: UnitMove[];
    unitHolds: UnitHold[];
  }
}

export interface Holding {
  ric: string;
  quantity: Decimal;
  /** Less what open orders and transfers set aside. */
  available: Decimal;
  cost: Decimal;
  /** Per unit, without fees. */
  averageCost: Decimal;
  /** Allotted, and traded nowhere yet. */
  isUnlisted: boolean;
}

const COST_DIGITS = 6;

function asHolding(bank: Bank, { customerId, ric, quantity, cost, listedAt = '' }: Position): Holding {
  const held = bank.state.unitHolds.filter((hold) => hold.customerId === customerId && hold.ric === ric);
  const isUnlisted = listedAt > bank.clock.now().toISOString();
  return {
    ric,
    isUnlisted,
    quantity: new Decimal(quantity),
    available: isUnlisted ? new Decimal(0) : Decimal.sub(quantity, sum(held.map((hold) => hold.quantity))),
    cost: new Decimal(cost),
    averageCost: Decimal.div(cost, quantity).toDecimalPlaces(COST_DIGITS),
  };
}

/** In the order in which they were first bought. */
export const holdingsOf = (bank: Bank, customerId: string): Holding[] =>
  bank.state.positions.filter((position) => position.customerId === customerId).map((one) => asHolding(bank, one));

export const holdingOf = (bank: Bank, customerId: string, ric: string): Holding | undefined =>
  holdingsOf(bank, customerId).find((holding) => holding.ric === ric);

export const availableOf = (bank: Bank, customerId: string, ric: string): Decimal =>
  holdingOf(bank, customerId, ric)?.available ?? new Decimal(0);

const recordMove = (bank: Bank, customerId: string, ric: string, quantity: Decimal) =>
  bank.state.unitMoves.push({ customerId, ric, quantity: quantity.toFixed(), at: bank.clock.now().toISOString() });

/** How much of each a customer had just before an instant. */
export function unitsBefore(bank: Bank, customerId: string, instant: string): { ric: string; quantity: Decimal }[] {
  const moves = bank.state.unitMoves.filter((move) => move.customerId === customerId && move.at < instant);
  return [...Map.groupBy(moves, ({ ric }) => ric)]
    .map(([ric, ofOne]) => ({ ric, quantity: sum(ofOne.map(({ quantity }) => quantity)) }))
    .filter(({ quantity }) => quantity.gt(0));
}

/** Sets units aside for an order that sells them, and gives the hold's id. */
export function holdUnits(bank: Bank, customerId: string, ric: string, quantity: Decimal.Value): string {
  if (availableOf(bank, customerId, ric).lt(quantity)) throw new Error(`${customerId} lacks ${quantity} of ${ric}.`);
  const id = randomUUID();
  bank.state.unitHolds.push({ id, customerId, ric, quantity: new Decimal(quantity).toFixed() });
  return id;
}

export function releaseUnits(bank: Bank, holdId: string): void {
  bank.state.unitHolds = bank.state.unitHolds.filter(({ id }) => id !== holdId);
}

/** Bought, allotted, split or moved in. Cost is what they came to altogether. */
export function addUnits(
  bank: Bank,
  customerId: string,
  ric: string,
  quantity: Decimal.Value,
  cost: Decimal.Value,
  listedAt?: string,
): void {
  recordMove(bank, customerId, ric, new Decimal(quantity));
  const position = bank.state.positions.find((one) => one.customerId === customerId && one.ric === ric);
  if (!position) {
    const [units, price] = [new Decimal(quantity).toFixed(), new Decimal(cost).toFixed()];
    bank.state.positions.push({ customerId, ric, quantity: units, cost: price, listedAt });
    return;
  }
  position.quantity = Decimal.add(position.quantity, quantity).toFixed();
  position.cost = Decimal.add(position.cost, cost).toFixed();
}

/** Sold, moved out or exchanged. Gives what the units that go had cost. */
export function removeUnits(bank: Bank, customerId: string, ric: string, quantity: Decimal.Value): Decimal {
  const position = bank.state.positions.find((one) => one.customerId === customerId && one.ric === ric);
  if (!position || availableOf(bank, customerId, ric).lt(quantity)) {
    throw new Error(`${customerId} lacks ${quantity} of ${ric}.`);
  }
  recordMove(bank, customerId, ric, new Decimal(quantity).neg());
  const left = Decimal.sub(position.quantity, quantity);
  const cost = Decimal.mul(position.cost, quantity).div(position.quantity).toDecimalPlaces(2);
  position.quantity = left.toFixed();
  position.cost = Decimal.sub(position.cost, cost).toFixed();
  if (left.isZero()) bank.state.positions = bank.state.positions.filter((one) => one !== position);
  return cost;
}
