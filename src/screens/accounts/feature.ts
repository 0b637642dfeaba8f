/*
 * Describes the accounts part of the app as one object: its screens, push handlers, events,
 * refresh, wipe and errors. Its own entries are functions around `import()`, so the module of a
 * screen or handler loads when its function is called, not when this object is made. The route
 * tables of the subfolders are imported up front and spread in beside them. The parameters of the
 * routes written out here are declared by merging into `RouteParams`.
 */
import type { Feature } from '#/core/features/feature';
import type { BackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import type { AvatarProps } from '#/domain/accounts/avatar/SubAccountAvatar';
import type { SavingRuleFragment } from '#/domain/payments/rules/rules.generated';
import { goalRoutes } from './goals/routes';
import { rampletRoutes } from './ramplet/routes';
import { accountPageRoutes } from './routes';
import { sharedAccountRoutes } from './sharedAccounts/routes';
import { statementRoutes } from './statements/routes';
import { timeDepositDetailRoutes, timeDepositRoutes } from './timeDeposits/routes';

/**
 * A route has its parameters here and its loader in `routes` below, under the same name, so the
 * two must change together. `undefined` marks a route that can be opened without parameters.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    AccountHome: { section?: 'goals' | 'timeDeposits' } | undefined;
    MainAccountDetail: undefined;
    AccountRules: { accountId: string };
    AddMoneyModal: undefined;
    CasaBaseRateDetail: { source: string };
    /** With a stored rule it edits that one. Without `toAccountId` it proposes the first goal. */
    RecurringSweep: {
      toAccountId?: string;
      /**
       * The terms of a rule without its two accounts; the receiving one comes separately as
       * `toAccountId`.
       */
      defaultRecurringSweep?: Omit<SavingRuleFragment, 'fromAccount' | 'toAccount'>;
      accountName?: string;
      accountPattern?: BackgroundPatternType;
      avatarProps?: AvatarProps;
    };
  }
}

export const accountsFeature: Feature = {
  name: 'accounts',
  routes: {
    AccountHome: {
      // The component is picked from the loaded module by its export name, so a renamed export has
      // to be followed here.
      load: async () => (await import('./home/AccountScreen')).AccountScreen,
      takesNewParams: true,
    },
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
    RecurringSweep: { load: async () => (await import('./rules/sweep/RecurringSweepScreen')).RecurringSweepScreen },
    ...accountPageRoutes,
    ...goalRoutes,
    ...timeDepositRoutes,
    ...timeDepositDetailRoutes,
    ...rampletRoutes,
    ...sharedAccountRoutes,
    ...statementRoutes,
  },
  push: {
    // An opened account and a goal that failed to open share one handler; shared accounts use
    // another export of the same module.
    ACCOUNT_OPENED: async () => (await import('./home/openAccountsOfPush')).openAccountsOfPush,
    GOAL_NOT_OPENED: async () => (await import('./home/openAccountsOfPush')).openAccountsOfPush,
    SAVING_RULE_INSUFFICIENT_BALANCE: async () =>
      (await import('./rules/pushHandlers')).savingRuleInsufficientBalanceHandler,
    SHARED_ACCOUNT_UPDATE: async () => (await import('./home/openAccountsOfPush')).openSharedAccountsOfPush,
    TD_ACCOUNT_OPEN: async () => (await import('./timeDeposits/pushHandlers')).tdAccountOpenHandler,
    TD_AUTO_RENEW_OPEN: async () => (await import('./timeDeposits/pushHandlers')).tdAutoRenewOpenHandler,
  },
  events: async () => (await import('#/domain/accounts/data/accountEvents')).accountEvents,
  // Unlike the entries around it, this one calls the imported function and resolves with its
  // result, not with the function.
  catchUp: async () => (await import('#/core/graphql/refetchActivitiesAndBalances')).refetchActivitiesAndBalances(),
  onWipe: async () => (await import('#/domain/accounts/avatar/avatarStore')).deleteGoalAvatarsFolder,
  // The three maps are merged in order, so on an equal key the later one wins.
  errors: async () => ({
    ...(await import('#/domain/deposits/TimeDepositErrors')).TimeDepositErrors,
    ...(await import('./ramplet/RampletErrors')).RampletErrors,
    ...(await import('./sharedAccounts/SharedAccountErrors')).SharedAccountErrors,
  }),
};
