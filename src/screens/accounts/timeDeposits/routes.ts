import type { Feature } from '#/core/features/feature';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import type { StackParams } from '#/core/navigation/routes';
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

export const timeDepositRoutes: Feature['routes'] = {
  TimeDepositOpening: {
    load: async () => (await import('./opening/TimeDepositOpeningStack')).TimeDepositOpeningStack,
  },
  TimeDepositOpeningInputV2: {
    load: async () => (await import('./opening/TimeDepositOpeningInputScreenV2')).TimeDepositOpeningInputScreenV2,
    stacks,
  },
  TimeDepositRate: {
    load: async () => (await import('./rates/TimeDepositRateScreen')).TimeDepositRateScreen,
    stacks,
  },
  TimeDepositOpeningReview: {
    load: async () => (await import('./opening/TimeDepositOpeningReviewScreen')).TimeDepositOpeningReviewScreen,
    stacks,
  },
  TimeDepositOpeningConfirmation: {
    load: async () =>
      (await import('./opening/TimeDepositOpeningConfirmationScreen')).TimeDepositOpeningConfirmationScreen,
    stacks,
    options: { animation: 'fade' },
  },
  TimeDepositOpeningFail: {
    load: async () => (await import('./opening/TimeDepositOpeningFailScreen')).TimeDepositOpeningFailScreen,
    stacks,
    options: { animation: 'fade' },
  },
};
