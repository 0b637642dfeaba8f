/*
 * Follows the transfer of stocks to another broker, stopping at successive points of one flow. Two
 * of its modals are also visited directly by their own routes.
 */
import type { Tour } from '../Tour.ts';

/**
 * Ends with the market chosen but not yet left: the broker stop presses next from there, while the
 * shares stop presses a stock's row.
 */
const toBroker = [
  { press: 'investments.stockTransferFlow.intro.start' },
  { press: 'common.cta.next' },
  { press: 'investments.stockTransferFlow.country.HK' },
] as const;

export const tour: Tour = [
  { route: 'InvestmentsStockTransferOutFlow' },
  { route: 'InvestmentsStockTransferOutFlow', name: 'no stocks', customer: 'frankie' },
  {
    route: 'InvestmentsStockTransferOutFlow',
    name: 'markets',
    steps: [{ press: 'investments.stockTransferFlow.intro.start' }, { press: 'common.cta.next' }],
  },
  {
    route: 'InvestmentsStockTransferOutFlow',
    name: 'broker',
    steps: [
      ...toBroker,
      { press: 'common.cta.next' },
      { see: 'investments.stockTransferFlow.brokerInputDetails.title' },
    ],
  },
  {
    route: 'InvestmentsStockTransferOutFlow',
    name: 'shares',
    steps: [...toBroker, { press: /\(00700\.HK\)/ }],
    reaches: 'InvestmentsStockTransferOutEditModal',
  },
  { route: 'InvestmentsStockTransferOutStockSelectionModal' },
  { route: 'InvestmentsStockTransferOutBrokerInputDetailsModal' },
];
