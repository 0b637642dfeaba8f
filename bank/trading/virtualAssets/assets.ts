import { Decimal } from 'decimal.js';
import { forbidden } from '../../frame/BankError.ts';

/** What sets a virtual asset apart from the other instruments. Values are in US dollars. */
export interface VirtualAsset {
  readonly ric: string;
  readonly baseAsset: string;
  /** The share of its value that it may lose in a bad year. */
  readonly productVar: string;
  readonly quantityStep: string;
  /** Also the least that a sale may leave behind. */
  readonly minQuantity: string;
  readonly maxQuantity: string;
}

const ASSETS: readonly VirtualAsset[] = [
  {
    ric: 'BTCUSD.DA',
    baseAsset: 'BTC',
    productVar: '0.15',
    quantityStep: '0.000001',
    minQuantity: '0.0001',
    maxQuantity: '5',
  },
  {
    ric: 'ETHUSD.DA',
    baseAsset: 'ETH',
    productVar: '0.2',
    quantityStep: '0.00001',
    minQuantity: '0.002',
    maxQuantity: '100',
  },
  {
    ric: 'SKNUSD.DA',
    baseAsset: 'SKN',
    productVar: '0.3',
    quantityStep: '0.01',
    minQuantity: '0.5',
    maxQuantity: '20000',
  },
  {
    ric: 'TARNUSD.DA',
    baseAsset: 'TARN',
    productVar: '0.5',
    quantityStep: '1',
    minQuantity: '10',
    maxQuantity: '2000000',
  },
];

export const virtualAssets = () => ASSETS;

export const findVirtualAsset = (ric: string) => ASSETS.find((asset) => asset.ric === ric);

export function virtualAsset(ric: string): VirtualAsset {
  const asset = findVirtualAsset(ric);
  if (!asset) throw forbidden('virtual asset');
  return asset;
}

export const MIN_ORDER_VALUE = new Decimal(10);
export const MIN_PLAN_VALUE = new Decimal(50);
export const MAX_ORDER_VALUE = { MARKET: new Decimal(50_000), LIMIT: new Decimal(100_000) };
