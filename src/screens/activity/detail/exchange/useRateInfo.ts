import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { addCommas } from '#/components/numbers/decimalText';
import { SIGNIFICANT_FIGURES } from '#/components/numbers/money';

export type RateProps = {
  buyCurrency: string;
  sellCurrency: string;
  /** Units sold for one unit bought. */
  rate: number;
};

/** Starts the way round in which the rate is at least one, as people quote it. */
export function useRateInfo({ buyCurrency, sellCurrency, rate }: RateProps) {
  const [isFlipped, setIsFlipped] = useState(false);
  const isInverse = (rate > 0 && rate < 1) !== isFlipped;

  return {
    leftCurrency: isInverse ? sellCurrency : buyCurrency,
    rightCurrency: isInverse ? buyCurrency : sellCurrency,
    displayRate: isInverse && rate > 0 ? Decimal.div(1, rate).toNumber() : rate,
    displayOriginalRate: rate,
    flipCurrencies: () => setIsFlipped(!isFlipped),
  };
}

export const formatRate = (rate: number) =>
  rate === 1 ? '1.00' : addCommas(new Decimal(rate).toPrecision(SIGNIFICANT_FIGURES));
