import type { Feature } from '#/core/features/feature';
import { mutualFundReducer } from './mutualFundsSlice';
import { mutualFundRoutes } from './routes';

export const mutualFundsFeature: Feature = {
  name: 'mutualFunds',
  routes: mutualFundRoutes,
  reducers: { mutualFunds: mutualFundReducer },
  // Whether funds can be traded at all holds for everybody, and the investment hub asks again whenever it opens.
  keepsStateAtLogout: ['mutualFunds'],
  errors: async () => (await import('./common/MutualFundsErrors')).MutualFundsErrors,
};
