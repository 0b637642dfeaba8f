/*
 * Declares what the account pages take as params and maps each route name to a loader for its
 * screen. A dynamic import in each loader keeps a screen's module from being loaded until its
 * route asks for it.
 */
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { routesOf } from '#/core/navigation/routesOf';

type CurrencyAccount = { id: string; currencyCode: CurrencyCode; balance: number };

/**
 * Merges these names into the app's shared `RouteParams`, so navigation to them is type-checked.
 * `undefined` marks a page that takes no params.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    FxMainAccountDetail: CurrencyAccount;
    InterestEarning: undefined;
    CasaBaseRateDetailV2: undefined;
    PayrollHub: undefined;
    PayrollDetailScreen: undefined;
    CopyKivAccount: undefined;
    CopyProxy: undefined;
    MonthlyAverageBalance: undefined;
    MonthlyAverageBalanceCurrencyDetail: { currencyCode: CurrencyCode };
  }
}

/**
 * The names here match those declared above. The two average balance pages share one module, so
 * `routesOf` gets a single loader for both.
 */
export const accountPageRoutes = {
  FxMainAccountDetail: {
    load: async () => (await import('./currencies/FxMainAccountDetailScreen')).FxMainAccountDetailScreen,
  },
  InterestEarning: { load: async () => (await import('./interest/InterestEarningScreen')).InterestEarningScreen },
  CasaBaseRateDetailV2: {
    load: async () => (await import('./missions/CasaBaseRateDetailScreenV2')).CasaBaseRateDetailScreenV2,
  },
  PayrollHub: { load: async () => (await import('./payroll/PayrollHubScreen')).PayrollHubScreen },
  PayrollDetailScreen: { load: async () => (await import('./payroll/PayrollDetailScreen')).PayrollDetailScreen },
  CopyKivAccount: { load: async () => (await import('./copy/CopyKivAccountScreen')).CopyKivAccountScreen },
  CopyProxy: { load: async () => (await import('./copy/CopyProxyScreen')).CopyProxyScreen },
  ...routesOf(async () => (await import('./averageBalances/screens')).screens, {
    MonthlyAverageBalance: {},
    MonthlyAverageBalanceCurrencyDetail: {},
  }),
};
