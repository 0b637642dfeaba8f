import { Decimal } from 'decimal.js';
import { decimalPlacesOf } from '../activities/ledger.ts';
import { customerFlags } from '../base/flags.ts';
import { invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import { charged, credited } from '../frame/rounding.ts';
import type { FxInputType, FxPricingMode, MarkupCategory } from '../frame/schema.generated.ts';
import { membershipsOf } from '../rewards/memberships.ts';
import { crossRate, type Pair, RATE_DIGITS } from './market.ts';
import { type Currency, HKD_PER_UNIT, isCurrency } from './rates.ts';

export const STANDARD_FEE = '0.003';
const DISCOUNTED_FEE = '0.002';
export const BASE_MARKUP = '0.002';
const VOLUME_DISCOUNT = '0.0004';
const KIV_PLUS_DISCOUNT = '0.0008';
/** Half the usual markup; no fee for buying yen is higher either. */
export const YEN_PROMOTION = '0.001';
/** What yen cost a member who sells a widely traded currency. */
const KIV_PLUS_YEN_PROMOTION = '0.0008';
const TIME_DEPOSIT_MARKUP = '0.0005';
const KIV_PLUS_TIME_DEPOSIT_MARKUP = '0.0003';

/** The bank deals in too little of these to give a volume discount. */
const THINLY_TRADED: readonly Currency[] = ['THB', 'NZD', 'CHF'];
const LIMITS_IN_HKD = { min: 1, max: 1_000_000 };

export interface Price {
  /** Units sold for one unit bought. */
  rate: string;
  /** A share of the converted amount; 0 under markup pricing. */
  fee: string;
  /** The rate before the markup, if there is one. */
  baseRate?: string;
}

export function pairOf({ buyCurrency, sellCurrency }: Record<keyof Pair, string>): Pair {
  if (isCurrency(buyCurrency) && isCurrency(sellCurrency) && buyCurrency !== sellCurrency) {
    return { buyCurrency, sellCurrency };
  }
  throw invalidInput('The bank does not deal in this pair.');
}

/** Round figures near the limits in Hong Kong dollars. They bound the amount that is sold. */
export function exchangeLimitsOf(currency: Currency) {
  const near = (hkd: number, rounding: Decimal.Rounding) =>
    Decimal.div(hkd, HKD_PER_UNIT[currency]).toSignificantDigits(2, rounding);
  return {
    minExchangeLimit: near(LIMITS_IN_HKD.min, Decimal.ROUND_UP).ceil(),
    maxExchangeLimit: near(LIMITS_IN_HKD.max, Decimal.ROUND_DOWN),
  };
}

const pricingModeOf = (bank: Bank, customerId: string): FxPricingMode =>
  customerFlags(bank, customerId).fx_pricing_v2 ? 'MARKUP' : 'FEE';

const hasVolumeDiscount = ({ buyCurrency, sellCurrency }: Pair) =>
  !THINLY_TRADED.includes(buyCurrency) && !THINLY_TRADED.includes(sellCurrency);

function discountsOf(bank: Bank, customerId: string, pair: Pair, category: MarkupCategory) {
  const isMember = Boolean(membershipsOf(bank, customerId).kivPlusPlan);
  if (category === 'TIME_DEPOSIT') {
    return { promotionalOverriddenMarkup: isMember ? KIV_PLUS_TIME_DEPOSIT_MARKUP : TIME_DEPOSIT_MARKUP };
  }
  const volumeBasedMarkupDiscount = hasVolumeDiscount(pair) ? VOLUME_DISCOUNT : '0';
  const kivPlusMarkupDiscount = isMember ? KIV_PLUS_DISCOUNT : '0';
  const markup = new Decimal(BASE_MARKUP).minus(volumeBasedMarkupDiscount).minus(kivPlusMarkupDiscount);
  // A promotion never costs a member more than the usual price.
  const promotion = isMember ? KIV_PLUS_YEN_PROMOTION : YEN_PROMOTION;
  if (pair.buyCurrency === 'JPY' && markup.gt(promotion)) return { promotionalOverriddenMarkup: promotion };
  return { volumeBasedMarkupDiscount, kivPlusMarkupDiscount };
}

type Terms = { pricingMode?: FxPricingMode; markupCategory?: MarkupCategory; at?: string };

/** The one table behind live rates, quotes and orders: what this customer pays for a pair, now or at an instant. */
export function priceOf(bank: Bank, customerId: string, pair: Pair, terms: Terms = {}) {
  const { pricingMode = pricingModeOf(bank, customerId), markupCategory = 'STANDARD', at } = terms;
  const baseRate = crossRate(bank, pair, at).toFixed();
  const discounts = discountsOf(bank, customerId, pair, pricingMode === 'FEE' ? 'STANDARD' : markupCategory);
  const { promotionalOverriddenMarkup, volumeBasedMarkupDiscount = 0, kivPlusMarkupDiscount = 0 } = discounts;
  const markup = new Decimal(promotionalOverriddenMarkup ?? BASE_MARKUP)
    .minus(volumeBasedMarkupDiscount)
    .minus(kivPlusMarkupDiscount);
  if (pricingMode === 'FEE') {
    const standardFee = hasVolumeDiscount(pair) ? DISCOUNTED_FEE : STANDARD_FEE;
    const usualFee = Decimal.sub(standardFee, kivPlusMarkupDiscount);
    // Yen costs the same with either kind of price.
    const fee = (pair.buyCurrency === 'JPY' ? markup : usualFee).toFixed();
    return { rate: baseRate, fee, originalFee: STANDARD_FEE };
  }

  const rate = markup.plus(1).times(baseRate).toSignificantDigits(RATE_DIGITS).toFixed();
  return {
    rate,
    fee: '0',
    originalFee: '0',
    baseRate,
    markup: markup.toFixed(),
    baseMarkup: BASE_MARKUP,
    ...discounts,
  };
}

/**
 * Both sides from the one that the customer named. The fee is part of the amount that is sold. They are rounded to the
 * nearest unit, unless a small amount would then buy more than it is worth before the bank's margin.
 */
export function amountsOf({ rate, fee, baseRate = rate }: Price, pair: Pair, side: FxInputType, amount: Decimal.Value) {
  const [soldPlaces, boughtPlaces] = [decimalPlacesOf(pair.sellCurrency), decimalPlacesOf(pair.buyCurrency)];
  const inSold = (value: Decimal) => value.toDecimalPlaces(soldPlaces);
  const named = new Decimal(amount);
  if (side === 'BUY') {
    const feeAmount = inSold(named.times(rate).times(fee));
    const sellAmount = inSold(named.times(rate).plus(feeAmount));
    return {
      buyAmount: named,
      feeAmount,
      sellAmount: Decimal.max(sellAmount, charged(named.times(baseRate), soldPlaces)),
    };
  }
  const feeAmount = inSold(named.times(fee).div(Decimal.add(1, fee)));
  const buyAmount = named.minus(feeAmount).div(rate).toDecimalPlaces(boughtPlaces);
  return {
    sellAmount: named,
    feeAmount,
    buyAmount: Decimal.min(buyAmount, credited(named.div(baseRate), boughtPlaces)),
  };
}
