import type { CurrencyCode } from '#/core/graphql/schema.generated';
import type { StackParams } from '#/core/navigation/routes';
import { routesOf } from '#/core/navigation/routesOf';
import type { DepositOrder, DepositTerms } from './opening/depositOrder';
import type { NewFunds, TimeDepositProductV5 } from './products/types';
import type { TimeDepositAccount } from './useTimeDepositAccounts';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    TimeDepositOpening: StackParams<'TimeDepositOpeningInputV2' | 'TimeDepositRate'>;
    TimeDepositOpeningInputV2: { initDenomination?: CurrencyCode } | undefined;
    TimeDepositRate: {
      products: readonly TimeDepositProductV5[];
      currency: CurrencyCode;
      newFunds: NewFunds;
      fromAccountId?: string;
      thresholdValue?: number;
    };
    TimeDepositOpeningReview: { order: DepositOrder; terms: DepositTerms; fromAccountName: string };
    TimeDepositOpeningConfirmation: { deposit: TimeDepositAccount };
    TimeDepositOpeningFail: { errorCode?: string };
  }
}

const stacks = ['TimeDepositOpening'] as const;

export const timeDepositRoutes = routesOf(async () => (await import('./opening/screens')).screens, {
  TimeDepositOpening: {},
  TimeDepositOpeningInputV2: { stacks },
  TimeDepositRate: { stacks },
  TimeDepositOpeningReview: { stacks },
  TimeDepositOpeningConfirmation: { stacks, options: { animation: 'fade' } },
  TimeDepositOpeningFail: { stacks, options: { animation: 'fade' } },
});
