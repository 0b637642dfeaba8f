import { Decimal } from 'decimal.js';
import { toDecimal } from '#/components/numbers/decimalText';
import type { InvestmentCurrency } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { MIN_ORDER_AMOUNT_PER_ASSET, ORDER_CURRENCY } from '#/domain/investments/baskets/constants';

export interface AssetBasketAllocatedAsset {
  ric: string;
  /** The last price of a share in US dollars; 0 when it is unknown. */
  price: number;
  /** Per cent of the order's amount. */
  allocationPercentage: number;
}

export type TemplateHolding = {
  ric?: string | null;
  price?: string | null;
  allocationPercentage?: number | null;
  currency?: InvestmentCurrency | null;
};

const LOG = { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_ASSET_BASKET };

const priceOf = (text: string | null | undefined) => toDecimal(text)?.toNumber() ?? 0;

/** What can be ordered of a template. Its weights only admit an asset: the customer sets their own. */
export function getValidAllocatedAssets(templateHoldings: readonly TemplateHolding[]): AssetBasketAllocatedAsset[] {
  const incomplete: TemplateHolding[] = [];
  const mismatched: TemplateHolding[] = [];
  const assets: AssetBasketAllocatedAsset[] = [];
  for (const holding of templateHoldings) {
    const { ric, price, allocationPercentage, currency } = holding;
    if (!ric || !price || !allocationPercentage) incomplete.push(holding);
    else if (currency !== ORDER_CURRENCY) mismatched.push(holding);
    else assets.push({ ric, price: priceOf(price), allocationPercentage: 0 });
  }

  if (incomplete.length > 0) {
    const message = 'Investment Basket order: Holdings filtered due to undefined required properties';
    Logger.warn(message, { holdings: incomplete }, LOG);
  }
  if (mismatched.length > 0) {
    const data = { holdings: mismatched, expectedCurrency: ORDER_CURRENCY };
    Logger.warn('Investment Basket order: Holdings filtered due to currency mismatch', data, LOG);
  }
  return assets;
}

/** The shares of a basket that the customer has ordered before, at today's prices. */
export function parseBasketAllocatedAssets(
  allocations: readonly { ric: string; percentage: number }[],
  pricedAssets: readonly { ric: string; price?: string | null }[] | undefined,
): AssetBasketAllocatedAsset[] {
  if (!pricedAssets) return [];
  const prices = new Map(pricedAssets.map(({ ric, price }) => [ric, priceOf(price ?? '0')]));
  return allocations.map(({ ric, percentage }) => ({
    ric,
    price: prices.get(ric) ?? 0,
    allocationPercentage: percentage,
  }));
}

/** The customer's own shares outlast a refresh of the prices. */
export const atLatestPrices = (
  assets: readonly AssetBasketAllocatedAsset[],
  offered: readonly AssetBasketAllocatedAsset[],
): AssetBasketAllocatedAsset[] =>
  assets.map((asset) => ({ ...asset, price: offered.find(({ ric }) => ric === asset.ric)?.price ?? asset.price }));

export const calculateAllocatedAmount = (totalAmount: number, percentage: number | undefined): number =>
  new Decimal(percentage ?? 0).div(100).times(totalAmount).toNumber();

export const calculateEstimatedSharesValue = (amount: number, price: number): number =>
  price > 0 ? new Decimal(amount).div(price).toNumber() : 0;

export const getAllocatedPercentage = (assets: readonly AssetBasketAllocatedAsset[]): number =>
  assets.reduce((total, { allocationPercentage }) => total.plus(allocationPercentage), new Decimal(0)).toNumber();

/** Whole per cents that add up to exactly 100: the first assets take what is left over. */
function splitBy(
  assets: readonly AssetBasketAllocatedAsset[],
  weightOf: (asset: AssetBasketAllocatedAsset) => number,
): AssetBasketAllocatedAsset[] {
  const total = assets.reduce((sum, asset) => sum + weightOf(asset), 0);
  const shares = assets.map((asset) => (total ? Math.floor((100 * weightOf(asset)) / total) : 0));
  let left = total ? 100 - shares.reduce((sum, share) => sum + share, 0) : 0;
  return assets.map((asset, index) => {
    const extra = left > 0 && weightOf(asset) > 0 ? 1 : 0;
    left -= extra;
    return { ...asset, allocationPercentage: (shares[index] ?? 0) + extra };
  });
}

export const splitEqually = (assets: readonly AssetBasketAllocatedAsset[]) => splitBy(assets, () => 1);

/** In the proportions of the basket itself, also where the customer has left some of its stocks out. */
export const splitAsInBasket = (
  assets: readonly AssetBasketAllocatedAsset[],
  templateHoldings: readonly TemplateHolding[],
) => splitBy(assets, (asset) => templateHoldings.find(({ ric }) => ric === asset.ric)?.allocationPercentage ?? 0);

/** Says nothing before the customer has begun, so that a new form shows no errors. */
export function useAllocatedAssetAmountCheck({
  allocatedAssets,
  totalOrderAmount,
  hasUserInteracted,
}: {
  allocatedAssets: readonly AssetBasketAllocatedAsset[];
  totalOrderAmount: number;
  hasUserInteracted: boolean;
}) {
  const assetsBelowMinimum: Record<string, boolean> = {};
  for (const { ric, allocationPercentage } of allocatedAssets) {
    const amount = calculateAllocatedAmount(totalOrderAmount, allocationPercentage);
    assetsBelowMinimum[ric] = hasUserInteracted && amount < MIN_ORDER_AMOUNT_PER_ASSET;
  }
  return { assetsBelowMinimum, hasAnyAssetBelowMinimum: Object.values(assetsBelowMinimum).includes(true) };
}
