/*
 * Declares the routes of the transfer-out flow with their params and presentation, and loads their
 * screens through a dynamic import.
 */
import { routesOf } from '#/core/navigation/routesOf';
import type { StockToTransferOut } from '../state/transferOutState';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    InvestmentsStockTransferOutFlow: undefined;
    /**
     * The stock is passed as it was when the modal was opened; later changes in the store don't
     * reach this param.
     */
    InvestmentsStockTransferOutEditModal: { stock: StockToTransferOut };
    InvestmentsStockTransferOutStockSelectionModal: undefined;
    InvestmentsStockTransferOutBrokerInputDetailsModal: undefined;
  }
}

const options = { presentation: 'modal' } as const;

export const transferOutRoutes = routesOf(async () => (await import('./screens')).screens, {
  InvestmentsStockTransferOutFlow: {},
  InvestmentsStockTransferOutEditModal: { options },
  InvestmentsStockTransferOutStockSelectionModal: { options },
  InvestmentsStockTransferOutBrokerInputDetailsModal: { options },
});
