import type { Tour } from '../Tour.ts';

const basket = { source: 'THEMES', name: 'clean energy' } as const;

export const tour: Tour = [
  { route: 'InvestmentsAssetBasketThemesList' },
  { route: 'InvestmentsAssetBasketTopInvestorsList' },
  { route: 'InvestmentsAssetBasketDetailScreen', params: basket },
  { route: 'InvestmentsAssetBasketOrderScreen', params: basket },
  {
    route: 'InvestmentsAssetBasketOrderSuccessScreen',
    params: {
      basketName: 'Clean energy basket',
      frequencyLabel: 'Monthly on the 1st, 15th',
      orderAmount: 300,
      orderCurrencyLabel: 'USD',
      isRecurring: true,
      isEditMode: false,
    },
  },
];
