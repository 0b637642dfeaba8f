/*
 * Defines the analytics event for choosing between a single purchase and a monthly plan, with the
 * parameters that have to go with it.
 */
import type { EventDefinition } from '#/core/analytics/EventDefinition';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';

export const FundSubscriptionEvents = { SELECT_ORDER_FREQUENCY: 'fund_select_order_frequency' } as const;
export type FundSubscriptionEvents = (typeof FundSubscriptionEvents)[keyof typeof FundSubscriptionEvents];

const parameters = [
  { key: EventTaggingAttributeName.Isin, description: 'The fund', isRequired: true },
  { key: EventTaggingAttributeName.OrderType, description: 'Bought once or every month', isRequired: true },
] as const;

/**
 * Shared by both analytics services, so their event name and parameters stay the same.
 */
const frequencyBlock = { eventName: FundSubscriptionEvents.SELECT_ORDER_FREQUENCY, parameters };

/**
 * The satisfies clause makes the compiler ask for an entry for each event name while keeping the
 * literal types.
 */
export const fundSubscriptionTaggings = {
  [FundSubscriptionEvents.SELECT_ORDER_FREQUENCY]: {
    eventName: FundSubscriptionEvents.SELECT_ORDER_FREQUENCY,
    trigger: 'press',
    description: 'Chooses between buying a fund once and a monthly plan',
    amplitude: frequencyBlock,
    firebase: frequencyBlock,
  },
} satisfies Record<FundSubscriptionEvents, EventDefinition>;
