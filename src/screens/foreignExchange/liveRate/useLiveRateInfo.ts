/*
 * Turns a rate into what a display with a swap button needs: both currencies in order and the rate
 * between them.
 */
import { Decimal } from 'decimal.js';
import { useState } from 'react';

type Options<Currency> = { buyCurrency: Currency; sellCurrency: Currency; rate: number | undefined };

/** Reads "`displayRate` of the left currency for one of the right". */
export function useLiveRateInfo<Currency extends string>({ buyCurrency, sellCurrency, rate }: Options<Currency>) {
  const pair = `${sellCurrency}/${buyCurrency}`;
  const [direction, setDirection] = useState({ pair, isFlipped: false });
  // A new pair starts unflipped. Setting state while rendering makes React render again before
  // anything is drawn.
  if (direction.pair !== pair) setDirection({ pair, isFlipped: false });
  const { isFlipped } = direction;
  // Without a rate, or with 0, there is no inverse; 7.8 gives about 0.1282.
  const inverse = rate ? Decimal.div(1, rate).toNumber() : undefined;

  return {
    leftCurrency: isFlipped ? buyCurrency : sellCurrency,
    rightCurrency: isFlipped ? sellCurrency : buyCurrency,
    displayRate: isFlipped ? inverse : rate,
    flipCurrencies: () => setDirection({ pair, isFlipped: !isFlipped }),
  };
}
