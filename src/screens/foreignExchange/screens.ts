/*
 * Gathers the currency exchange stack and its screens into one record keyed by name, so that code
 * which registers them can take the whole set at once. The components come from the exchange,
 * limit order, live rate and result folders, and nothing is rendered or configured here.
 */
import { ForeignExchangeInputScreen } from './exchange/ForeignExchangeInputScreen';
import { ForeignExchangeInputsScreen } from './exchange/ForeignExchangeInputsScreen';
import { ForeignExchangeStack } from './ForeignExchangeStack';
import { ForeignExchangeLimitOrderDetailScreen } from './limitOrders/ForeignExchangeLimitOrderDetailScreen';
import { ForeignExchangeLimitOrderListScreen } from './limitOrders/ForeignExchangeLimitOrderListScreen';
import { ForeignExchangeTargetPriceConfirmationScreen } from './limitOrders/ForeignExchangeTargetPriceConfirmationScreen';
import { ForeignExchangeCurrenciesScreen } from './liveRate/ForeignExchangeCurrenciesScreen';
import { ForeignExchangeConfirmationScreen } from './result/ForeignExchangeConfirmationScreen';
import { ForeignExchangeFailScreen } from './result/ForeignExchangeFailScreen';

/**
 * A key is independent of its component's name: `ForeignExchangeInput` stays valid if the
 * component is renamed. Only the stack uses shorthand, so renaming that import would change its
 * key as well.
 */
export const screens = {
  ForeignExchangeStack,
  ForeignExchangeInputs: ForeignExchangeInputsScreen,
  ForeignExchangeInput: ForeignExchangeInputScreen,
  ForeignExchangeCurrencies: ForeignExchangeCurrenciesScreen,
  ForeignExchangeConfirmation: ForeignExchangeConfirmationScreen,
  ForeignExchangeFail: ForeignExchangeFailScreen,
  ForeignExchangeTargetPriceConfirmation: ForeignExchangeTargetPriceConfirmationScreen,
  ForeignExchangeLimitOrderList: ForeignExchangeLimitOrderListScreen,
  ForeignExchangeLimitOrderDetail: ForeignExchangeLimitOrderDetailScreen,
};
