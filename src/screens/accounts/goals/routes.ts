/*
 * Declares which parameters the goal routes take and lists the routes themselves. The type part
 * merges into the shared `RouteParams`, so the parameters are known wherever that type is used.
 */
import { routesOf } from '#/core/navigation/routesOf';
import type { BackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import type { CreateSavingSubAccountFlowType } from './CreateSavingSubAccountFlowType';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    CreateSubAccount: { flowType?: CreateSavingSubAccountFlowType } | undefined;
    /** All but `id` only fill the header while the goal loads. */
    SavingSubAccount: {
      id: string;
      name?: string;
      balance?: number;
      currencyCode?: string;
      targetAmount?: number;
      goalEndDate?: string;
      backgroundPattern?: BackgroundPatternType;
      avatar?: string | null;
      openMoveMoneyIn?: boolean;
    };
    EditSubAccount: { id: string };
    DeleteGoalAccount: { id: string };
  }
}

/**
 * The import sits inside a function, so the screens are not loaded along with this module. The
 * keys match those in `./screens`.
 */
export const goalRoutes = routesOf(async () => (await import('./screens')).screens, {
  CreateSubAccount: {},
  SavingSubAccount: {},
  EditSubAccount: {},
  DeleteGoalAccount: {},
});
