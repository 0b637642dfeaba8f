import type { Feature } from '#/core/features/feature';
import { timeDepositRoutes } from './timeDeposits/routes';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    AccountHome: { section?: 'goals' | 'timeDeposits' } | undefined;
    MainAccountDetail: undefined;
    AccountRules: { accountId: string };
    AddMoneyModal: undefined;
    CasaBaseRateDetail: { source: string };
  }
}

export const accountsFeature: Feature = {
  name: 'accounts',
  routes: {
    AccountHome: { load: async () => (await import('./home/AccountScreen')).AccountScreen },
    MainAccountDetail: { load: async () => (await import('./detail/MainAccountDetailScreen')).MainAccountDetailScreen },
    AccountRules: { load: async () => (await import('./rules/AccountRulesScreen')).AccountRulesScreen },
    AddMoneyModal: {
      load: async () => (await import('./rules/AddMoneyModal')).AddMoneyModal,
      // The menu makes its own entrance, over the screen that opened it.
      options: {
        presentation: 'transparentModal',
        animation: 'none',
        contentStyle: { backgroundColor: 'transparent' },
      },
    },
    CasaBaseRateDetail: {
      load: async () => (await import('./rules/CasaBaseRateDetailScreen')).CasaBaseRateDetailScreen,
    },
    ...timeDepositRoutes,
  },
  push: {
    TD_ACCOUNT_OPEN: async () => (await import('./timeDeposits/pushHandlers')).tdAccountOpenHandler,
    TD_AUTO_RENEW_OPEN: async () => (await import('./timeDeposits/pushHandlers')).tdAutoRenewOpenHandler,
  },
  events: async () => (await import('./data/accountEvents')).accountEvents,
  catchUp: async () => (await import('./data/refetchActivitiesAndBalances')).refetchActivitiesAndBalances(),
  onWipe: async () => (await import('./goals/avatar/avatarStore')).deleteGoalAvatarsFolder,
  errors: async () => (await import('./timeDeposits/TimeDepositErrors')).TimeDepositErrors,
};
