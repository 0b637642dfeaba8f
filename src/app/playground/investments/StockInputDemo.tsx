/*
 * Shows the stock order amount input on its own, with a made-up Hong Kong stock and a fixed buy
 * limit order. Control runs one way: the entry hook holds what is typed, the method hook turns
 * that entry and the stock into an order object, and the input draws the order.
 */
import {
  InvestmentCurrency,
  InvestmentExchangeCountryCode,
  InvestmentOrderDirection,
  InvestmentOrderType,
  InvestmentSecuritiesType,
} from '#/core/graphql/schema.generated';
import { StockOrderMethodInput } from '#/screens/investments/stockOrders/form/StockOrderMethodInput';
import { useEnteredOrder } from '#/screens/investments/stockOrders/form/useEnteredOrder';
import { useStockOrderMethodInput } from '#/screens/investments/stockOrders/form/useStockOrderMethodInput';
import { StockOrderMethod } from '#/screens/investments/stockOrders/form/useStockOrderMethodSelector';
import type { OrderStockInfo } from '#/screens/investments/stockOrders/quotes/useInvestmentOrderData';

/**
 * Only the exchange, currency, security type, fractional trading and order types carry real
 * choices; the other fields are blank, null or false to satisfy the generated type.
 */
const SAMPLE: OrderStockInfo = {
  __typename: 'StockInfo',
  ric: '',
  ticker: '',
  exchangeCountryCode: InvestmentExchangeCountryCode.Hk,
  tradingCurrency: InvestmentCurrency.Hkd,
  stockNameEn: '',
  stockNameZhHk: null,
  securitiesType: InvestmentSecuritiesType.OrdinaryStock,
  industrySector: null,
  industryGroup: null,
  lotSize: null,
  supportFractionalTrading: true,
  availableOrderTypes: [InvestmentOrderType.Limit],
  isRightsIssue: false,
  baseAsset: null,
  etfTypeByKiv: null,
  etfData: null,
};

export function StockInputDemo() {
  // The hook and the input both take this one value, so they cannot disagree about the method.
  const method = StockOrderMethod.Shares;
  // Both hooks read this same price, so the entry and the order work from one quote.
  const quotes = { lastTradePrice: 1 };
  const entry = useEnteredOrder({ orderTypeOptions: [], quotes });
  const order = useStockOrderMethodInput({
    info: SAMPLE,
    quotes,
    entry,
    orderDirection: InvestmentOrderDirection.Buy,
    selectedOrderType: InvestmentOrderType.Limit,
    selectedStockOrderMethod: method,
    isOddLotOrder: false,
    available: 10,
  });
  return <StockOrderMethodInput order={order} info={SAMPLE} method={method} />;
}
