import type { Domain } from '../../frame/domain.ts';

export const holdings: Domain = {
  name: 'holdings',
  seed(bank) {
    Object.assign(bank.state, { positions: [], unitHolds: [], trades: [] });
  },
};
