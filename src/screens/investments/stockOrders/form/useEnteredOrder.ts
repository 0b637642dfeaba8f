import { useRef, useState } from 'react';
import { InvestmentOrderTerm, InvestmentOrderType } from '#/core/graphql/schema.generated';
import type { EditModeParams } from './EditModeParams';
import type { OrderTypeOptions } from './orderTypeOptions';

type Options = {
  orderTypeOptions: OrderTypeOptions;
  quotes: { lastTradePrice?: number | null };
  editModeParams?: EditModeParams;
};

/** How much is ordered. */
function useEnteredSize(initialShares = 0) {
  const [shares, setShares] = useState(initialShares);
  const [typedDollars, setTypedDollars] = useState(0);
  // A part of what there is: so many shares, also where money is entered. Their price would not lead back to them.
  const [chosenShares, setChosenShares] = useState<number>();
  const [chosenAtPrice, setChosenAtPrice] = useState<number>();
  const entries = useRef(0);
  return {
    shares,
    typedDollars,
    chosenShares,
    chosenAtPrice,
    setShares(value: number) {
      setShares(value);
      if (value === shares) return;
      setChosenShares(undefined);
      entries.current += 1;
    },
    setDollars(value: number) {
      setTypedDollars(value);
      setChosenShares(undefined);
      entries.current += 1;
    },
    /** Gives whatever waits for an answer a way to tell whether the customer has entered something meanwhile. */
    watch() {
      const before = entries.current;
      return () => entries.current > before;
    },
    /** `price` is the limit that decided how many shares they are. */
    choose(value: number, dollars: number, price?: number) {
      setShares(value);
      setTypedDollars(dollars);
      setChosenShares(value);
      setChosenAtPrice(price);
    },
  };
}

/** All that the customer enters. It outlives the form where the order can become a plan, and an order again. */
export function useEnteredOrder({ orderTypeOptions, quotes, editModeParams }: Options) {
  const size = useEnteredSize(editModeParams?.unexecutedQuantity);
  const [orderType, setOrderType] = useState(
    orderTypeOptions.find(({ isDisabled }) => !isDisabled)?.type ?? InvestmentOrderType.Limit,
  );
  const [limitPrice, setLimitPrice] = useState(editModeParams?.priceLimit ?? quotes.lastTradePrice ?? 0);
  // A new order stands as long as the market allows, until the customer says otherwise.
  const [term, setTerm] = useState<InvestmentOrderTerm>(
    editModeParams ? (editModeParams.orderTerm ?? InvestmentOrderTerm.Day) : InvestmentOrderTerm.Gtd,
  );
  const [lastDay, setLastDay] = useState<Date>();
  return { size, orderType, setOrderType, limitPrice, setLimitPrice, term, setTerm, lastDay, setLastDay };
}

export type EnteredOrder = ReturnType<typeof useEnteredOrder>;
