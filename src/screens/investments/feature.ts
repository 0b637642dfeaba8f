import type { Feature } from '#/core/features/feature';
import { investmentsReducer } from '#/store/investments/investmentsSlice';

export const investmentsFeature: Feature = {
  name: 'investments',
  reducers: { investments: investmentsReducer },
  events: async () => (await import('./account/investmentEvents')).investmentEvents,
};
