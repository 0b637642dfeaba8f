/*
 * Ties each route name of the transfer-out flow to the component that draws it. `routes.ts` loads
 * this module dynamically and reads `screens` from it, so a route added there needs an entry under
 * the same key here.
 */
import { InvestmentsStockTransferOutBrokerInputDetailsModalScreen } from './broker/InvestmentsStockTransferOutBrokerInputDetailsModalScreen';
import { InvestmentsStockTransferOutScreen } from './InvestmentsStockTransferOutScreen';
import { InvestmentsStockTransferOutEditModalScreen } from './stocks/InvestmentsStockTransferOutEditModalScreen';
import { InvestmentsStockTransferOutStockSelectionModalScreen } from './stocks/InvestmentsStockTransferOutStockSelectionModalScreen';

export const screens = {
  InvestmentsStockTransferOutFlow: InvestmentsStockTransferOutScreen,
  InvestmentsStockTransferOutEditModal: InvestmentsStockTransferOutEditModalScreen,
  InvestmentsStockTransferOutStockSelectionModal: InvestmentsStockTransferOutStockSelectionModalScreen,
  InvestmentsStockTransferOutBrokerInputDetailsModal: InvestmentsStockTransferOutBrokerInputDetailsModalScreen,
};
