import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { Routes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';

// The clock sends these without an event, so what the app has read of the account is out of date.
const opening =
  (route: 'CreditAccountHomeV2' | 'CreditRepaymentHome'): PushHandler =>
  (_, { open }) => {
    void refetchActivitiesAndBalances();
    open(route);
  };

export const openCreditHome = opening(Routes.CreditAccountHomeV2);
export const openRepaymentHome = opening(Routes.CreditRepaymentHome);
