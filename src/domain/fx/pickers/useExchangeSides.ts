import { useState } from 'react';
import type { Selection } from './Selection';

const moved = (own: Selection, { currency, id, isStaticAccount }: Selection) => ({
  ...own,
  currency,
  id,
  isStaticAccount,
});

/** The two sides never share a currency: choosing the other side's hands it this side's. */
export function useExchangeSides(initSellSelection: Selection, initBuySelection: Selection) {
  const [{ sell, buy }, setSides] = useState({ sell: initSellSelection, buy: initBuySelection });

  return {
    sell,
    buy,
    setSell: (chosen: Selection) =>
      setSides({ sell: chosen, buy: chosen.currency === buy.currency ? moved(buy, sell) : buy }),
    setBuy: (chosen: Selection) =>
      setSides({ buy: chosen, sell: chosen.currency === sell.currency ? moved(sell, buy) : sell }),
    swap: () => setSides({ sell: moved(sell, buy), buy: moved(buy, sell) }),
  };
}

export type ExchangeSidesState = ReturnType<typeof useExchangeSides>;
