/*
 * Sells through the shared form by the method the customer selects. One hook feeds both the toggle
 * and the form, so the two agree.
 */
import type { OrderFormProps } from './OrderFormProps';
import { StockOrderForm } from './StockOrderForm';
import { useStockOrderMethodSelector } from './useStockOrderMethodSelector';

export function SellUS(props: OrderFormProps) {
  const { StockOrderMethodToggle, stockOrderMethodToggleProps, selectedStockOrderMethod } =
    useStockOrderMethodSelector();
  return (
    <StockOrderForm
      {...props}
      method={selectedStockOrderMethod}
      methodToggle={<StockOrderMethodToggle {...stockOrderMethodToggleProps} />}
    />
  );
}
