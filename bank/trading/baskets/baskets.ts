import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { CreateAssetBasketInput, InvestmentBasketTemplateSource } from '../../frame/schema.generated.ts';
import { canBePlanned, findInstrument } from '../../investments/instruments/catalogue.ts';
import { orderRefusal } from '../orders/orders.ts';
import { BASKET_TEMPLATES } from './templates.ts';

/** A customer's own shares of a template. It never changes: other shares are another basket. */
export interface Basket {
  readonly productCode: string;
  readonly customerId: string;
  readonly templateSource: InvestmentBasketTemplateSource;
  readonly templateName: string;
  readonly allocations: readonly { ric: string; percentage: string }[];
}

declare module '../../frame/domain.ts' {
  interface BankState {
    baskets: Basket[];
  }
}

/** The basket that Ada has a plan for. */
export const ADA_BASKET = 'BSK-ada-clean-energy';

const MIN_AMOUNT_PER_ASSET = 10;

export const templateOf = (source: string, name: string) =>
  BASKET_TEMPLATES.find((template) => template.source === source && template.name === name);

export function createBasket(bank: Bank, customerId: string, input: CreateAssetBasketInput): Basket {
  const { templateSource, templateName } = input;
  const offered = templateOf(templateSource, templateName)?.holdings.map(([ric]) => ric) ?? [];
  const rics = input.allocations.map(({ ric }) => ric);
  const arePossible = input.allocations.every(({ ric, percentage }) => {
    const instrument = findInstrument(ric);
    return offered.includes(ric) && instrument && canBePlanned(instrument) && percentage.gt(0);
  });
  if (!arePossible || new Set(rics).size !== rics.length) throw invalidInput('The basket has other assets.');
  if (!sum(input.allocations.map(({ percentage }) => percentage)).eq(100)) {
    throw invalidInput('The shares do not add up to 100 per cent.');
  }

  const allocations = input.allocations.map(({ ric, percentage }) => ({ ric, percentage: percentage.toFixed() }));
  const isSame = (basket: Basket) =>
    basket.customerId === customerId &&
    basket.templateSource === templateSource &&
    basket.templateName === templateName &&
    JSON.stringify(basket.allocations) === JSON.stringify(allocations);
  const existing = bank.state.baskets.find(isSame);
  if (existing) return existing;

  const basket = { productCode: `BSK-${randomUUID()}`, customerId, templateSource, templateName, allocations };
  bank.state.baskets.push(basket);
  return basket;
}

export function ownBasket(bank: Bank, customerId: string, productCode: string): Basket {
  const basket = bank.state.baskets.find((one) => one.customerId === customerId && one.productCode === productCode);
  if (!basket) throw forbidden('basket');
  return basket;
}

/** Refuses an amount of which some asset would get too little. */
export function checkBasketAmount({ allocations }: Basket, amount: Decimal): void {
  const smallest = Decimal.min(...allocations.map(({ percentage }) => percentage));
  if (amount.times(smallest).div(100).lt(MIN_AMOUNT_PER_ASSET)) throw orderRefusal('AMOUNT_TOO_SMALL');
}

/** What goes into each asset, to the cent; the first takes what rounding leaves over. */
export function splitAmount(
  { allocations }: Pick<Basket, 'allocations'>,
  amount: Decimal,
): { ric: string; amount: Decimal }[] {
  const parts = allocations.map(({ ric, percentage }) => ({
    ric,
    amount: amount.times(percentage).div(100).toDecimalPlaces(2, Decimal.ROUND_DOWN),
  }));
  const left = amount.minus(sum(parts.map((part) => part.amount)));
  return parts.map((part, index) => (index === 0 ? { ...part, amount: part.amount.plus(left) } : part));
}
