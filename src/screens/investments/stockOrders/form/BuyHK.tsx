/*
 * Buys in lots through the shared order form, with the method fixed and the shortfall offer on.
 */
import type { OrderFormProps } from './OrderFormProps';
import { StockOrderForm } from './StockOrderForm';
import { StockOrderMethod } from './useStockOrderMethodSelector';

export const BuyHK = (props: OrderFormProps) => (
  <StockOrderForm {...props} method={StockOrderMethod.Lots} hasShortfallOffer />
);
