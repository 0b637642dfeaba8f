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

/** Why units came or went. A trade has a record of its own. */
export type MoveCause = 'TRADE' | 'ALLOTMENT' | 'CORPORATE_ACTION' | 'TRANSFER_OUT';

/** Units that came or, below zero, went. */
interface UnitMove {
  customerId: string;
  ric: string;
  quantity: string;
  at: string;
  cause: MoveCause;
  /** What new shares cost, which is their worth until they are listed. */
  cost?: string;
  listedAt?: string;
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
    averageCost: averageOf(cost, quantity),
  };
}

/** In the order in which they were first bought. */
export const holdingsOf = (bank: Bank, customerId: string): Holding[] =>
  bank.state.positions.filter((position) => position.customerId === customerId).map((one) => asHolding(bank, one));

export const holdingOf = (bank: Bank, customerId: string, ric: string): Holding | undefined =>
  holdingsOf(bank, customerId).find((holding) => holding.ric === ric);

export const availableOf = (bank: Bank, customerId: string, ric: string): Decimal =>
  holdingOf(bank, customerId, ric)?.available ?? new Decimal(0);

const recordMove = (bank: Bank, move: Omit<UnitMove, 'at'>) =>
  bank.state.unitMoves.push({ ...move, at: bank.clock.now().toISOString() });

export const averageOf = (cost: Decimal.Value, quantity: Decimal.Value): Decimal =>
  Decimal.div(cost, quantity).toDecimalPlaces(COST_DIGITS);

interface UnitsBefore {
  ric: string;
  quantity: Decimal;
  /** Of shares that were not listed yet, and so had no price. */
  averageCost?: Decimal;
}

/** How much of each a customer had just before an instant. */
export function unitsBefore(bank: Bank, customerId: string, instant: string): UnitsBefore[] {
  const moves = bank.state.unitMoves.filter((move) => move.customerId === customerId && move.at < instant);
  return [...Map.groupBy(moves, ({ ric }) => ric)]
    .map(([ric, ofOne]) => {
      const quantity = sum(ofOne.map((move) => move.quantity));
      const isUnlisted = ofOne.every(({ listedAt = '' }) => listedAt >= instant);
      return isUnlisted
        ? { ric, quantity, averageCost: averageOf(sum(ofOne.map(({ cost = 0 }) => cost)), quantity) }
        : { ric, quantity };
    })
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

/** Cost is what the units came to altogether. */
export function addUnits(
  bank: Bank,
  customerId: string,
  ric: string,
  quantity: Decimal.Value,
  cost: Decimal.Value,
  { cause = 'CORPORATE_ACTION', listedAt }: { cause?: MoveCause; listedAt?: string } = {},
): void {
  const move = { customerId, ric, quantity: new Decimal(quantity).toFixed(), cause };
  recordMove(bank, cause === 'ALLOTMENT' ? { ...move, cost: new Decimal(cost).toFixed(), listedAt } : move);
  const position = bank.state.positions.find((one) => one.customerId === customerId && one.ric === ric);
  if (!position) {
    const [units, price] = [new Decimal(quantity).toFixed(), new Decimal(cost).toFixed()];
    bank.state.positions.push({ customerId, ric, quantity: units, cost: price, listedAt });
    return;
  }
  position.quantity = Decimal.add(position.quantity, quantity).toFixed();
  position.cost = Decimal.add(position.cost, cost).toFixed();
}

/** Gives what the units that go had cost. */
export function removeUnits(
  bank: Bank,
  customerId: string,
  ric: string,
  quantity: Decimal.Value,
  cause: MoveCause,
): Decimal {
  const position = bank.state.positions.find((one) => one.customerId === customerId && one.ric === ric);
  if (!position || availableOf(bank, customerId, ric).lt(quantity)) {
    throw new Error(`${customerId} lacks ${quantity} of ${ric}.`);
  }
  recordMove(bank, { customerId, ric, quantity: new Decimal(quantity).neg().toFixed(), cause });
  const left = Decimal.sub(position.quantity, quantity);
  const cost = Decimal.mul(position.cost, quantity).div(position.quantity).toDecimalPlaces(2);
  position.quantity = left.toFixed();
  position.cost = Decimal.sub(position.cost, cost).toFixed();
  if (left.isZero()) bank.state.positions = bank.state.positions.filter((one) => one !== position);
  return cost;
}
