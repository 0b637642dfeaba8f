/*
 * Refreshes activities and balances when an exchange or investment fund event arrives as accepted,
 * and ignores other events.
 */
import type { ServerEvent } from '#/core/events/ServerEvent';
import type { Event } from '#/core/graphql/schema.generated';
import { refetchActivitiesAndBalances } from './refetchActivitiesAndBalances';

declare module '#/core/events/ServerEvent' {
  interface EventPayloads {
    FxTransactionEvent: { status: string; type: string };
  }
}

const TYPES_THAT_MOVE_MONEY = ['EXCHANGE', 'INVESTMENT_FUND'];

/**
 * The refetch is not awaited, so the handler returns at once.
 */
export function refetchAccountInfo({ payload }: ServerEvent<typeof Event.FxTransactionEvent>): void {
  if (payload?.status === 'ACCEPTED' && TYPES_THAT_MOVE_MONEY.includes(payload.type))
    void refetchActivitiesAndBalances();
}
