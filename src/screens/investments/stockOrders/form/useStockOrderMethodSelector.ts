/*
 * Holds whether an order is sized by shares or by money, and supplies the toggle that switches
 * between the two.
 */
import './texts';
import { useState } from 'react';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';

/** How an order's size is entered. Hong Kong trades in lots. */
export const StockOrderMethod = { Shares: 'Shares', Dollars: 'Dollars', Lots: 'Lots' } as const;
/**
 * The type shares its name with the constant and is the union of its values, so a new entry above
 * widens it too.
 */
export type StockOrderMethod = (typeof StockOrderMethod)[keyof typeof StockOrderMethod];

/**
 * The toggle has no tab for lots, so the state here is only ever Shares or Dollars. The component
 * is returned apart from its props, which must be passed to it for a press to reach the state.
 */
export function useStockOrderMethodSelector() {
  const t = useTranslation();
  const [selectedStockOrderMethod, setMethod] = useState<StockOrderMethod>(StockOrderMethod.Shares);
  return {
    StockOrderMethodToggle: TapToggle<StockOrderMethod>,
    stockOrderMethodToggleProps: {
      selectedKey: selectedStockOrderMethod,
      onPressTap: setMethod,
      options: [
        { ...commonTabOptionConfig, key: StockOrderMethod.Shares, label: t('investments.stockOrderMethod.shares') },
        { ...commonTabOptionConfig, key: StockOrderMethod.Dollars, label: t('investments.stockOrderMethod.dollars') },
      ],
    },
    selectedStockOrderMethod,
  };
}
