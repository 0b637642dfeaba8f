/*
 * Defines the plan's three analytics events and the values that stand for each plan type. Names
 * feed the parameter lists, and those feed the full definitions, which are keyed by the same names
 * so that a sender can look one up.
 */
import type { EventDefinition } from '#/core/analytics/EventDefinition';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { ENTRY_POINT, required } from '#/core/analytics/parameters';
import { KivPlusPlanType } from '#/core/graphql/schema.generated';

/**
 * The values are what gets sent, and they double as the keys of kivPlusTaggings. The literal types
 * from as const let the compiler check those lookups.
 */
export const KivPlusEventNames = {
  KIVPLUS_CLICK_ON_ENTRY_PILL: 'kivplus_click_on_entry_pill',
  KIVPLUS_LAND_ON_BENEFIT: 'kivplus_land_on_benefit',
  KIVPLUS_CLICK_ON_TNC: 'kivplus_click_on_tnc',
} as const;

/** By plan type; `BASIC` is a customer without a plan. */
export const KivPlusEventAttributes = {
  BASIC: 'basic',
  [KivPlusPlanType.KivPlusTrial]: 'trial',
  [KivPlusPlanType.KivPlus]: 'standard',
} as const;

/**
 * Shared by all three events, so a change here reaches each of them.
 */
const plan = required(EventTaggingAttributeName.KivPlusPlan, 'The customer’s plan');

const entryPill = { eventName: KivPlusEventNames.KIVPLUS_CLICK_ON_ENTRY_PILL, parameters: [plan] } as const;
/**
 * The only one of the three that also carries the entry point.
 */
const landing = { eventName: KivPlusEventNames.KIVPLUS_LAND_ON_BENEFIT, parameters: [plan, ENTRY_POINT] } as const;
const terms = { eventName: KivPlusEventNames.KIVPLUS_CLICK_ON_TNC, parameters: [plan] } as const;

/**
 * Each entry hands the same object to amplitude and firebase, so the two cannot drift apart. The
 * satisfies check holds every entry to EventDefinition without widening the literal types.
 */
export const kivPlusTaggings = {
  [KivPlusEventNames.KIVPLUS_CLICK_ON_ENTRY_PILL]: {
    eventName: entryPill.eventName,
    trigger: 'press',
    description: 'Opens the KivPlus benefits from the home screen',
    amplitude: entryPill,
    firebase: entryPill,
  },
  [KivPlusEventNames.KIVPLUS_LAND_ON_BENEFIT]: {
    eventName: landing.eventName,
    trigger: 'view',
    description: 'Sees the KivPlus benefits',
    amplitude: landing,
    firebase: landing,
  },
  [KivPlusEventNames.KIVPLUS_CLICK_ON_TNC]: {
    eventName: terms.eventName,
    trigger: 'press',
    description: 'Opens the terms of KivPlus',
    amplitude: terms,
    firebase: terms,
  },
} as const satisfies Record<string, EventDefinition>;
