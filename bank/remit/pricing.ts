import { Decimal } from 'decimal.js';
import { decimalPlacesOf, sum } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import { charged, credited } from '../frame/rounding.ts';
import type { RemittanceFeeType } from '../frame/schema.generated.ts';
import { HOUR, later } from '../frame/time.ts';
import { crossRate } from '../fx/market.ts';
import { type Currency, hkdPerUnit } from '../fx/rates.ts';
import { membershipsOf } from '../rewards/memberships.ts';

/** Its size is in Hong Kong dollars, or a share of the amount for a percentage. */
type Fee = readonly [type: RemittanceFeeType, size: string];
type Corridor = { fee: Fee; recipientFee?: Fee; hours: number; promotion?: string; maxTarget?: number };

export const FX_FEE = '0.004';
export const RENMINBI_FEE = '0.002';
/** In Hong Kong dollars, for the payee's bank. */
export const US_BANK_FEE = '12';
const KIV_PLUS_DISCOUNT = '0.5';
const USUAL: Corridor = { fee: ['FIXED', '25'], hours: 24 };
const CORRIDORS: Partial<Record<Currency, Corridor>> = {
  GBP: { fee: ['FIXED', '15'], hours: 2, promotion: '0.0016' },
  EUR: { fee: ['FIXED', '15'], hours: 4 },
  USD: { fee: ['FIXED', '20'], recipientFee: ['QUOTE', US_BANK_FEE], hours: 24 },
  JPY: { fee: ['QUOTE', '18'], hours: 48, maxTarget: 1_000_000 },
  CNY: { fee: ['PERCENTAGE', RENMINBI_FEE], hours: 0.5, maxTarget: 50_000 },
};
export const FLAT_FEES_IN_HKD: readonly number[] = [USUAL, ...Object.values(CORRIDORS)]
  .flatMap(({ fee: [type, size] }) => (type === 'PERCENTAGE' ? [] : [Number(size)]))
  .sort((one, other) => one - other);

const RANGE_IN_HKD = { min: 100, max: 500_000 };

/** What others charge: a share of the amount, and Hong Kong dollars on top. */
const PROVIDERS = [
  ['Harbour Union', '0.018', 100],
  ['Victoria Savings', '0.015', 120],
  ['Lantau Trust', '0.012', 65],
  ['Peak Commercial', '0.02', 50],
  ['Junk Bay Money', '0.011', 30],
  ['Swallow Transfer', '0.009', 25],
  ['Paper Kite Pay', '0.007', 20],
  ['Tramline Remit', '0.006', 15],
  ['Egret Exchange', '0.003', 5],
  ['Minnow', '0.002', 0],
] as const;

export interface Terms {
  readonly sourceCurrency: Currency;
  readonly targetCurrency: Currency;
  /** The side whose amount the customer named. */
  readonly side: 'source' | 'target';
  readonly amount: string;
}

export function rangeOf(currency: Currency) {
  const near = (hkd: number) => Decimal.div(hkd, hkdPerUnit(currency)).toSignificantDigits(2, Decimal.ROUND_DOWN);
  return { minAmount: near(RANGE_IN_HKD.min), maxAmount: near(RANGE_IN_HKD.max) };
}

export type RemitPrice = ReturnType<typeof priceRemittance>;

/** The one table behind quotes and the runs of instructions. What is paid is always the fees plus what is converted. */
export function priceRemittance(
  bank: Bank,
  customerId: string,
  { sourceCurrency, targetCurrency, side, amount }: Terms,
) {
  const { fee, recipientFee, hours, promotion, maxTarget } = CORRIDORS[targetCurrency] ?? USUAL;
  const round = (value: Decimal) => charged(value, decimalPlacesOf(sourceCurrency));
  const fromHkd = (hkd: Decimal.Value) => round(Decimal.div(hkd, hkdPerUnit(sourceCurrency)));
  const shareOf = (each?: Fee) => (each?.[0] === 'PERCENTAGE' ? each[1] : '0');
  const flatOf = (each?: Fee) => fromHkd(each && each[0] !== 'PERCENTAGE' ? each[1] : 0);

  const rate = crossRate(bank, { buyCurrency: targetCurrency, sellCurrency: sourceCurrency });
  const discountRate = membershipsOf(bank, customerId).kivPlusPlan ? KIV_PLUS_DISCOUNT : undefined;
  const fxFeeRate = Decimal.sub(1, discountRate ?? 0).times(promotion ?? FX_FEE);
  const shares = sum([fxFeeRate, shareOf(fee), shareOf(recipientFee)]);
  const gross =
    side === 'source'
      ? new Decimal(amount)
      : sum([rate.times(amount), flatOf(fee), flatOf(recipientFee)]).div(Decimal.sub(1, shares));
  const charge = (each?: Fee) => round(gross.times(shareOf(each))).plus(flatOf(each));
  const fxFeeAmount = round(gross.times(fxFeeRate));
  const feeAmount = sum([fxFeeAmount, charge(fee), charge(recipientFee)]);
  const sourceAmount = side === 'source' ? gross : round(rate.times(amount)).plus(feeAmount);
  const targetAmount =
    side === 'target'
      ? new Decimal(amount)
      : credited(Decimal.max(gross.minus(feeAmount), 0).div(rate), decimalPlacesOf(targetCurrency));
  const isDiscounted = !fxFeeRate.eq(FX_FEE);

  function findObstacle() {
    const maxAmount = maxTarget ?? rangeOf(targetCurrency).maxAmount.toNumber();
    if (targetAmount.gt(maxAmount))
      return {
        code: 'TARGET_AMOUNT_MAX_LIMIT',
        limitDetails: { maxAmount: String(maxAmount), currency: targetCurrency },
      } as const;
    return sourceAmount.lt(rangeOf(sourceCurrency).minAmount) ? ({ code: 'AMOUNT_TOO_SMALL' } as const) : null;
  }

  return {
    sourceCurrency,
    targetCurrency,
    side,
    sourceAmount: sourceAmount.toFixed(),
    targetAmount: targetAmount.toFixed(),
    feeAmount: feeAmount.toFixed(),
    rate: rate.toFixed(),
    estimatedDelivery: later(bank.clock.now(), hours * HOUR),
    fxFeeAmount: fxFeeAmount.toFixed(),
    fxFeeRate: fxFeeRate.toFixed(),
    originalFxFeeAmount: isDiscounted ? round(gross.times(FX_FEE)).toFixed() : null,
    originalFxFeeRate: isDiscounted ? FX_FEE : null,
    remittanceFeeType: fee[0],
    remittanceFeeAmount: charge(fee).toFixed(),
    remittanceFeeRate: shareOf(fee),
    recipientFeeType: recipientFee?.[0],
    recipientFeeAmount: charge(recipientFee).toFixed(),
    recipientFeeRate: shareOf(recipientFee),
    promotionalFxFeeDiscountDetails: promotion ? { override: promotion } : null,
    kivPlusFxFeeDiscount: discountRate ? { discountRate } : null,
    disabledReason: findObstacle(),
  };
}

export const compareWithOthers = ({ sourceAmount, sourceCurrency, feeAmount }: RemitPrice) =>
  PROVIDERS.map(([provider, share, flat]) => {
    const theirs = Decimal.mul(sourceAmount, share).plus(Decimal.div(flat, hkdPerUnit(sourceCurrency)));
    return {
      provider,
      amounts: { amountDelta: Decimal.sub(feeAmount, theirs).toDecimalPlaces(decimalPlacesOf(sourceCurrency)) },
    };
  });
