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
export function useRateInfo({ buyCurrency, sellCurrency, rate, originalRate }: RateProps & { originalRate?: number }) {
  const [isFlipped, setIsFlipped] = useState(false);
  const isInverse = (rate > 0 && rate < 1) !== isFlipped;

  const turned = (value: number) => (isInverse && value > 0 ? Decimal.div(1, value).toNumber() : value);

  return {
    leftCurrency: isInverse ? sellCurrency : buyCurrency,
    rightCurrency: isInverse ? buyCurrency : sellCurrency,
    displayRate: turned(rate),
    displayOriginalRate: originalRate === undefined ? undefined : turned(originalRate),
    flipCurrencies: () => setIsFlipped(!isFlipped),
  };
}

export const formatRate = (rate: number) =>
  rate === 1 ? '1.00' : addCommas(new Decimal(rate).toPrecision(SIGNIFICANT_FIGURES));

/** "1 USD = 7.7825 HKD", whichever of the two is bought. */
export const writeRate = ({ buyCurrency, sellCurrency, rate }: RateProps) =>
  rate > 0 && rate < 1
    ? `1 ${sellCurrency} = ${formatRate(Decimal.div(1, rate).toNumber())} ${buyCurrency}`
    : `1 ${buyCurrency} = ${formatRate(rate)} ${sellCurrency}`;
