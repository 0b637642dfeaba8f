import type { EventDefinition } from '#/core/analytics/EventDefinition';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { KivPlusPlanType } from '#/core/graphql/schema.generated';

export const KivPlusEventNames = { KIVPLUS_CLICK_ON_ENTRY_PILL: 'kivplus_click_on_entry_pill' } as const;

/** By plan type; `BASIC` is a customer without a plan. */
export const KivPlusEventAttributes = {
  BASIC: 'basic',
  [KivPlusPlanType.KivPlusTrial]: 'trial',
  [KivPlusPlanType.KivPlus]: 'standard',
} as const;

const entryPill = {
  eventName: KivPlusEventNames.KIVPLUS_CLICK_ON_ENTRY_PILL,
  parameters: [{ key: EventTaggingAttributeName.KivPlusPlan, description: 'The customer’s plan', isRequired: true }],
} as const;

export const kivPlusTaggings = {
  [KivPlusEventNames.KIVPLUS_CLICK_ON_ENTRY_PILL]: {
    eventName: entryPill.eventName,
    trigger: 'press',
    description: 'Opens the KivPlus benefits from the home screen',
    amplitude: entryPill,
    firebase: entryPill,
  },
} as const satisfies Record<string, EventDefinition>;
