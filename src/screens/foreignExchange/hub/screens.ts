import { ForeignExchangeRateDetailScreen } from '../rates/ForeignExchangeRateDetailScreen';
import { SavedRatesCustomization } from '../rates/SavedRatesCustomization';
import { ForeignExchangeRecurringConfirmationScreen } from '../recurringOrders/ForeignExchangeRecurringConfirmationScreen';
import { ForeignExchangeRecurringExecutionDetailScreen } from '../recurringOrders/ForeignExchangeRecurringExecutionDetailScreen';
import { ForeignExchangeRecurringOrderDetailScreen } from '../recurringOrders/ForeignExchangeRecurringOrderDetailScreen';
import { ForeignExchangeRecurringOrderListScreen } from '../recurringOrders/ForeignExchangeRecurringOrderListScreen';
import { FcyCustomizationScreen } from './currencies/FcyCustomizationScreen';
import { ForeignExchangeAccountsScreen } from './currencies/ForeignExchangeAccountsScreen';
import { ForeignExchangeHubScreen, ForeignExchangeHubScreenV2 } from './hubScreens';

export const screens = {
  ForeignExchangeHub: ForeignExchangeHubScreen,
  ForeignExchangeHubV2: ForeignExchangeHubScreenV2,
  ForeignExchangeAccounts: ForeignExchangeAccountsScreen,
  FcyCustomization: FcyCustomizationScreen,
  ForeignExchangeRateDetail: ForeignExchangeRateDetailScreen,
  SavedRatesCustomization,
  ForeignExchangeRecurringConfirmation: ForeignExchangeRecurringConfirmationScreen,
  ForeignExchangeRecurringOrderList: ForeignExchangeRecurringOrderListScreen,
  ForeignExchangeRecurringOrderDetail: ForeignExchangeRecurringOrderDetailScreen,
  ForeignExchangeRecurringExecutionDetail: ForeignExchangeRecurringExecutionDetailScreen,
};
