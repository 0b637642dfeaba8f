import type { Feature } from '#/core/features/feature';
import { mutualFundReducer } from '#/store/mutualFunds/mutualFundsSlice';

export const mutualFundsFeature: Feature = {
  name: 'mutualFunds',
  reducers: { mutualFunds: mutualFundReducer },
  // Whether funds can be traded at all holds for everybody, and the investment hub asks again whenever it opens.
  keepsStateAtLogout: ['mutualFunds'],
};
