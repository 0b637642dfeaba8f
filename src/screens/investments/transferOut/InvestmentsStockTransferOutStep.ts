/** In the order in which the customer takes them. */
export const InvestmentsStockTransferOutStep = {
  INTRO: 'INTRO',
  DETAILS: 'DETAILS',
  STOCK_COUNTRY_SELECTION: 'STOCK_COUNTRY_SELECTION',
  STOCK_SELECTION: 'STOCK_SELECTION',
  BROKER_INPUT_DETAILS: 'BROKER_INPUT_DETAILS',
  CONFIRMATION: 'CONFIRMATION',
  SUCCESS: 'SUCCESS',
} as const;
export type InvestmentsStockTransferOutStep =
  (typeof InvestmentsStockTransferOutStep)[keyof typeof InvestmentsStockTransferOutStep];

export const TRANSFER_OUT_STEPS = Object.values(InvestmentsStockTransferOutStep);
