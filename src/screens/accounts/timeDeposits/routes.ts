/*
 * Declares the parameters of the time deposit screens and registers those screens in two groups,
 * one for opening a deposit and one for its detail and early withdrawal. The type declaration and
 * the route objects share the same screen names, so a screen has to be added or renamed in both.
 * Each group gets its components from a screens module through a dynamic import.
 */
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import type { StackParams } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';
import type { TextParams } from '#/core/texts/formatMessage';
import type { DepositOrder, DepositTerms } from '#/domain/deposits/opening/depositOrder';
import type { NewFunds, TimeDepositProductV5 } from '#/domain/deposits/products/types';
import type { TimeDepositAccount } from '#/domain/deposits/useTimeDepositAccounts';
import type { CloseSimulationFragment, TimeDepositClosureFragment } from './earlyWithdrawal/earlyWithdrawal.generated';

/**
 * Merges into the app-wide RouteParams interface. This exists for the type checker alone and
 * registers nothing at run time.
 */
declare module '#/core/navigation/routes' {
  interface RouteParams {
    TimeDepositOpening: StackParams<'TimeDepositOpeningInputV2' | 'TimeDepositRate'>;
    /**
     * The params may be undefined, so this screen can be opened without choosing a currency first.
     */
    TimeDepositOpeningInputV2: { initDenomination?: CurrencyCode } | undefined;
    TimeDepositRate: {
      products: readonly TimeDepositProductV5[];
      currency: CurrencyCode;
      newFunds: NewFunds;
      fromAccountId?: string;
      thresholdValue?: number;
    };
    TimeDepositOpeningReview: {
      order: DepositOrder;
      terms: DepositTerms;
      earlyWithdrawalFee: number;
      fromAccountName: string;
    };
    TimeDepositOpeningConfirmation: { deposit: TimeDepositAccount };
    TimeDepositOpeningFail: { errorCode?: string };
    TimeDepositDetailStack: StackParams<'TimeDepositDetail' | 'TimeDepositDetailAutoRenew'>;
    TimeDepositDetail: { id: string; hideRedirect?: boolean };
    TimeDepositDetailAdvice: { accountId: string; referenceNumber: string };
    TimeDepositDetailAutoRenew: { id: string };
    TimeDepositEarlyWithdrawal: StackParams<'TimeDepositEarlyWithdrawalInfo'>;
    TimeDepositEarlyWithdrawalInfo: {
      timeDepositAccount: TimeDepositAccount;
      simulationResponse: CloseSimulationFragment;
      zephyr?: number;
      isZuzuvOvuvDestination: boolean;
    };
    TimeDepositEarlyWithdrawalConfirmation: { closure: TimeDepositClosureFragment };
    TimeDepositEarlyWithdrawalFail: { errorCode?: string; descriptionParams?: TextParams };
  }
}

/**
 * The const assertion keeps the literal stack name in the type instead of widening it to string.
 */
const stacks = ['TimeDepositOpening'] as const;

/**
 * The import sits inside a function, so the opening screens are not loaded until routesOf calls
 * it. The confirmation is also listed under ForeignExchangeStack.
 */
export const timeDepositRoutes = routesOf(async () => (await import('./opening/screens')).screens, {
  TimeDepositOpening: {},
  TimeDepositOpeningInputV2: { stacks },
  TimeDepositRate: { stacks },
  TimeDepositOpeningReview: { stacks },
  TimeDepositOpeningConfirmation: { stacks: [...stacks, 'ForeignExchangeStack'], options: { animation: 'fade' } },
  TimeDepositOpeningFail: { stacks, options: { animation: 'fade' } },
});

const inDetail = ['TimeDepositDetailStack'] as const;
const inWithdrawal = ['TimeDepositEarlyWithdrawal'] as const;

/**
 * Nesting is two levels deep here: TimeDepositEarlyWithdrawal sits in the detail stack and is
 * itself the stack of the three withdrawal screens below it.
 */
export const timeDepositDetailRoutes = routesOf(async () => (await import('./detail/screens')).screens, {
  TimeDepositDetailStack: {},
  TimeDepositDetail: { stacks: inDetail },
  TimeDepositDetailAdvice: { stacks: inDetail },
  TimeDepositDetailAutoRenew: { stacks: inDetail },
  TimeDepositEarlyWithdrawal: { stacks: inDetail },
  TimeDepositEarlyWithdrawalInfo: { stacks: inWithdrawal },
  TimeDepositEarlyWithdrawalConfirmation: { stacks: inWithdrawal, options: { animation: 'fade' } },
  TimeDepositEarlyWithdrawalFail: { stacks: inWithdrawal, options: { animation: 'fade' } },
});
