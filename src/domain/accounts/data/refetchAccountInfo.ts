/*
 * Starts a refresh after an FX event, provided that it was accepted and its type is one that moves
 * money. Other events, and those without a payload, are ignored and give undefined.
 */
import type { ServerEvent } from '#/core/events/ServerEvent';
import { refetchAfterEvents } from '#/core/graphql/refetchActivitiesAndBalances';
import type { Event } from '#/core/graphql/schema.generated';

export const FxTransactionStatus = { Accepted: 'ACCEPTED' } as const;
export const FxTransactionType = { Exchange: 'EXCHANGE', InvestmentFund: 'INVESTMENT_FUND' } as const;

declare module '#/core/events/ServerEvent' {
  interface EventPayloads {
    FxTransactionEvent: { status: string; type: string };
  }
}

/**
 * Typed as plain strings, because the payload's type can be any string and includes() on the
 * narrower union would not accept it.
 */
const TYPES_THAT_MOVE_MONEY: readonly string[] = [FxTransactionType.Exchange, FxTransactionType.InvestmentFund];

export function refetchAccountInfo({
  payload,
}: ServerEvent<typeof Event.FxTransactionEvent>): Promise<void> | undefined {
  const hasMovedMoney =
    payload?.status === FxTransactionStatus.Accepted && TYPES_THAT_MOVE_MONEY.includes(payload.type);
  return hasMovedMoney ? refetchAfterEvents() : undefined;
}
