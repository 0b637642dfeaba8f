/*
 * Gives the bank the empty state lists that holdings.ts and trade.ts fill, and tells whether a
 * customer owns any units.
 */
import type { Domain } from '../../frame/domain.ts';
import { holdingsOf } from './holdings.ts';

export const holdings: Domain = {
  name: 'holdings',
  investmentsOf: (bank, customerId) => ({
    isInvested: holdingsOf(bank, customerId).length > 0,
    hasOpenOrders: false,
  }),
  histories: ({ trades, unitMoves }) => [trades, unitMoves],
  seed(bank) {
    Object.assign(bank.state, { positions: [], unitMoves: [], unitHolds: [], trades: [] });
  },
};
